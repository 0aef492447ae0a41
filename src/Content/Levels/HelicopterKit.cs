/*
 * Builds the evacuation helicopter with its ladder, dust, survivors and call speaker, and a second
 * kind that hovers as a bomber. Build and Bomber both get their machine from Fuselage and drive it
 * with the one Flight controller, whose path depends on the animator's FlyIn flag. The clips find
 * what they move by the names of scene objects, so the names set in Fuselage and PutUpSpeaker must
 * agree with the paths in Flight and Speaking. Only the body flies; its parent stays on the ground
 * and carries the steps, the dust and the Downwash that switches the dust by the body's distance.
 */
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Content.Levels;

/// <summary>The old red helicopter with its rope ladder, and those who run to it from the fields.</summary>
internal static class HelicopterKit
{
    /// <summary>
    /// Both the length of the In clip and the duration told to the controller, so the two cannot
    /// drift apart; FlyOut does the same for the way out.
    /// </summary>
    private const float FlyIn = 3;
    private const float FlyOut = 2.5f;

    /// <summary>How high the cabin hangs over the floor from which people climb.</summary>
    private const float Height = 1.75f;

    /// <summary>How far before that floor it hangs.</summary>
    private const float Ahead = 0.55f;

    private static readonly Prop Body = new("Helicopter", Cabin);
    /// <summary>
    /// A blade is moved out by 0.58 before it is turned, so it circles the hub: 1.1 long, it
    /// reaches from 0.03 to 1.13.
    /// </summary>
    private static readonly Prop Rotor = new("Helicopter rotor", () =>
    [
        Each(4, i => Box(1.1f, 0.016f, 0.1f, Paint.Iron, 0.004f).At(0.58f, 0, 0).Turn(i * 90)),
        Cylinder(0.07f, 0.07f, Paint.Ink).At(0, -0.03f, 0),
    ]);
    private static readonly Prop Dust = new(SoftShapes.Puff);
    /// <summary>
    /// These blades fan out round z, the axis about which Flight spins "Tail"; those of the main
    /// rotor fan out round y.
    /// </summary>
    private static readonly Prop TailRotor = new("Helicopter tail rotor", () => Each(3, i => Box(0.05f, 0.2f, 0.012f, Paint.Cream).At(0, 0.11f, 0).Lean(i * 120)));

    /// <summary>Half to the viewer, who else would see nothing but its mouth.</summary>
    private const float SpeakerYaw = 52;

    private static readonly Prop SpeakerPole = new("Speaker pole", () =>
    [
        Rod(new(0, 0, 0), new(0, 1.42f, 0), 0.02f, Paint.Wood),
        Box(0.05f, 0.05f, 0.12f, Paint.Iron).At(0, 1.38f, 0.03f),
    ]);
    /// <summary>
    /// Built upright along y and then tipped as one group, so that the mouth looks along z, where
    /// PutUpSpeaker hangs the call.
    /// </summary>
    private static readonly Prop SpeakerHorn = new("Speaker horn", () => [Group(
        Cylinder(0.035f, 0.1f, Paint.Iron),
        Cylinder(0.04f, 0.2f, Paint.Red, 0.15f).At(0, 0.08f, 0),
        Ring(0.15f, 0.03f, Paint.Cream).At(0, 0.27f, 0),
        Cylinder(0.135f, 0.006f, Paint.Red.Darker(0.45f)).At(0, 0.28f, 0),
        Ball(0.045f, Paint.Iron).At(0, 0.28f, 0)).Tip(90)]);
    /// <summary>
    /// Radii 0.17, 0.23 and 0.29 at 0, 0.1 and 0.2 along z. Each ring is tipped before it is moved;
    /// the other way round the row would swing off the horn's axis.
    /// </summary>
    private static readonly Prop SpeakerCall = new("Speaker call", () => Each(3, i => Ring(0.17f + (i * 0.06f), 0.012f, Paint.Cream).Tip(90).At(0, 0, i * 0.1f)).Shining(0.5f));

    /// <summary>The horn quivers, and what it says flies out of it.</summary>
    private static readonly AnimatorController Speaking = new(new AnimationLayer(
        new AnimationState("Silent").When(speaker => speaker.GetBool("Speak"), "Calling", blend: 0),
        new AnimationState("Calling", new ObjectClip("Calling", 0.5f, loops: true)
            .Turn(t => new Vector3(0, SpeakerYaw, 5 * MathF.Sin(t * MathF.Tau * 3)), "Horn")
            .Scale(t => 0.7f + (0.5f * t), "Horn/Call")).When(speaker => !speaker.GetBool("Speak"), "Silent", blend: 0)));

