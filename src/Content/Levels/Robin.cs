/*
 * Runs a small bird that needs no more calls after Build: once started, Live repeats a wait on a
 * lamp, a flight down to the gate, a few hops and a flight back up. Live waits for Fly and Hop to
 * end, so they never move the bird at the same time. Both set out from Object.Position, which
 * therefore has to be the bird's real place whenever one of them begins. Body holds a sitting and
 * a flying shape, and Fly swaps which one is shown.
 */
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Levels;

/// <summary>Lives at the gate of every house: sits on the lamps, comes down for crumbs and flies up again.</summary>
internal sealed class Robin : Component
{
    /// <summary>
    /// Height of the feet above the gate's origin, as the legs of the sitting shape begin at y = 0.
    /// </summary>
    private const float LampTop = 1.105f;
    private const float HopSeconds = 0.9f;
    private const float SongPause = 21;

    private static readonly Colour Brown = 0xA87E5E;
    private static readonly Colour Breast = 0xE8743B;

    /// <summary>
    /// Three leaps in one clip. Item goes from 0 to 1 along x and rests near 0.33 and 0.67, just
    /// when the sine of the height comes down to zero, so the bird does not slide while it touches
    /// the ground. The names are paths below the bird and must match the objects made in the
    /// constructor.
    /// </summary>
    private static readonly Clip Hops = new ObjectClip("Hops", HopSeconds)
        .Place(static t => new Vector3(Curves.Through((0, 0), (0.3f, 0.33f), (0.35f, 0.33f), (0.65f, 0.67f), (0.7f, 0.67f), (1, 1))(t), 0, 0), "Item")
        .Place(static t => new Vector3(0, 0.07f * MathF.Abs(MathF.Sin(t * 3 * MathF.PI)), 0), "Body/Sitting");

    private readonly Vector3 gate;
    private readonly SceneObject sitting;
    private readonly SceneObject flying;
    /// <summary>
    /// Recycle does nothing, because the same bird is kept for its next flight.
    /// </summary>
    private readonly ViewFlyItem flight = new() { duration = 1.1f, handleInRange = new(-0.5f, 0.5f), constValue = new(0.8f, 0), Recycle = static _ => { } };
    private readonly AnimatorFollower follower;
    private readonly Timeline hops = new Timeline().With(0, Hops);

    private Robin(SceneObject bird, Vector3 gate)
    {
        this.gate = gate;
        var body = new SceneObject("Body", bird);
        (sitting, flying) = (Show("Sitting", Perched), Show("Flying", Winged));
        flying.Active = false;
        // Start and End lie 0 and 1 along x, the same stretch that the clip moves Item over; Hop
        // supplies the real places.
        follower = body.Add(new AnimatorFollower
        {
            refStart = new SceneObject("Start", bird),
            refEnd = new SceneObject("End", bird) { LocalPosition = Vector3.UnitX },
            refMoveItem = new SceneObject("Item", bird),
        });
        bird.Add(flight);
        bird.Add(hops);

        SceneObject Show(string name, Func<Shape> shape) =>
            new SceneObject(name, body).Add(new MovingPartsRenderer { Scenery = new Scenery($"Robin {name}", shape) { IsFar = true } }).Object;
    }

    /// <returns>Its song, which is for the day.</returns>
    public static SceneObject Build(Vector3 gate)
    {
        var bird = new SceneObject("Robin") { Position = LampOf(gate, 1) };
        bird.Add(new Robin(bird, gate));
        // A child of the bird, so it goes where the bird goes, yet the caller can handle it apart
        // from the bird.
        return new SceneObject("Song", bird).SoundsNowAndThen("Chirp", 0.07f, SongPause);
    }

    protected override void OnStarted() => StartRoutine(Live());

    private static Vector3 LampOf(Vector3 gate, int side) => gate + new Vector3(side * Plot.GateWidth / 2, LampTop, 0);

    private static float Any(float least, float most) => float.Lerp(least, most, Dice.NextSingle());

