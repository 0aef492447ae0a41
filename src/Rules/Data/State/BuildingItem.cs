using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>How far another building of the branch level has come.</summary>
public sealed class BuildingItem : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public float Completion { get; set => SetProperty(ref field, value); }

    public float TotalCompletion { get; set => SetProperty(ref field, value); }

    public CompletionState CompletionState { get; set => SetProperty(ref field, value); }
}
