/*
 * Lays out a grid with an effect to each row and an age to each column, all alive in one scene.
 * Build makes the columns from right to left and lets Live run frames after each, so the time that
 * passes for a later column also ages the ones made before it. Shown gives effects that must be
 * attached to something an object of their own, which lets them stand in the same table as the
 * ready templates.
 */
using System.Numerics;
using Drossmere.Content.Defence;
using Drossmere.Content.Levels;
using Drossmere.Content.Sounds;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Gallery.World;

/// <summary>Every effect of flying things as a row of pictures, from its start to its end.</summary>
internal static class EffectsPage
{
    private const float Width = 1.5f;
    private const float Height = 1.2f;

    private static readonly Colour Evening = 0x4E6A8C;

    /// <summary>
    /// Ages in seconds. They have to rise from left to right, because Build waits for the
    /// difference between neighbours.
    /// </summary>
    private static readonly float[] Moments = [0.08f, 0.25f, 0.5f, 0.8f, 1.15f];

    private static readonly (Template Effect, float Size)[] All =
    [
        (Clouds.Hit, 1.6f),
        (Clouds.Fluff, 1.6f),
        (Clouds.Feathers, 1.1f),
        (Clouds.Glitter, 1.2f),
        (Clouds.Gone, 1.2f),
        (Clouds.Blast, 0.6f),
        (Clouds.Pillows, 0.5f),
        (new Template("Flash", () => Shown(muzzle => Clouds.Flash(muzzle).Active = true)), 2.4f),
        (new Template("Trail", () => Shown(Clouds.Trail)), 2.4f),
        (Markers.Finished, 0.9f),
        (Markers.Improved, 0.7f),
        (Markers.HouseFinished, 0.4f),
    ];

    public static void Build()
    {
        SoundCatalogue.Register(App.Current.Resources);
        var pool = new SceneObject("Effects");
        pool.Add(new ParticlePool { fxPool = pool.Add<ObjectPool>() });
        Studio.Camera(new(0, ((All.Length - 1) * Height / 2) + 0.3f, 0), All.Length * Height);

        // Most of them are pale.
        var world = App.Current.Get<RenderWorld>();
        // Has to follow Studio.Camera, which sets the light of the world itself and would replace
        // this one.
        world.Light = world.Light with { SkyTop = Evening, SkyMiddle = Evening, SkyBottom = Evening };

        // The oldest first, so that each has its age when the picture is taken.
        for (var column = Moments.Length - 1; column >= 0; column--)
        {
            foreach (var (row, (effect, size)) in All.Index())
            {
                effect.MakeAt(new Vector3((column - ((Moments.Length - 1) / 2f)) * Width, (All.Length - 1 - row) * Height, 0)).LocalScale = new Vector3(size);
            }

            // The waits are 0.35, 0.3, 0.25, 0.17 and 0.08 seconds: the last column sees all of
            // them, 1.15 together, and the first just 0.08.
            Live(Moments[column] - (column > 0 ? Moments[column - 1] : 0));
        }
    }

    private static void Live(float seconds)
    {
        // Part of a frame counts as a whole one: 0.08 seconds are 4.8 frames, so 5 are run.
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            App.Current.Frame(1 / 60.0);
        }
    }

    private static SceneObject Shown(Action<SceneObject> add)
    {
        var place = new SceneObject("Place");
        add(place);
        return place;
    }
}
