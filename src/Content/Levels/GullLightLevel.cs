/*
 * Sets up the lighthouse level: its stories, colours, terrain and scenery, handed to Level as
 * overrides around GullLight.House. DepthAt is the heart of the terrain: ground colour, wading
 * depth, meadow, boulders and foam are worked out from that one signed distance, so a change to
 * its outlines moves the whole shoreline. Fixed scenery does not follow it, and neither do the
 * rectangles in Obstacles, which repeat by hand where things in Shore stand. Roof, Things,
 * Backdrop and Outskirts join shapes from small static builders that share the heights and the
 * boathouse's place in the constants. AddStories ties events to floors through binders that are
 * set to level 1.
 */
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using static Drossmere.Content.Levels.Waterside;

namespace Drossmere.Content.Levels;

/// <summary>A red and white lighthouse on a rock, cut open like a cake, and its boathouse behind a spit of shingle; they wait for each other.</summary>
public sealed class GullLightLevel() : Level(GullLight.House)
{
    /// <summary>
    /// House style, roofs, gate posts and boats share this red, so a new value recolours the
    /// building and its surroundings together.
    /// </summary>
    private static readonly Colour Signal = 0xDD4A3C;
    private static readonly Colour Chalk = 0xF8F2E6;
    /// <summary>
    /// Ground paints the bare rock with it, and boulders, islets and stepping stones are shades of
    /// it, which keeps loose rocks and painted rock alike.
    /// </summary>
    private static readonly Colour Stone = 0xB9AFA9;
    private static readonly Colour Turf = 0x9DBB6A;
    private static readonly Colour Thrift = 0xE78FB0;

    /// <summary>What lies there when Fenn is at home already.</summary>
    private static readonly Template LeftBehind = Loose("Rope and cap", () => [RopeCoil(0.17f, 4), Hats.Peaked(Paint.White, 0x2F3F66).Scale(0.7f).Lean(12).At(0.02f, 0.2f, 0)], new Vector3(0.2f, 0.02f, 0.25f));

    /// <summary>
    /// Goes into holdPrefab of the binder that takes LeftBehind as its replacePrefab. The heap is
    /// squeezed to 0.62 of its width and set half a unit forward of its parent's origin.
    /// </summary>
    private static readonly Template RopesAroundHim = Loose("Ropes", () => GullLightRooms.RopeHeap().Scale(0.62f, 0.7f, 0.7f), new Vector3(-0.3f, 0.02f, 0.5f));

    /// <summary>Bram never treats anybody without it.</summary>
    private static readonly Template TeaTrolley = Loose("Tea trolley", GullLightRooms.TeaTrolley);

    /// <summary>Seconds of the film in which the lamp shines at last.</summary>
    private const float LampFilm = 8;

    /// <summary>
    /// The three drums of the tower are 1.4 high each and start at 0.1, so they end at 4.3, just
    /// under this floor. Railings, deck chair, gull and telescope are placed from it; change it
    /// together with LampTop.
    /// </summary>
    private const float GalleryTop = 4.36f;
    /// <summary>
    /// The lantern's origin is its cap, and its posts hang 1.36 below: 5.72 - 1.36 = 4.36, which is
    /// GalleryTop. If only one of the two changes, the posts float or sink into the gallery.
    /// </summary>
    private const float LampTop = 5.72f;

    /// <summary>The middle of the boathouse's hall, and the top of its walls.</summary>
    private const float Boathouse = 14;
    /// <summary>
    /// The shed hangs from this height as the lantern does from its cap: its corner posts reach
    /// down 1.38, to 0.14. Boathouse, the constant before it, places shed and yard, bounds IsShed,
    /// and keeps the boulders off the slip at 14 + 1.4 = 15.4.
    /// </summary>
    private const float ShedTop = 1.52f;

    /// <summary>From here the lamp's dome is seen below the clock of the trip.</summary>
    public override float CameraDistance => base.CameraDistance * 1.16f;

    protected override (string Always, string AtNight) Air => ("Waves", "Crickets");

