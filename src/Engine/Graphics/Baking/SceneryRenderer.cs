using System.Numerics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Shows a scenery at its object's place. Its moving parts are shown by <see cref="MovingPartsRenderer"/>.</summary>
public sealed class SceneryRenderer : Drawable
{
    private static readonly Colour Warm = 0xFFB960;

    public SceneryRenderer() => IsStill = true;

    public required Scenery Scenery { get; init; }

    public override void Collect(DrawList list)
    {
        App.Current.Get<LampField>().Put(this, Scenery.Lamps, Object.World);
        list.Add(Scenery.Model, Object.World, new Tint(Colour.White, Colour.White));
        foreach (var lamp in Scenery.Lamps)
        {
            AddGlow(list, lamp);
        }
    }

    /// <summary>The shine around a lamp after dark, and the beam under a strong one outdoors.</summary>
    private void AddGlow(DrawList list, Lamp lamp)
    {
        const float faintest = 0.5f, strong = 2;
        if (lamp.Strength < faintest)
        {
            return;
        }

        var place = Vector3.Transform(lamp.Position, Object.World);
        var isStrong = lamp.IsOutdoors && lamp.Strength > strong;
        var size = isStrong ? 0.75f : 0.3f * MathF.Sqrt(lamp.Strength);
        // In front of the lamp itself, which would else cut it in two.
        var shine = Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(0, 0, 0.12f) * list.Facing * Matrix4x4.CreateTranslation(place);
        list.Add(SoftShapes.Glow, shine, new Tint(Warm.WithAlpha(isStrong ? 0.42f : 0.3f), Warm));
        if (isStrong)
        {
            list.Add(SoftShapes.Beam, Matrix4x4.CreateScale(1.7f) * Matrix4x4.CreateTranslation(place), new Tint(Warm.WithAlpha(0.42f), Warm));
        }
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (App.Current.Get<RenderWorld>().IsWatched)
        {
            Scenery.Begin();
        }
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        App.Current.Get<LampField>().Remove(this);
    }
}

/// <summary>Shows what moves by itself in a scenery.</summary>
public sealed class MovingPartsRenderer : Drawable
{
    public required Scenery Scenery { get; init; }

    /// <summary>How fast it all moves; 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    public override void Collect(DrawList list)
    {
        var field = App.Current.Get<LampField>();
        foreach (var part in Scenery.MovingParts)
        {
            var world = part.Motion(Clock.GameTime * Speed) * part.Place * Object.World;
            list.Add(part.Model, world, new Tint(Colour.White, Colour.White, field.LightAt(world.Translation)));
        }
    }
}
