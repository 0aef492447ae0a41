using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>What one copy of a model has of its own.</summary>
/// <param name="First">Colour of the parts with <see cref="Surface.FirstTint"/>.</param>
/// <param name="Second">Colour of the parts with <see cref="Surface.SecondTint"/>.</param>
/// <param name="LampLight">Light of the lamps around a thing that moves, 0 to 1.</param>
/// <param name="Flash">White flash of something just hit, 0 to 1.</param>
public readonly record struct Tint(Colour First, Colour Second, float LampLight = 1, float Flash = 0);

/// <summary>The copies of models that a frame shows, gathered by model so that each is drawn in one go.</summary>
public sealed class DrawList
{
    private readonly Dictionary<Model, List<(Matrix4x4 World, Tint Tint)>> copies = [];

    public IReadOnlyDictionary<Model, List<(Matrix4x4 World, Tint Tint)>> Copies => copies;

    public void Add(Model model, in Matrix4x4 world, in Tint tint)
    {
        if (!copies.TryGetValue(model, out var list))
        {
            copies[model] = list = [];
        }

        list.Add((world, tint));
    }

    /// <summary>Forgets the copies and keeps the memory for the next frame.</summary>
    public void Clear()
    {
        foreach (var list in copies.Values)
        {
            list.Clear();
        }
    }
}