    /// <summary>
    /// FlyIn leads from Away through In to Hover, and clearing it leads through Out back to Away.
    /// Out ends where In begins, at (13, 4.5, 0), so those changes need no blend; In ends level
    /// while Hover starts with a roll of 2 degrees, which the 0.3 blend hides. The second layer
    /// spins in every state, by whole turns per loop so that the repeat does not show.
    /// </summary>
    private static readonly AnimatorController Flight = new(
        new AnimationLayer(
            new AnimationState("Away").When(heli => heli.GetBool("FlyIn"), "In", blend: 0),
            new AnimationState("In", Way("In", FlyIn, t => 1 - t)).Then("Hover", blend: 0.3f),
            new AnimationState("Hover", new ObjectClip("Hover", 2.6f, loops: true)
                .Place(t => new Vector3(0, 0.05f * MathF.Sin(t * MathF.Tau), 0))
                .Turn(t => new Vector3(1.5f * MathF.Sin(t * MathF.Tau), 0, 2 * MathF.Cos(t * MathF.Tau)))).When(heli => !heli.GetBool("FlyIn"), "Out"),
            new AnimationState("Out", Way("Out", FlyOut, t => t * t)).Then("Away", blend: 0)),
        new AnimationLayer(new AnimationState("Spin", new ObjectClip("Spin", 0.36f, loops: true)
            .Turn(t => new Vector3(0, t * 360, 0), "Rotor")
            .Turn(t => new Vector3(0, 0, t * 720), "Tail"))));

    /// <param name="isSideTrip">It only fetches those who live there: nobody runs to it from the fields, and no horde is after it.</param>
    public static void Build(FloorEntity floor, Plot plot, bool isSideTrip)
    {
        // This object is never moved by Flight, so whatever hangs on it keeps its place while the
        // body comes and goes.
        var place = new SceneObject("Helicopter");
        var body = Fuselage(place);
        place.Add(new HelicopterController
        {
            IsBranch = isSideTrip,
            survivorNum = isSideTrip ? 0 : 4,
            model = body,
            animator = body.Add(new Animator { Controller = Flight }),
            flyInDuration = FlyIn,
            flyOutDuration = FlyOut,
            steps = [Step(0.02f), Step(Height + 0.25f)],
            evacuateConfigs = [new EvacuateConfig { evacuatePointFloor = floor, speakerFloors = [floor], focusTarget = new FocusTarget { duration = 1.5f, targetAngle = new Vector2(14, -8) } }],
        });

        // The plot's corners are Vector2, so High.Y is a depth: only points beyond the front edge
        // remain. The component is added on a side trip too; there the controller's survivorNum is
        // 0.
        place.Add(new CreateSurvival
        {
            survivalPrefabs = [.. ResidentKit.Survivors(App.Current.Resources)],
            createPosition = [.. plot.Around(5.5f, 9).Where(point => point.Z > plot.High.Y)],
        });

        StirDust(place, body);
        // Hung on the floor's object and not on the helicopter, so the speaker belongs to the
        // house.
        PutUpSpeaker(floor.Object);

        // Whoever climbs is before the ladder and looks at it.
        SceneObject Step(float y) => new("Step", place) { LocalPosition = new Vector3(0, y, Ahead + 0.12f), LocalRotation = Turning.FromDegrees(0, 180, 0) };
    }

    /// <summary>One that stays in the air, and from which pillows are dropped.</summary>
    /// <param name="place">Below it, on the ground.</param>
    public static BombHelicopterController Bomber(Vector3 place)
    {
        // The bomber gets the same fuselage and flight, but no steps, survivors, dust or speaker.
        // Its hatch is a child of the body and so sways with it.
        var scene = new SceneObject("Bomber") { Position = place };
        var body = Fuselage(scene);
        return scene.Add(new BombHelicopterController
        {
            model = body,
            helicopterAnimator = body.Add(new Animator { Controller = Flight }),
            gunFire = Clouds.Flash(new SceneObject("Hatch", body) { LocalPosition = new Vector3(0, Height - 0.1f, Ahead), LocalRotation = Turning.FromDegrees(90, 0, 0) }, 1.8f),
        });
    }

