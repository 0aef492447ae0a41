/*
 * Builds two gallery scenes of animated figures, each wound forward to a chosen moment. Both
 * scenes register the sounds, aim the camera and pass every figure to Stand, which sets its
 * position and steps its animator by hand. Rotation, height and scale are changed only after Stand
 * returns, because Stand overwrites the whole position.
 */
using System.Numerics;
using Drossmere.Content;
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Gallery.World;

/// <summary>Those who come for a while: Racket at all he does, and a doctor with his patients.</summary>
internal static class TripPage
{
    public static void Racket()
    {
        SoundCatalogue.Register(App.Current.Resources);
        Studio.Camera(new(0, 0.75f, 0), 2.3f);
        var states = new[] { "Drum", "Hurt", "Die", "Laugh" };
        foreach (var (place, state) in states.Index())
        {
            // The four stand at x = -1.425, -0.475, 0.475 and 1.425, centred on the camera. "Drum"
            // goes in as an empty string, so Stand sets no state for it.
            var figure = Stand(Cast.Make(Animals.Racket, RacketKit.Acts), (place - 1.5f) * 0.95f, state == "Drum" ? 0.1f : 0.22f, state == "Drum" ? "" : state);
            (figure.Position, figure.LocalScale) = (figure.Position + new Vector3(0, 0.3f, 0), new Vector3(1.6f));
        }
    }

    public static void Rescue()
    {
        SoundCatalogue.Register(App.Current.Resources);
        Studio.Camera(new(0, 0.6f, 0), 2);
        Studio.Show("Ground", () => Shapes.Box(12, 0.2f, 6, Paint.Sand, 0.05f).At(0, -0.2f, 0), default);
        var doctor = Stand(Cast.Make(People.Bram, Acting.People), -0.75f, 0.3f, "Work", isSwitch: true);
        doctor.Rotation = Turning.FromDegrees(0, 60, 0);
        foreach (var (place, patient) in People.Sleepyheads.Take(4).Index())
        {
            var figure = Stand(Cast.Make(patient, Acting.People), -0.2f + (place * 0.5f), place * 0.2f, place == 3 ? "Happy" : "");
            figure.Rotation = Turning.FromDegrees(0, place == 0 ? -60 : -20, 0);
            if (place == 0)
            {
                Clouds.Steam.Make(figure);
            }
        }
    }

    private static SceneObject Stand(SceneObject figure, float x, float seconds, string state, bool isSwitch = false)
    {
        figure.Position = new Vector3(x, 0, 0);
        var animator = figure.Get<Animator>()!;
        animator.Enabled = false;
        animator.Advance(0);
        // A switch is set to true by name, any other state by name alone; an empty name sets
        // nothing.
        if (isSwitch)
        {
            animator.Set(state, true);
        }
        else if (state.Length > 0)
        {
            animator.Set(state);
        }

        animator.Advance(0);
        // Runs 0.3 seconds longer than asked, in steps of a sixtieth: 0.1 makes 0.4 seconds, about
        // 24 steps.
        for (var left = 0.3f + seconds; left > 0; left -= 1 / 60f)
        {
            animator.Advance(1 / 60f);
        }

        return figure;
    }
}
