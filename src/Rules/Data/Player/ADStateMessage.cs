using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>How many commercials were watched.</summary>
public sealed class ADStateMessage : MarkableObject
{
    /// <summary>During the current level.</summary>
    public int ChapterVideoCount { get; set => SetProperty(ref field, value); }

    public int TotalVideoCount { get; set => SetProperty(ref field, value); }

    public int TotalfullScreenCount { get; set => SetProperty(ref field, value); }
}