    private static SceneObject Fuselage(SceneObject place)
    {
        // The body's own origin is the spot on the ground; the height is in its children. That
        // leaves the body at zero when it has arrived, which both Way and Downwash count on. The
        // Animator must sit on this object, since clips without a path move it.
        var body = new SceneObject("Body", place).Sounds("Helicopter", 0.8f);
        new SceneObject("Cabin", body) { LocalPosition = new Vector3(0, Height, Ahead) }.Add(new PropRenderer { Prop = Body });
        // The mast in Cabin starts at 0.86 and is 0.12 tall, hence 0.98 for the rotor on top of
        // it.
        new SceneObject("Rotor", body) { LocalPosition = new Vector3(0, Height + 0.98f, Ahead) }.Add(new PropRenderer { Prop = Rotor });
        // Needs the cabin to be there already, as it is looked up by name.
        LightUp(body.Find("Cabin")!);
        new SceneObject("Tail", body) { LocalPosition = new Vector3(1.55f, Height + 0.72f, Ahead + 0.06f) }.Add(new PropRenderer { Prop = TailRotor });
        return body;
    }

    /// <summary>At night a searchlight under its nose, and light on the red paint.</summary>
    private static void LightUp(SceneObject cabin)
    {
        // Starts at the lamp that Cabin puts under the nose, at (-0.42, 0.14, 0.1); move them
        // together.
        new SceneObject("Searchlight", cabin) { LocalPosition = new Vector3(-0.4f, 0.12f, 0.1f), LocalRotation = Turning.FromDegrees(-14, 0, -16), LocalScale = new Vector3(1.5f, 2.6f, 1.5f) }
            .Add(new ModelRenderer { Model = SoftShapes.Beam, Tint = new Tint(Paint.Lamplight.WithAlpha(0.5f), Colour.White, LampLight: 1) });
        new SceneObject("Light", cabin) { LocalPosition = new Vector3(-0.3f, 0.3f, 0.6f) }
            .Add(new Flare { IsStreetLamp = true, Life = float.PositiveInfinity, Reach = 1.5f, Colour = Paint.Lamplight.WithAlpha(0.3f) });
    }

    /// <summary>Whirls dust up while the rotor is near the ground.</summary>
    private static void StirDust(SceneObject place, SceneObject body)
    {
        // A child of the place and not of the body, so the dust stays on the ground below the
        // cabin. It is off until Downwash turns it on.
        var dust = new SceneObject("Dust", place) { LocalPosition = new Vector3(0, 0.08f, Ahead), Active = false };
        dust.Add(new ParticleSystem
        {
            Props = [Dust], Colours = [Paint.Cream.WithAlpha(0.55f), Paint.Concrete.Lighter(0.4f).WithAlpha(0.5f)], Rate = 30, From = new(0.5f, 0.02f, 0.3f), Burst = 1.5f, Push = new(0, 0.25f, 0), Fall = -0.2f, Life = new(0.6f, 1), Size = new(0.12f, 0.36f),
        });
        place.Add(new Downwash { Body = body, Dust = dust });
    }

    /// <summary>At the corner of the porch, where the whole street hears it.</summary>
    private static void PutUpSpeaker(SceneObject porch)
    {
        var speaker = new SceneObject("Speaker", porch) { LocalPosition = new Vector3(0.62f, 0, 0.5f) };
        speaker.Add(new PropRenderer { Prop = SpeakerPole });
        // "Calling" sets the horn's whole rotation, so the yaw stands both here and in the clip;
        // with different values the horn would jump when the call begins.
        var horn = new SceneObject("Horn", speaker) { LocalPosition = new Vector3(0, 1.4f, 0.1f), LocalRotation = Turning.FromDegrees(0, SpeakerYaw, 0) };
        horn.Add(new PropRenderer { Prop = SpeakerHorn });
        // Off at first and handed to the EvacuateSpeaker as its effect. The clip reaches it as
        // "Horn/Call" and lets it grow from 0.7 to 1.2 in each half second.
        var call = new SceneObject("Call", horn) { LocalPosition = new Vector3(0, 0, 0.36f), Active = false };
        call.Add(new PropRenderer { Prop = SpeakerCall });
        speaker.Add(new Animator { Controller = Speaking });
        speaker.Add(new EvacuateSpeaker { effects = [call] });
    }