    private IEnumerator<Wait> Live()
    {
        while (true)
        {
            yield return Wait.Seconds(Any(5, 16));
            var side = Dice.Next(2) == 0 ? -1 : 1;
            // Lands at least 0.8 to the side, clear of the opening, which reaches only 0.42 from
            // the middle.
            yield return Wait.For(Fly(gate + new Vector3(side * Any(0.8f, 1.6f), 0, Any(0.4f, 1))));
            // Two to four hops. Each goes back by 0.1 at most and the landing is at least 0.4 in
            // front, so even four do not take it behind the gate.
            for (var i = Dice.Next(2, 5); i > 0; i--)
            {
                yield return Wait.Seconds(Any(0.8f, 2.5f));
                yield return Wait.For(Hop(Object.Position + new Vector3(Any(-0.4f, 0.4f), 0, Any(-0.1f, 0.25f))));
            }

            yield return Wait.Seconds(1);
            yield return Wait.For(Fly(LampOf(gate, Dice.Next(2) == 0 ? -1 : 1)));
        }
    }

    private IEnumerator<Wait> Fly(Vector3 place)
    {
        // Must come before the flight, as the direction is taken from where the bird still is.
        LookTo(place);
        (sitting.Active, flying.Active) = (false, true);
        flight.StartFlying(Object.Position, place);
        yield return Wait.Until(() => !flight.IsFlying);
        (sitting.Active, flying.Active) = (true, false);
    }

    private IEnumerator<Wait> Hop(Vector3 place)
    {
        LookTo(place);
        follower.SetEnable(true, Object.Position, place);
        hops.Play();
        yield return Wait.Until(() => !hops.IsPlaying);
        follower.SetEnable(false);
        // The clip moves only what is below the bird, so the bird itself is brought along here;
        // otherwise the next hop or flight would start from the old place.
        Object.Position = place;
    }

    /// <summary>
    /// Height is left out, so that the bird stays level when it flies up to a lamp or down.
    /// </summary>
    private void LookTo(Vector3 place) => Object.Rotation = Turning.LookRotation((place - Object.Position) with { Y = 0 });

    /// <summary>It looks about, and its tail goes up and down.</summary>
    private static Shape Perched() =>
    [
        Group(Trunk(), Legs()).Moving(Motions.Swing(2.6f, x: 5)),
        Head().Moving(Motions.Swing(3.7f, y: 38)).At(0, 0.15f, 0.03f),
    ];

    /// <summary>
    /// Each wing is first shifted by half its length, which puts its inner end on the axis of the
    /// swing, and only then moved out to the shoulder. The sign of the side makes both beat as
    /// mirror images.
    /// </summary>
    private static Shape Winged() =>
    [
        Group(Trunk(), Head().At(0, 0.15f, 0.03f)).Moving(Motions.Sway(0.22f, y: 0.012f)),
        Both(side => Box(0.16f, 0.012f, 0.08f, Brown.Darker(0.1f)).At(side * 0.08f, 0, 0).Moving(Motions.Swing(0.16f, z: side * 48)).At(side * 0.035f, 0.115f, 0)),
    ];

    private static Shape Trunk() =>
    [
        Ball(0.055f, 0.06f, 0.07f, Brown, 9).At(0, 0.085f, 0),
        Ball(0.046f, 0.05f, 0.05f, Breast, 9).At(0, 0.085f, 0.028f),
        Box(0.04f, 0.012f, 0.08f, Brown.Darker(0.15f)).Tip(-18).At(0, 0.1f, -0.09f),
    ];

    private static Shape Legs() => Both(side => Rod(new(side * 0.02f, 0, 0.01f), new(side * 0.018f, 0.04f, 0), 0.005f, Paint.Ink));

    /// <summary>
    /// Beak and eyes are toward positive z, the way LookTo turns the bird.
    /// </summary>
    private static Shape Head() =>
    [
        Ball(0.045f, Brown, 9),
        Ball(0.036f, Breast, 8).At(0, -0.008f, 0.014f),
        Cylinder(0.01f, 0.034f, 0x5B4A40, 0.002f, sides: 6).Tip(90).At(0, -0.002f, 0.046f),
        Both(side => Ball(0.008f, Paint.Ink, 6).At(side * 0.028f, 0.01f, 0.032f)),
    ];
}
