using System.Numerics;
using Drossmere.Engine.Graphics.Baking;

namespace Drossmere.Engine.Graphics;

/// <summary>The short light of a shot or a blast. It begins when its object is switched on, and falls on all that is near.</summary>
public sealed class Flare : Drawable
{
    /// <summary>Keeps the light on the ground from sinking into it.</summary>
    private const float Above = 0.04f;

    private double start;

    /// <summary>The less it covers, the less the light itself is seen.</summary>
    public Colour Colour { get; init; } = 0xFFC070;

    /// <summary>How far its light goes.</summary>
    public float Reach { get; init; } = 1;

    /// <summary>Seconds until it is dark again.</summary>
    public float Life { get; init; } = 0.2f;

    /// <summary>How high above the ground it hangs.</summary>
    public float Height { get; init; }

    /// <summary>Shines only while the street lamps do: a light that moves about.</summary>
    public bool IsStreetLamp { get; init; }

    private float Strength
    {
        get
        {
            var left = MathF.Max(0, 1 - ((float)(Clock.GameTime - start) / Life));
            return left * left;
        }
    }

    public override void Collect(DrawList list)
    {
        var strength = Strength;
        if (strength <= 0)
        {
            return;
        }

        var place = Object.Position;
        list.Add(SoftShapes.Glow, Matrix4x4.CreateScale(Reach * 0.6f) * list.Facing * Matrix4x4.CreateTranslation(place), Light(0.28f));
        list.Add(SoftShapes.Glow, Matrix4x4.CreateScale(Reach * 1.2f) * Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateTranslation(place - new Vector3(0, Height - Above, 0)), Light(0.55f));

        Tint Light(float share) => new(Colour.WithAlpha(share * strength * Colour.A), Colour, LampLight: IsStreetLamp ? 1 : 0);
    }

    /// <summary>How much of it reaches a point.</summary>
    internal float LightAt(Vector3 place) => Strength * MathF.Max(0, 1 - (Vector3.Distance(place, Object.Position) / (Reach * 1.5f)));

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        start = Clock.GameTime;
        App.Current.Get<LampField>().Flares.Add(this);
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        App.Current.Get<LampField>().Flares.Remove(this);
    }
}
