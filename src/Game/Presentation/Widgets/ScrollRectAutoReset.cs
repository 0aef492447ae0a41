using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Widgets;

/// <summary>Lets the scroll view on its object begin at the same place each time it is opened.</summary>
public sealed class ScrollRectAutoReset : Component
{
    private bool wasOpen;

    /// <summary>0 at the left and lower end, 1 at the right and upper end.</summary>
    public float resetValue { get; init; } = 1;

    protected override void OnEnabled()
    {
        // The first time it lies where it was laid, and has no size yet.
        if (wasOpen)
        {
            Get<ScrollView>()!.NormalisedPosition = new Vector2(resetValue);
        }

        wasOpen = true;
    }
}