    /// <summary>Fenn sits behind the ropes of the store, the sick bay finds its patients, and the lamp wakes a tide.</summary>
    protected override void AddStories(Func<Room, FloorEntity> floorOf)
    {
        // One object carries all the stories as components. floorOf turns a room of this house
        // into the floor entity that a binder is given, so the rooms named here must belong to
        // GullLight.
        var stories = new SceneObject("Stories");
        stories.Add(new SaveMCBinder { floorEntity = floorOf(GullLight.LightStore), targetLevel = 1, unlock = true, dialogueID = "Free_Fenn", replacePrefab = LeftBehind, holdPrefab = RopesAroundHim, freedEffect = Clouds.Glitter });
        // Shares its floor with the treatmentPoint of the controller that follows; a sick bay in
        // another room has to be changed in both.
        stories.Add(new RescueSurvivorBinder { floorEntity = floorOf(GullLight.LightSickBay), targetLevel = 1 });
        // New patients appear only in front of the plot: High is a ground vector, so its Y is
        // compared with the point's Z. The queue stands in pairs, 0.26 to either side of the gate.
        // Whole-number division gives both of a pair the same row: places 0 to 3 stand at -1.25
        // and -0.8 from the gate, places 4 to 9 at 0.45, 0.9 and 1.35. The wider step between -0.8
        // and 0.45 keeps the gateway itself free.
        stories.Add(new SaveSurvivorController
        {
            treatmentPoint = floorOf(GullLight.LightSickBay),
            trolley = TeaTrolley,
            focusTarget = new FocusTarget { duration = 1.5f, targetAngle = new Vector2(15, 6) },
            focusCenter = new Vector3(0.5f, 1.1f, 1.4f),
            focusDistance = 0.62f * CameraDistance,
            survivalPrefabs = [.. ResidentKit.Patients(App.Current.Resources)],
            createPosition = [.. Plot.Around(5.5f, 9).Where(point => point.Z > Plot.High.Y)],
            queue = [.. Enumerable.Range(0, 10).Select(place => Plot.Gate + new Vector3(place % 2 == 0 ? -0.26f : 0.26f, 0, (place < 4 ? -1.25f : -0.45f) + (place / 2 * 0.45f)))],
        });
        // Ending and flight both take LampFilm, so that the camera arrives just as the time runs
        // out. The flight starts close to the gallery, at 0.4 of the usual distance, and draws
        // back to the full distance with the focus raised by 0.9.
        stories.Add(new SideTripEnding
        {
            duration = LampFilm,
            timelinePrefab = CameraFlight.Between(new(new Vector3(0, GalleryTop, 0), 0.4f * CameraDistance, 8, 26), new(Focus with { Y = Focus.Y + 0.9f }, CameraDistance, 9, -8), LampFilm),
        });
        // Made before its binder because the binder is handed this very object, not a template.
        var cannon = TurretRecipe.Cannon(new Vector3(1.05f, 0, 2.75f), range: 5, Turrets.Foam);
        stories.Add(new BuildingActiveBinder { floorEntity = floorOf(GullLight.LightLamp), targetLevel = 1, gameObjects = [cannon] });
        // Watches the same floor and level as the cannon's binder, so the wave and the foam cannon
        // belong to one event. Give one of them another room or level and they come apart.
        stories.Add(new ZombieWaveBinder { floorEntity = floorOf(GullLight.LightLamp), targetLevel = 1, focusTarget = new FocusTarget { duration = 1.5f, targetAngle = new Vector2(24, -6) } });
    }

    /// <summary>
    /// Set by an initializer, which in C# runs before the base constructor, so the style is there
    /// even while Level is being constructed. For the same reason nothing from the instance, such
    /// as Plot, can be used in it.
    /// </summary>
    protected override HouseStyle Style { get; } = new()
    {
        IsRoofed = true,
        Wall = Signal,
        Band = Chalk,
        Hall = new Wallpaper(0xF1E6D0, 0x4F7FA0, 0xC29A74),
        Trim = 0x35577F,
        Door = Signal,
        Awning = Signal,
        Timber = 0xBE9468,
        Drift = Paint.Sand,
        Blossom = Paint.White,
    };

    /// <summary>Open sea down to the horizon.</summary>
    protected override float Falloff => 4;

