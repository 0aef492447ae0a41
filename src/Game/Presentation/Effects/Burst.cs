using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>Small things that fly apart, fall and shrink to nothing. Then the effect goes back to its pool, unless somebody keeps it.</summary>
public sealed class Burst : Drawable
{
    private readonly Random chance = new(Random.Shared.Next());
    private Piece[] pieces = [];
    private double start;

    /// <summary>What flies; each piece takes one of the kinds.</summary>
    public required IReadOnlyList<Prop> Props { get; init; }

    /// <summary>Each piece takes one of these for the parts that have a colour of their own.</summary>
    public IReadOnlyList<Colour> Colours { get; init; } = [Colour.White];

    public int Count { get; init; } = 16;

    /// <summary>Half the width, height and depth of the box in which they begin.</summary>
    public Vector3 From { get; init; }

    /// <summary>How fast they fly away from the middle, and how fast up besides.</summary>
    public float Speed { get; init; } = 1;

    public float Rise { get; init; } = 1;

    /// <summary>How fast they gain speed downwards; below 0 they float up, like smoke.</summary>
    public float Fall { get; init; } = 3;

    public float Duration { get; init; } = 1;

    public float Size { get; init; } = 1;

    /// <summary>Turns a second.</summary>
    public float Spin { get; init; } = 1;

    /// <summary>Belongs to somebody who switches it off and on again, which begins it anew.</summary>
    public bool IsKept { get; init; }

    /// <summary>Goes on until it is switched off, one piece after the other; for effects that are kept.</summary>
    public bool IsLooped { get; init; }

    public override void Collect(DrawList list)
    {
        var time = (float)(Clock.GameTime - start);
        foreach (var piece in pieces)
        {
            var age = (time - piece.Delay) / (Duration * piece.Life);
            age = IsLooped && age > 0 ? age % 1 : age;
            if (age is <= 0 or >= 1)
            {
                continue;
            }

            var seconds = age * Duration * piece.Life;
            var place = piece.Place + (piece.Speed * seconds) - new Vector3(0, Fall * seconds * seconds / 2, 0);
            var size = Size * piece.Life * MathF.Min(1, age * 8) * MathF.Sqrt(1 - age);
            var turn = Quaternion.CreateFromAxisAngle(piece.Axis, seconds * Spin * MathF.Tau);
            var world = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(place) * Object.World;
            list.Add(piece.Prop.Model, world, new Tint(piece.Colour, piece.Colour));
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        start = Clock.GameTime;
        pieces = [.. Enumerable.Range(0, Count).Select(_ => Throw())];
        if (!IsKept)
        {
            After(Duration * 1.3, () => ParticlePool.Instance?.RecycleFx(Object));
        }
    }

    private Piece Throw()
    {
        var way = Vector3.Normalize(new Vector3(Any(), Any() * 0.6f, Any()) + new Vector3(0, 1e-3f, 0));
        return new Piece(
            Props[chance.Next(Props.Count)],
            Colours[chance.Next(Colours.Count)],
            From * new Vector3(Any(), Any(), Any()),
            (way * Speed * (0.6f + (0.4f * chance.NextSingle()))) + new Vector3(0, Rise * (0.6f + (0.4f * chance.NextSingle())), 0),
            Vector3.Normalize(new Vector3(Any(), Any(), 0.3f)),
            0.7f + (0.3f * chance.NextSingle()),
            (IsLooped ? 1 : 0.2f) * chance.NextSingle() * Duration);
    }

    private float Any() => (chance.NextSingle() * 2) - 1;

    private readonly record struct Piece(Prop Prop, Colour Colour, Vector3 Place, Vector3 Speed, Vector3 Axis, float Life, float Delay);
}
