using System.Numerics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>All lamps indoors that are seen, to tell things that move how bright it is where they are.</summary>
public sealed class LampField
{
    private readonly Dictionary<object, Lamp[]> lamps = [];

    public void Put(object owner, IReadOnlyList<Lamp> own, Matrix4x4 place) => lamps[owner] =
    [
        .. own.Where(lamp => !lamp.IsOutdoors).Select(lamp => lamp with
        {
            Position = Vector3.Transform(lamp.Position, place),
            Reach = lamp.Reach * place.GetScale(),
        }),
    ];

    public void Remove(object owner) => lamps.Remove(owner);

    /// <summary>From 0, dark, to 1.</summary>
    public float LightAt(Vector3 place)
    {
        var light = 0f;
        foreach (var group in lamps.Values)
        {
            foreach (var lamp in group)
            {
                var distance = Vector3.Distance(place, lamp.Position) / lamp.Reach;
                if (distance < 1.6f)
                {
                    light += lamp.Strength * MathF.Min(1, 1.6f - distance);
                }
            }
        }

        return MathF.Min(1, light);
    }
}