    /// <summary>
    /// Centre and size on the ground of the rowing boat and the name board. Shore places both by
    /// the same numbers, (2.2, 5.8) and (-2.1, 5.4); whoever moves one there must move its
    /// rectangle here.
    /// </summary>
    protected override IEnumerable<(Vector2 Place, Vector2 Size)> Obstacles =>
    [
        (new Vector2(2.2f, 5.8f), new Vector2(1.1f, 0.5f)),
        (new Vector2(-2.1f, 5.4f), new Vector2(1.1f, 0.15f)),
    ];

    /// <summary>
    /// Paints rock first and lays turf over it, by a weight that falls to zero towards the water
    /// and on the path.
    /// </summary>
    protected override Colour Ground(float x, float z)
    {
        var depth = DepthAt(x, z);
        var rock = Stone.Tone((Patches(x * 2.6f, z * 2.3f) * 0.22f) - 0.12f);
        // Distance from the edge of a winding path 0.7 wide, negative on it. At z = 2 and behind
        // there is no path, and 9 stands for far away: multiplied by 4 it is clamped to 1 and
        // leaves the turf alone.
        var path = z > 2 ? MathF.Abs(x - (0.1f * MathF.Sin(z * 2))) - 0.35f : 9;
        // The first factor grows inland: at a depth of -1 it is 0.9 - 0.35 = 0.55 before the
        // patches add to it, and at the waterline the patches alone must outweigh the -0.35. The
        // second is 0 on the path and reaches 1 a quarter of a unit beside it, so the grass has a
        // soft edge.
        var turf = Math.Clamp((-depth * 0.9f) - 0.35f + (Patches((x * 1.4f) + 3, z * 1.4f) * 0.7f), 0, 1) * Math.Clamp(path * 4, 0, 1);
        return rock.Mix(Turf.Tone((Patches(x * 3, z * 3) * 0.12f) - 0.06f), turf);
    }

    /// <summary>
    /// The ground drops by half a unit at z = -4. All land in DepthAt ends at z = -2.5, so the step
    /// lies under water, where DepthAt is above 1.2.
    /// </summary>
    protected override float Height(float x, float z) => z > -4 ? 0 : -0.5f;

    /// <summary>
    /// Uses the field that also colours the ground and the foam, so that wading starts at the shore
    /// one sees.
    /// </summary>
    protected override float Depth(float x, float z) => Wading(DepthAt(x, z));

    /// <summary>
    /// Plants stay 0.7 inland, well behind the boulders, which Boulders sets where the depth lies
    /// between -0.26 and 0.2.
    /// </summary>
    protected override bool IsMeadow(float x, float z) => base.IsMeadow(x, z) && DepthAt(x, z) < -0.7f;

    /// <summary>Thrift on the turf and boulders along the shore.</summary>
    protected override Shape Undergrowth() =>
    [
        Scatter(200, 3, new Vector2(-4.6f, -2.6f), new Vector2(5, 7.4f), IsMeadow, i => Tuft(0.08f + (i % 5 * 0.015f), (i * 7) + 1)),
        Scatter(90, 4, new Vector2(-4.6f, -2.6f), new Vector2(5, 7.4f), IsMeadow, i => Each(3, k => Ball(0.035f, 0.03f, 0.035f, Thrift.Tone(k * 0.08f), 5).At(0.05f, 0.07f + (k * 0.02f), 0).Turn(k * 120))),
        Boulders(700, new Vector2(-5.2f, -3.2f), new Vector2(5.6f, 8.2f)),
        Boulders(520, new Vector2(11.4f, -2.9f), new Vector2(21, 4.5f)),
        Scatter(60, 9, new Vector2(6, 0), new Vector2(20, 5), (x, z) => DepthAt(x, z) < -0.3f && !IsShed(x, z), i => Nature.Stone(0.05f + (i % 4 * 0.02f), i)),
    ];

    protected override Shape Wall(float length, int seed) => Fences.DryStones(length, seed);

    protected override Shape GatePosts() => Fences.Posts(Plot.GateWidth, Signal);