    /// <summary>From behind the fields on the right to the house, in a bow; <paramref name="far"/> tells how far away it is.</summary>
    private static ObjectClip Way(string name, float seconds, Func<float, float> far) => new ObjectClip(name, seconds)
        .Place(t =>
        {
            // Away runs from 1, far off, to 0, at the house. Halfway, at 0.5, the place is (3.25,
            // 2.25, -1.25): the square brings the side distance down faster than the height, and
            // the last term makes the bow, being zero at both ends like the roll below.
            var away = far(t);
            return new Vector3(13 * away * away, 4.5f * away, -5 * away * (1 - away));
        })
        .Turn(t => new Vector3(0, 0, 14 * MathF.Sin(far(t) * MathF.PI)));

    /// <summary>Its nose to the left, the skids at the origin, and the ladder below them.</summary>
    private static Shape Cabin()
    {
        // The ropes end at 0.05 - Height = -1.7, which is 0.05 above the floor as the cabin hangs
        // at 1.75. Ten rungs 0.17 apart reach down to -1.53. The ropes follow a change of Height,
        // but the number of rungs does not.
        var red = Paint.Red;
        return
        [
            Cushion(1.1f, 0.72f, 0.66f, red, 0.26f).At(0, 0.18f, 0),
            Cushion(0.5f, 0.44f, 0.56f, 0x9FD8EE, 0.2f).AsWindow().At(-0.42f, 0.34f, 0),
            Both(side => Plate(0.3f, 0.3f, 0.02f, 0.06f, 0x9FD8EE).AsWindow().At(0.08f, 0.42f, side * 0.33f)),
            Box(1.12f, 0.07f, 0.68f, Paint.Cream, 0.02f).At(0, 0.28f, 0),
            Each(5, i => Ball(0.032f, Paint.Lamplight, 7).AsStreetLamp().At((i - 2) * 0.22f, 0.315f, 0.345f)),
            Ball(0.07f, Paint.Lamplight.Lighter(0.3f), 9).AsStreetLamp().At(-0.42f, 0.14f, 0.1f),
            Ball(0.045f, Paint.Red, 8).AsStreetLamp().At(1.68f, 1.04f, 0),
            Rod(new(0.45f, 0.6f, 0), new(1.6f, 0.72f, 0), 0.1f, red, 0.05f),
            Board(0.04f, Paint.Cream, (1.4f, 0.68f), (1.72f, 0.68f), (1.76f, 1.02f), (1.6f, 1.02f)),
            Cylinder(0.13f, 0.12f, Paint.Cream.Darker(0.1f)).At(0, 0.86f, 0),
            Both(side => [
                Rod(new(-0.55f, 0, side * 0.3f), new(0.5f, 0, side * 0.3f), 0.025f, Paint.Ink),
                Rod(new(-0.25f, 0, side * 0.3f), new(-0.2f, 0.24f, side * 0.22f), 0.018f, Paint.Ink),
                Rod(new(0.25f, 0, side * 0.3f), new(0.2f, 0.24f, side * 0.22f), 0.018f, Paint.Ink)]),
            Both(side => Rod(new(side * 0.13f, 0.1f, 0), new(side * 0.13f, 0.05f - Height, 0), 0.012f, Paint.Sand)),
            Each(10, i => Rod(new(-0.13f, -i * 0.17f, 0), new(0.13f, -i * 0.17f, 0), 0.016f, Paint.Wood)),
        ];
    }

    /// <summary>Lets dust fly as long as something hovers over it.</summary>
    private sealed class Downwash : Component
    {
        /// <summary>
        /// On the way in the body comes this near when away falls to about 0.18, a little over half
        /// a second before the clip ends. The sway of 0.05 in Hover stays well inside.
        /// </summary>
        private const float Near = 1.2f;

        public required SceneObject Body { get; init; }

        public required SceneObject Dust { get; init; }

        /// <summary>
        /// The distance is taken in the parent's space, where zero is the hovering place. Active is
        /// asked as well, since a hidden body may still stand near it.
        /// </summary>
        protected override void OnUpdate() => Dust.Active = Body.Active && Body.LocalPosition.Length() < Near;
    }
}
