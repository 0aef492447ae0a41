using System.Numerics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>All lamps that are seen, to tell things that move how bright it is where they are.</summary>
public sealed class LampField
{
    private const float Brightest = 1;

    /// <summary>No light passes the ceiling, which is about so far above a lamp, as a share of its reach.</summary>
    private const float Ceiling = 0.35f;

    private readonly Dictionary<object, Lamp[]> lamps = [];
    private readonly RenderWorld world = App.Current.Get<RenderWorld>();

    /// <summary>Shots and blasts, which shine for a moment.</summary>
    internal List<Flare> Flares { get; } = [];

    public void Put(object owner, IReadOnlyList<Lamp> own, Matrix4x4 place) => lamps[owner] =
        [.. own.Select(lamp => lamp with { Position = Vector3.Transform(lamp.Position, place), Reach = lamp.Reach * place.GetScale() })];

    public void Remove(object owner) => lamps.Remove(owner);

    /// <summary>The lamp light that reaches a point, as a share of what lamps indoors give at this hour.</summary>
    public float LightAt(Vector3 place)
    {
        var outdoors = world.Light.StreetLampLevel / MathF.Max(0.01f, world.Light.LampLevel);
        var light = 0f;
        foreach (var group in lamps.Values)
        {
            foreach (var lamp in group)
            {
                if (lamp.IsOutdoors)
                {
                    light += outdoors * lamp.LightAt(Vector3.Distance(place, lamp.Position));
                }
                else if (place.Y < lamp.Position.Y + (lamp.Reach * Ceiling))
                {
                    light += lamp.LightAt(Vector3.Distance(place, lamp.Position));
                }
            }
        }

        foreach (var flare in Flares)
        {
            light += flare.LightAt(place) * (flare.IsStreetLamp ? outdoors : 1);
        }

        return MathF.Min(Brightest, light * 0.8f);
    }
}