    /// <summary>The tower behind the rooms, its gallery, the lantern under a red cap; and the shed of the boat builders.</summary>
    protected override Shape Roof() =>
    [
        Each(3, i => Cylinder(2.98f - (i * 0.2f), 1.4f, i % 2 == 0 ? Signal : Chalk, 2.78f - (i * 0.2f), sides: 24, bevel: 0.004f).Scale(1, 1, 0.3f).At(0, 0.1f + (i * 1.4f), -1.6f)),
        Cylinder(2.42f, 0.07f, Chalk, sides: 24).Scale(1, 1, 0.33f).At(0, GalleryTop - 0.05f, -1.56f),
        Both(side => GallerySide().Scale(side, 1, 1)),
        Seaside.DeckChair(Signal).Turn(24).At(-1.85f, GalleryTop + 0.02f, 0.1f),
        Seaside.Gull().Turn(30).At(-1.15f, GalleryTop + 0.02f, 0.3f),
        Telescope().Turn(-30).At(1.5f, GalleryTop + 0.02f, 0.2f),
        Both(side => Lights.Bunting(new Vector3(side * 0.9f, LampTop + 0.02f, 0.1f), new Vector3(side * 2.35f, GalleryTop + 0.34f, 0.7f), 9)),
        Lantern().At(0, LampTop, 0),
        Shed().At(Boathouse, ShedTop, 0),
    ];

    /// <summary>
    /// The sheets of sea meet edge to edge: at x = -7, 7 and 23, and at z = 9.6 with the one in
    /// front. Backdrop carries on from z = -6. Move an edge only together with its neighbour's, or
    /// a gap or an overlap appears. The last number rises from 0.3 around the plot to 1.7 in front.
    /// </summary>
    protected override Shape Things() =>
    [
        Water(new Vector2(-7, -6), new Vector2(7, 9.6f), DepthAt, SeaColour, 0.3f),
        Water(new Vector2(7, -6), new Vector2(23, 9.6f), DepthAt, SeaColour, 0.33f),
        Both(side => Water(new Vector2(side < 0 ? -18 : 23, -6), new Vector2(side < 0 ? -7 : 34, 9.6f), DepthAt, SeaColour, 1.2f)),
        Water(new Vector2(-18, 9.6f), new Vector2(34, 18), DepthAt, SeaColour, 1.7f),
        Yard(),
        Shore(),
        BoatYard().At(Boathouse, 0, 0),
    ];

    /// <summary>
    /// The remainders strew the swells without a visible row: number 6 gives 46.2 % 42 = 4.2 and
    /// 31.8 % 26 = 5.8, hence x = -8.8 and z = -12.8. They stay within x from -13 to 29 and z from
    /// -7 to -33, upon the sheet of water laid here.
    /// </summary>
    protected override Shape Backdrop() =>
    [
        Each(5, i => Cloud(0.6f + (i % 3 * 0.16f), i * 0.21f).At(-3.3f + (i * 5.6f), 5.1f + (i % 2 * 0.5f), -17 - (i % 2))),
        Water(new Vector2(-26, Plot.Horizon), new Vector2(44, -6), DepthAt, SeaColour, 1.4f),
        Each(46, i => Swell(1.3f + (i % 4 * 0.5f)).At(-13 + (i * 7.7f % 42), Waterside.Level, -7 - (i * 5.3f % 26))),
        Islet(1).At(-4.4f, 0, -15), Islet(0.7f).At(3.2f, 0, -24), Islet(1.1f).At(11.5f, 0, -10), Islet(0.8f).At(21.5f, 0, -14),
        Seaside.Sailboat(2, Signal).At(4.4f, 0, -12), Seaside.Sailboat(1.6f, Paint.White).At(-5.2f, 0, -20), Seaside.Sailboat(1.7f, Paint.Gold).At(19, 0, -13),
        Seaside.Buoy(1.3f).At(-4.6f, 0, -7.5f),
        Seaside.SailingGull(1.5f, 10).At(-2.8f, 5.6f, -3),
        Seaside.SailingGull(1.9f, 13, 0.5f).At(2.9f, 6.4f, -4),
        Seaside.SailingGull(1.2f, 9, 0.8f).At(16.5f, 4.2f, -3),
    ];

