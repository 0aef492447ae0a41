/*
 * Stages three crates side by side, each stopped at a different point of its animation. Stand
 * makes a crate, switches its GiftBag and Animator off and steps the animator by hand, so the pose
 * depends on the listed states alone. Build then lays four drops from the opened crate's own
 * parcel around it.
 */
using System.Numerics;
using Drossmere.Content;
using Drossmere.Content.Levels;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Modelling;
using Drossmere.Game.Client.World.PickUps;

namespace Drossmere.Gallery.World;

/// <summary>A crate in the air, on the ground, and open.</summary>
internal static class CratePage
{
    public static void Build()
    {
        SoundCatalogue.Register(App.Current.Resources);
        Studio.Camera(new(-0.1f, 0.95f, 0), 3.2f);
        Studio.Show("Ground", () => Shapes.Box(12, 0.2f, 6, Paint.Sand, 0.05f).At(0, -0.2f, 0), default);
        Stand(-1.3f, 0.5f);
        Stand(0, 0, "Landed");
        var open = Stand(1.3f, 0, "Landed", "Open");
        var parcel = open.Get<GiftBag>()!.parcel;
        // The drops land at x 0.95, 1.19, 1.43 and 1.67, centred near the crate at 1.3, with the
        // middle two higher. ItemDrop is off so that it does not act on them.
        for (var i = 0; i < 4; i++)
        {
            parcel.MakeAt(new Vector3(0.95f + (i * 0.24f), i is 1 or 2 ? 0.75f : 0.5f, 0.3f)).Get<ItemDrop>()!.Enabled = false;
        }
    }

    private static SceneObject Stand(float x, float height, params ReadOnlySpan<string> states)
    {
        var crate = Crates.Crate.MakeAt(new Vector3(x, height, 0));
        crate.Get<GiftBag>()!.Enabled = false;
        var animator = crate.Get<Animator>()!;
        animator.Enabled = false;
        animator.Advance(0.4f);
        // States are set in the order given, and each gets 80 steps of 1/60, about 1.33 seconds,
        // before the next one is set. "Landed" therefore has to come before "Open".
        foreach (var state in states)
        {
            animator.Set(state, true);
            for (var i = 0; i < 80; i++)
            {
                animator.Advance(1 / 60f);
            }
        }

        return crate;
    }
}
