using System.Numerics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Shows a scenery at its object's place. Its moving parts are shown by <see cref="MovingPartsRenderer"/>.</summary>
public sealed class SceneryRenderer : Drawable
{
    public SceneryRenderer() => IsStill = true;

    public required Scenery Scenery { get; init; }

    public override void Collect(DrawList list)
    {
        App.Current.Get<LampField>().Put(this, Scenery.Lamps, Object.World);
        list.Add(Scenery.Model, Object.World, new Tint(Colour.White, Colour.White));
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