    /// <summary>Rocks for the gulls, and boats that keep away from them.</summary>
    protected override Shape Outskirts(int side)
    {
        // The boathouse lies on the right.
        var middle = side < 0 ? -14 : 29;
        // Both sides get the same things; side decides nothing but the middle they are placed
        // around. A change here therefore shows on the left and on the right.
        return
        [
            Islet(1.15f).At(middle + 2.4f, 0, 1.4f), Islet(0.7f).Turn(160).At(middle - 3, 0, 6.4f), Islet(1.2f).At(middle - 1.6f, 0, -9),
            Each(5, i => Rock(0.5f + (i % 3 * 0.2f), i, Stone.Darker(0.1f)).At(middle + 3.8f + (i * 0.45f), -0.05f, 2.2f + (i * 5 % 3 * 0.4f))),
            Seaside.Sailboat(2.2f, Paint.Teal).At(middle - 2.6f, 0, -2.6f), Seaside.Sailboat(1.9f, Paint.White).At(middle + 4, 0, -6),
            Seaside.Buoy(1.1f).Lean(-7).At(middle + 5.2f, -0.05f, 6.6f),
            Each(14, i => Swell(1.1f + (i % 4 * 0.4f)).At(middle - 6 + (i * 4.7f % 12), Waterside.Level, -6 + (i * 3.1f % 15))),
            Seaside.SailingGull(1.6f, 12, 0.2f).At(middle, 3.4f, 0),
        ];
    }

    /// <summary>How far out at sea a place lies; below zero on the rock, on the spit, and where boats are built.</summary>
    private static float DepthAt(float x, float z)
    {
        // A signed distance to a rectangle: the largest overshoot past any edge, negative inside.
        // The main rock spans x from -4.1 to 4.1 and z from -2.5 to 7.4.
        var rock = MathF.Max(MathF.Abs(x) - 4.1f, MathF.Max(-2.5f - z, z - 7.4f));
        // The spit spans x from 3 to 13 and z from 1.4 to 4.8, and so overlaps the rock on its
        // left and the yard on its right. Without these overlaps the sea would cut the way to the
        // boathouse.
        var spit = MathF.Max(MathF.Abs(x - 8) - 5, MathF.Abs(z - 3.1f) - 1.7f);
        var yard = MathF.Max(MathF.Abs(x - 16.1f) - 3.9f, MathF.Max(-2 - z, z - 3.6f));
        // The smaller distance wins, which joins the three rectangles into one piece of land. The
        // two waves then fray the straight edges by 0.26 at most. Along the middle of the spit the
        // overlaps are at least 0.4 deep, so the fraying cannot flood them. At (0, 2) the rock
        // gives -4.1, the others 3 and 12.2, and the result is about -4.
        return MathF.Min(rock, MathF.Min(spit, yard)) + (0.16f * MathF.Sin((x * 1.7f) + (z * 1.1f))) + (0.1f * MathF.Sin((z * 2.9f) - x));
    }

    /// <summary>Foam at the rocks, green over the ledges, then deep.</summary>
    private static Colour SeaColour(float x, float z)
    {
        var depth = DepthAt(x, z);
        var swell = 0.5f + (0.5f * MathF.Sin((z * 1.6f) + (1.3f * MathF.Sin(x * 0.5f))));
        // Pale green turns to blue-green until a depth of 1.25; from 1 on the deep blue comes in,
        // complete at about 4.3. The swell, between 0 and 1, lightens the result by up to a tenth.
        var sea = ((Colour)0x9BE0CF).Mix(0x5FA9BE, Math.Clamp(depth * 0.8f, 0, 1)).Mix(0x4A8FB4, Math.Clamp((depth - 1) * 0.3f, 0, 1)).Lighter(swell * 0.1f);
        // Foam is thickest around a depth of 0.12 and gone 0.22 to either side of it, so from -0.1
        // to 0.34. At 0.22 it is 1.1 - 0.5 = 0.6; the cap of 0.9 lets a little of the sea show
        // through.
        return sea.Mix(Paint.White, Math.Clamp(1.1f - (MathF.Abs(depth - 0.12f) * 5), 0, 0.9f));
    }

    /// <summary>They lie along the shore, but not where people go down to the water.</summary>
    private static Shape Boulders(int count, Vector2 from, Vector2 to) => Scatter(count, 7, from, to,
        (x, z) => DepthAt(x, z) is > -0.26f and < 0.2f && (z < 2.5f || (MathF.Abs(x) > 1.1f && MathF.Abs(x - Boathouse - 1.4f) > 0.55f)), i => Rock(0.16f + (i * 5 % 7 * 0.06f), i, Stone.Darker(0.1f)));

