using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

/// <summary>A text whose rectangle can follow its words without getting too narrow or too wide: longer ones go on below.</summary>
public sealed class MultilineText : Text
{
    /// <summary>No limit when zero.</summary>
    public float maxWidth { get; init; }

    public float minWidth { get; init; }

    public override float PreferredWidth => base.PreferredWidth is var width && maxWidth > 0 && width > maxWidth ? maxWidth : MathF.Max(width, minWidth);
}
