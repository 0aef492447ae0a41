using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Client.Battle;

/// <summary>The bar over somebody's head in a battle.</summary>
public sealed class BattleHpFill : Component
{
    private float? initValue;

    public required SpriteRenderer hpSprite { get; init; }

    /// <summary>It is as long as it ever gets.</summary>
    public void Initialize() => initValue = hpSprite.DrawnSize.X;

    public void SetHpValue(float fill)
    {
        if (initValue is { } width)
        {
            hpSprite.Size = hpSprite.DrawnSize with { X = width * fill };
        }
    }
}