    /// <summary>A thing that comes and goes.</summary>
    private static Template Loose(string name, Func<Shape> shape, Vector3 place = default)
    {
        // Made once and captured by the template's function, so all objects from one template
        // share this prop; only the scene object is new each time.
        var prop = new Prop(name, shape);
        return new Template(name, () =>
        {
            // The place is local, that is, relative to whatever the object is put under; without
            // the argument it is the parent's origin.
            var thing = new SceneObject(name) { LocalPosition = place };
            thing.Add(new PropRenderer { Prop = prop });
            return thing;
        });
    }

    /// <summary>
    /// Covers x from 13.1 to 19.1, much more than the hall itself, to keep the scattered pebbles of
    /// Undergrowth out of the boathouse's floor.
    /// </summary>
    private static bool IsShed(float x, float z) => x > Boathouse - 0.9f && x < Boathouse + 5.1f && MathF.Abs(z) < 0.9f;

    /// <summary>The crest of a wave that never breaks.</summary>
    private static Shape Swell(float length) => Sheet(length, 0.09f, Paint.White, 0.5f).Bend(point => point with { Y = 0.012f, Z = point.Z * (1 - MathF.Pow(MathF.Abs(point.X * 2 / length), 3)) }).Flat().Shining(0.12f);

    /// <summary>A rock with a green top that belongs to the gulls.</summary>
    private static Shape Islet(float size) => Group(
        Each(4, i => Rock(1.5f - (i * 0.24f), i + 2, Stone.Darker(0.06f)).At((i - 1.2f) * 0.85f, 0, i % 2 * 0.4f)), Ball(0.75f, 0.2f, 0.55f, Turf, 10).At(-0.7f, 1, 0), Seaside.Gull().At(-0.7f, 1.18f, 0.2f)).Scale(size);

    /// <summary>Right half of the walk round the tower, beside the lamp.</summary>
    private static Shape GallerySide() =>
    [
        Box(1.66f, 0.1f, 1.56f, Chalk).At(1.57f, GalleryTop - 0.08f, 0), Box(1.7f, 0.04f, 1.62f, Signal).At(1.57f, GalleryTop - 0.1f, 0),
        Each(6, i => Box(0.03f, 0.3f, 0.03f, Chalk).At(0.8f + (i * 0.31f), GalleryTop, 0.73f)),
        Each(4, i => Box(0.03f, 0.3f, 0.03f, Chalk).At(2.35f, GalleryTop, -0.65f + (i * 0.4f))),
        Each(2, i => [
            Box(1.62f, 0.025f, 0.03f, Signal).At(1.56f, GalleryTop + 0.14f + (i * 0.14f), 0.73f),
            Box(0.03f, 0.025f, 1.48f, Signal).At(2.35f, GalleryTop + 0.14f + (i * 0.14f), 0)]),
    ];

    /// <summary>Panes on three sides and a cap with a ball, under which the great lamp turns.</summary>
    private static Shape Lantern() =>
    [
        Corners((x, z) => Box(0.045f, 1.34f, 0.045f, Chalk).At(x * 0.66f, -1.36f, z * 0.6f)),
        Each(4, i => Box(0.3f, 0.86f, 0.012f, Paint.White, 0.002f).AsWindow(0.85f).At((i - 1.5f) * 0.325f, -0.98f, -0.6f)),
        Each(3, i => Box(0.022f, 1.3f, 0.03f, Chalk).At((i - 1) * 0.325f, -1.34f, -0.59f)),
        Each(2, i => Box(1.32f, 0.03f, 0.04f, Signal).At(0, -1 + (i * 0.9f), -0.59f)),
        Cylinder(0.94f, 0.07f, Chalk, sides: 24), Cylinder(0.97f, 0.045f, Signal, sides: 24).At(0, 0.06f, 0),
        Lathe(Signal, (0.92f, 0.1f), (0.84f, 0.28f), (0.6f, 0.5f), (0.26f, 0.66f), (0.12f, 0.72f), (0, 0.73f)),
        Each(8, i => Tube(0.016f, Signal.Lighter(0.25f), new(0.925f, 0.1f, 0), new(0.85f, 0.285f, 0), new(0.61f, 0.505f, 0), new(0.27f, 0.665f, 0)).Turn((i * 45) + 22.5f)),
        Cylinder(0.1f, 0.1f, Chalk).At(0, 0.7f, 0), Ball(0.13f, Paint.Gold, 12).At(0, 0.9f, 0), Rod(new(0, 1, 0), new(0, 1.5f, 0), 0.014f, Paint.Iron),
        Group(
            Board(0.025f, Paint.Gold, (-0.3f, -0.02f), (0.16f, -0.02f), (0.16f, -0.07f), (0.3f, 0), (0.16f, 0.07f), (0.16f, 0.02f), (-0.3f, 0.02f)),
            Seaside.Gull().Scale(0.9f).At(-0.02f, 0.02f, 0)).Moving(Motions.Swing(9, y: 30)).At(0, 1.36f, 0),
    ];

