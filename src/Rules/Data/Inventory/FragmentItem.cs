/*
 * Holds the count and display flags of one kind of fragment, with each setter passing through
 * SetProperty of MarkableObject.
 */
using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A stack of fragments.</summary>
public sealed class FragmentItem : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public int Count { get; set => SetProperty(ref field, value); }

    public bool IsNew { get; set => SetProperty(ref field, value); }

    public bool UnlockEffect { get; set => SetProperty(ref field, value); }
}
