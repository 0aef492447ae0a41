using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Levels;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Content.Battle.Places;

/// <summary>
/// A place where ten stages are fought, as "Battle/City/" and its name: flat ground in the middle, where the squad comes from the
/// front and the others from behind. A place of its own tells what the ground is like and what stands around.
/// </summary>
public abstract class Battleground(string id)
{
    /// <summary>Half the depth that fighters need.</summary>
    public const float Deep = 3.6f;

    private const float Distance = 13.6f;

    /// <summary>From so high he looks down, in degrees, that nobody hides another.</summary>
    private const float Pitch = 28;

    /// <summary>How far the viewer stands beside the street, in degrees, and how far the middle of his picture moves aside with each step into it.</summary>
    private const float Yaw = -8;
    private const float Slope = 0.14f;

    /// <summary>Ground that carries shade reaches so far, to the sides and to the front and back.</summary>
    private static readonly (Vector2 Low, Vector2 High) Near = (new(-8, -10), new(8, 8));

    private static readonly Quaternion ToTheBack = Turning.FromDegrees(0, 180, 0);

    private static readonly TranInfo[] Squad = [Place(0, 1.9f, ToTheBack), Place(-0.85f, 2.5f, ToTheBack), Place(0.85f, 2.5f, ToTheBack)];

    /// <summary>Two staggered lines; the last place is the boss's.</summary>
    private static readonly TranInfo[] Others =
    [
        Place(-0.6f, -1.9f, Quaternion.Identity), Place(0.6f, -1.9f, Quaternion.Identity),
        Place(-1.5f, -2.6f, Quaternion.Identity), Place(1.5f, -2.6f, Quaternion.Identity),
        Place(0, -2.9f, Quaternion.Identity), Place(0, -3.2f, Quaternion.Identity),
    ];

    public static IReadOnlyList<Battleground> All { get; } =
    [
        new CloverLane(), new MarketStreet(), new TramDepot(), new Fairground(), new FishDocks(),
        new DuneCamp(), new PinePass(), new IceTunnel(), new CableStation(), new NevernapWorks(),
    ];

    public string Id => id;

    /// <summary>How far the ground reaches back; the sky begins above it.</summary>
    protected virtual float Horizon => -34;

    /// <summary>The light of an hour, as it is here.</summary>
    public Daylight LightAt(float hour) => Light(Daylight.At(hour));

    /// <summary>Puts up what stands there, without its light and its places.</summary>
    internal void ShowIn(SceneObject place)
    {
        Show(place, "Street", () => [Land(Near.Low, Near.High, 0.16f), Things()], isFar: false);
        Show(place, "Backdrop", () => [FarLand(), Backdrop()], isFar: true);
    }

    protected abstract Colour Ground(float x, float z);

    /// <summary>How high the ground lies; flat where people fight.</summary>
    protected virtual float Height(float x, float z) => 0;

    /// <summary>What stands near the fight.</summary>
    protected abstract Shape Things();

    /// <summary>What lies behind it all: low, pale, without a shade of its own.</summary>
    protected virtual Shape Backdrop() => Backdrops.Clouds();

    /// <summary>What an hour's light is like here.</summary>
    protected virtual Daylight Light(Daylight hour) => hour;

    /// <summary>What is there only after dark.</summary>
    protected virtual SceneObject? NightLife(SceneObject place) => null;

    internal static void AddAll(Resources resources)
    {
        foreach (var place in All)
        {
            resources.Add($"Battle/City/{place.Id}", place.Build);
        }
    }

    /// <summary>Stands a thing so far beside the middle of the picture.</summary>
    protected static Shape Seen(float aside, float z, Shape thing) => thing.At(aside - (Slope * z), 0, z);

    protected Shape On(float x, float z, Shape thing) => thing.At(x, Height(x, z) - 0.04f, z);

    private static TranInfo Place(float x, float z, Quaternion turned) => new(new Vector3(x, 0, z), turned);

    private SceneObject Build()
    {
        var place = new SceneObject(id);
        ShowIn(place);
        new SceneObject("Sun", place).Add(new HourLight { LightAt = LightAt, AtNight = NightLife(place) });
        return place.Has(new ScenePosConfig
        {
            content = place,
            enemyPositions = Others,
            bossIndex = Others.Length - 1,
            memberPositions = Squad,
            captainIndex = 0,
            focusTarget = new FocusTarget { targetAngle = new Vector2(Pitch, Yaw), forceDis = true, targetDistance = Distance },
            focusCenter = new SceneObject("Middle", place) { LocalPosition = new Vector3(0, 1.3f, 0) },
        });
    }

    private void Show(SceneObject place, string name, Func<Shape> shape, bool isFar)
    {
        var shown = new SceneObject(name, place);
        var scenery = new Scenery($"{id} {name}", shape) { IsFar = isFar };
        shown.Add(new SceneryRenderer { Scenery = scenery });
        shown.Add(new MovingPartsRenderer { Scenery = scenery });
    }

    private Shape Land(Vector2 low, Vector2 high, float step)
    {
        var (size, middle) = (high - low, (low + high) / 2);
        return Sheet(size.X, size.Y, (x, z) => Ground(low.X + (x * size.X), high.Y - (z * size.Y)), step).At(middle.X, 0, middle.Y)
            .Bend(point => point with { Y = point.Y + Height(point.X, point.Z) }).Flat();
    }

    /// <summary>Coarse squares all around, which must not come through the fine ones.</summary>
    private Shape FarLand() => Land(new Vector2(-36, Horizon), new Vector2(36, 14), 1).At(0, -0.04f, 0)
        .Bend(point => point.X > Near.Low.X + 1 && point.X < Near.High.X - 1 && point.Z > Near.Low.Y + 1 && point.Z < Near.High.Y - 1 ? point with { Y = -1 } : point).Flat();
}
