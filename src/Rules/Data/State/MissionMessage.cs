/*
 * Carries one mission's progress for five dictionaries of StateMessage, while objectives can count
 * it up through IMissionMessage alone.
 */
using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A mission of any kind.</summary>
public sealed class MissionMessage : MarkableObject, IMissionMessage
{
    public int MissionID { get; set => SetProperty(ref field, value); }

    public int CurrentValue { get; set => SetProperty(ref field, value); }

    public MissionState State { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// Not part of IMissionMessage, so code holding only the interface cannot reach it.
    /// </summary>
    public bool IsNew { get; set => SetProperty(ref field, value); }
}