    /// <summary>
    /// The order of the moves matters: the tube is first pulled down by 0.17, so that the tip of 78
    /// degrees turns it around a point within its length, and only then lifted onto the tripod.
    /// Tipped first, it would hang beside its stand.
    /// </summary>
    private static Shape Telescope() =>
    [
        Tripod(0.32f, 0.16f, 0.012f, Paint.Wood),
        Group(
            Cylinder(0.035f, 0.2f, Paint.Brass),
            Cylinder(0.045f, 0.2f, 0x35577F, 0.055f).At(0, 0.18f, 0),
            Cylinder(0.06f, 0.03f, Paint.Brass).At(0, 0.37f, 0)).At(0, -0.17f, 0).Tip(78).At(0, 0.36f, 0),
    ];

    /// <summary>
    /// Some things rest on others by matching numbers: the gull sits at 0.32, the height of the
    /// barrel under it, and the third lobster pot at 0.2, on top of the other two.
    /// </summary>
    private static Shape Yard() =>
    [
        GoldHeap().At(-1.45f, 0.01f, 2.6f),
        Seaside.Anchor(0.62f, 0x4C6076).Lean(-16).Turn(-20).At(1.75f, 0, 1.7f),
        LobsterPot().Turn(14).At(-2.05f, 0, 1.5f), LobsterPot().Turn(-20).At(-1.72f, 0, 1.28f), LobsterPot().Turn(4).At(-1.9f, 0.2f, 1.4f),
        Barrel(0.13f, 0.32f, 0x35577F).At(2.1f, 0, 3.6f), Seaside.Gull().Turn(200).At(2.1f, 0.32f, 3.6f),
        Seaside.Buoy(0.5f).Lean(-14).At(2, 0.02f, 2.6f), Lifebuoy(0.17f).Tip(-12).At(1.35f, 0, 3.75f),
        Countryside.SteppingStones(11, 0.42f, 0.27f, Stone.Lighter(0.12f)).At(0, 0, 2.8f),
    ];

    /// <summary>
    /// The boat and the name board have their rectangles in Obstacles. The last gull stands at 0.7
    /// because the board's top is at 0.28 + 0.42. The jetty starts near the rock's edge at x =
    /// -4.1, and the red boat at -4.7 lies beyond it, in the water.
    /// </summary>
    private static Shape Shore() =>
    [
        Seaside.RowingBoat(1.15f, 0x35577F).Lean(6).Turn(-14).At(2.2f, 0.02f, 5.8f),
        NameBoard().At(-2.1f, 0, 5.4f),
        Seaside.Gull().At(-1.3f, 0, 6.2f), Seaside.Gull().Turn(170).At(1.5f, 0, 5.4f), Seaside.Gull().Turn(30).At(-2.45f, 0.7f, 5.4f),
        Jetty(1.4f, 0.46f).Turn(-90).At(-3.9f, 0, 0.4f), Seaside.RowingBoat(0.9f, Signal).Turn(80).Afloat().At(-4.7f, 0.02f, 1.3f),
        Each(4, i => Bush(0.22f + (i % 2 * 0.08f), i + 3, Thrift).At(i < 2 ? -3.2f - (i * 0.3f) : 3.1f + (i % 2 * 0.4f), 0, 1.6f + (i * 1.1f))),
    ];

