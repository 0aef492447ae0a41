using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Client.Battle;

/// <summary>The bar over somebody's head in a battle.</summary>
public sealed class BattleHpFill : Component
{
    private float? initValue;
    private Colour fullColour;

    public required SpriteRenderer hpSprite { get; init; }

    /// <summary>What the bar is like when hardly anything is left.</summary>
    public Colour lowColour { get; init; }

    /// <summary>It is as long as it ever gets.</summary>
    public void Initialize() => (initValue, fullColour) = (hpSprite.DrawnSize.X, hpSprite.Colour);

    public void SetHpValue(float fill)
    {
        if (initValue is { } width)
        {
            hpSprite.Size = hpSprite.DrawnSize with { X = width * fill };
            hpSprite.Colour = fill > BattleUnit.Weary ? fullColour : lowColour;
        }
    }
}
