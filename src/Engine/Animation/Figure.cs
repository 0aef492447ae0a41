using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;

namespace Drossmere.Engine.Animation;

/// <summary>
/// Somebody made of stiff parts on joints. Its object's <see cref="Animator"/> poses it, but only when somebody draws:
/// a figure that nobody sees costs nothing.
/// </summary>
public sealed class Figure : Drawable
{
    /// <summary>Where the light on a figure is measured.</summary>
    private static readonly Vector3 ChestHeight = new(0, 0.4f, 0);

    /// <summary>Lamp light on somebody whom no lamp reaches: he must be found at once on the darkest night.</summary>
    private const float LeastLight = 0.18f;

    private const float FlashTime = 0.16f;

    private readonly List<HeldThing> held = [];
    private Pose? pose;
    private Matrix4x4[] places = [];
    private double lastHit = double.NegativeInfinity;

    /// <summary>Whoever changes his clothes gets another with the same joints.</summary>
    public required FigureModel Model { get; set; }

    /// <summary>Colours that tell it from others of its kind; none for the usual ones.</summary>
    public Colour? FirstTint { get; set; }

    public Colour? SecondTint { get; set; }

    public Pose Pose => pose ??= new Pose(Model.Skeleton);

    /// <summary>How far beside its object it is seen.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>Flashes white for a moment: something has hit it.</summary>
    public void ShowHit() => lastHit = Clock.GameTime;

    /// <summary>Where a joint is in the scene now: the hand that throws, the head that speaks.</summary>
    public Matrix4x4 PlaceOf(int joint)
    {
        Solve();
        return places[joint];
    }

    public override void Collect(DrawList list)
    {
        Solve();
        var light = LeastLight + ((1 - LeastLight) * App.Current.Get<LampField>().LightAt(Object.Position + ChestHeight));
        var tint = new Tint(FirstTint ?? Model.FirstTint, SecondTint ?? Model.SecondTint, light, MathF.Max(0, 1 - ((float)(Clock.GameTime - lastHit) / FlashTime)) * 0.45f);
        foreach (var part in Model.Parts)
        {
            if (Pose.Sizes[part.Joint] > 0.01f && (part.Mood is null || part.Mood == Pose.Mood))
            {
                list.Add(part.Model, places[part.Joint], part.Tint is { } own ? tint with { First = own } : tint);
            }
        }

        foreach (var thing in held)
        {
            list.Add(thing.Prop.Model, thing.Place * places[thing.Joint], tint);
        }
    }

    internal void Take(HeldThing thing) => held.Add(thing);

    internal void Drop(HeldThing thing) => held.Remove(thing);

    private void Solve()
    {
        if (places.Length == 0)
        {
            places = new Matrix4x4[Model.Skeleton.Count];
        }

        Get<Animator>()?.Apply(onlySeen: true);
        Model.Skeleton.Solve(Pose, Object.World * Matrix4x4.CreateTranslation(Offset), places);
    }
}

/// <summary>Something that a <see cref="Figure"/> above it holds or wears while this object is active.</summary>
public sealed class HeldThing : Component
{
    private Figure? owner;

    public required Prop Prop { get; init; }

    public required int Joint { get; init; }

    /// <summary>How it lies in the hand.</summary>
    public Matrix4x4 Place { get; init; } = Matrix4x4.Identity;

    protected internal override void OnEnabled()
    {
        owner = Object.GetAbove<Figure>();
        owner?.Take(this);
    }

    protected internal override void OnDisabled() => owner?.Drop(this);
}