    /// <summary>What it is called, for those who have not seen it.</summary>
    private static Shape NameBoard() =>
    [
        Both(side => Box(0.05f, 0.6f, 0.05f, Chalk).At(side * 0.42f, 0, 0)),
        Box(1.06f, 0.42f, 0.05f, Signal, 0.014f).At(0, 0.28f, 0),
        Box(0.98f, 0.34f, 0.07f, Chalk, 0.01f).At(0, 0.32f, 0),
        PipeLetters.Write("GULL", 0.12f, 0x35577F, 0.011f).Scale(1.7f, 1, 1).At(0, 0.505f, 0.04f),
        PipeLetters.Write("LIGHT", 0.12f, Signal, 0.011f).Scale(1.7f, 1, 1).At(0, 0.35f, 0.04f),
    ];

    /// <summary>
    /// Four hoops stand along the base, and five rods run through them on half an ellipse: the
    /// angle goes from 0 to 180 degrees in steps of 45, so the first and last rod lie low at z =
    /// 0.1 and -0.1 and the middle one at the top.
    /// </summary>
    private static Shape LobsterPot() =>
    [
        Box(0.36f, 0.025f, 0.22f, Paint.Wood),
        Each(4, i => Tube(0.011f, Paint.Wood.Lighter(0.15f), new(0, 0, 0.1f), new(0, 0.11f, 0.1f), new(0, 0.18f, 0.05f), new(0, 0.18f, -0.05f), new(0, 0.11f, -0.1f), new(0, 0, -0.1f)).At((i - 1.5f) * 0.11f, 0.01f, 0)),
        Each(5, i => Rod(new(-0.17f, 0.02f, 0), new(0.17f, 0.02f, 0), 0.007f, 0xDDBB80).At(0, 0.155f * MathF.Sin(i * MathF.PI / 4), 0.1f * MathF.Cos(i * MathF.PI / 4))),
    ];

    /// <summary>The hall of the boathouse has walls of boards and a red roof; its origin is the top of the walls.</summary>
    private static Shape Shed() =>
    [
        Corners((x, z) => Box(0.06f, 1.38f, 0.06f, Chalk).At(x * 0.67f, -1.38f, z * 0.59f)),
        Each(9, i => Box(0.146f, 1.36f, 0.04f, i % 2 == 0 ? Chalk.Darker(0.04f) : 0xBFD3DC, 0.008f).At((i - 4) * 0.15f, -1.36f, -0.62f)),
        Box(1.42f, 0.07f, 0.07f, Signal).At(0, -0.04f, 0.6f),
        Both(side => Each(4, i => Box(0.285f, 0.04f, 1.5f, Signal.Tone(Chance(i + side) * 0.09f), 0.01f).Lean(side * -34).At(side * (0.115f + (i * 0.215f)), 0.56f - (i * 0.145f), 0))),
        Both(end => Board(0.05f, Chalk, (-0.72f, 0), (0.72f, 0), (0, 0.49f)).At(0, 0.02f, end * 0.6f)), Lifebuoy(0.13f).At(0, 0.06f, 0.66f),
    ];

    /// <summary>Rails from the slip into the sea, timber, and the smell of tar.</summary>
    private static Shape BoatYard() =>
    [
        Both(side => Rod(new(1.4f + (side * 0.18f), 0.16f, 0.7f), new(1.4f + (side * 0.18f), -0.05f, 4.6f), 0.026f, Paint.Steel)),
        Each(12, i => Box(0.56f, 0.05f, 0.1f, Paint.Wood.Darker(0.1f)).At(1.4f, 0.1f - (i * 0.017f), 0.85f + (i * 0.3f))),
        Countryside.Woodpile(0.9f).Turn(6).At(3.4f, 0, 1.8f),
        Barrel(0.13f, 0.3f, Paint.Ink.Lighter(0.15f)).At(4.3f, 0, 1.5f),
        Each(4, i => Box(1.2f, 0.04f, 0.13f, Paint.Oak.Lighter(i * 0.06f)).Turn((i * 5) - 6).At(3.2f, i * 0.042f, 2.7f)),
        Seaside.Anchor(0.5f, 0x4C6076).Lean(12).At(-1.2f, 0, 1.2f), Seaside.Gull().At(4.3f, 0.3f, 1.5f), Town.Lamppost(1.3f).At(-0.95f, 0, 2.1f),
        Seaside.RowingBoat(1, 0x55AD9E).Turn(70).Afloat(0.3f).At(2.5f, 0.02f, 4.6f),
    ];
}
