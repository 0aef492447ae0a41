/*
 * Shows a small endless fight inside a panel. Picture creates a drawing target and gives it both
 * to the sprite in the panel and, through the stage's template, to the camera that Build sets up.
 * Build places three inactive members on the left and four enemies on the right, then leaves the
 * action to BattleHookShow. The street comes separately and stays hidden until a background job
 * has finished.
 */
using Drossmere.Content.Battle.Places;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Battle;

/// <summary>A living picture for a panel: the squad pelts whoever shuffles by, in the street where the next fight waits, far beside the house.</summary>
public static class IdleBattle
{
    /// <summary>
    /// Used both for the eye's z and for its focus, so that the figures stay sharp when it is
    /// changed. The eye also stands higher than its aim, which makes the true distance about 12.16.
    /// </summary>
    private const float Distance = 12;

    /// <summary>So far away no other camera sees it.</summary>
    private static readonly Vector3 Place = new(400, 0, 0);

    /// <summary>
    /// Each name must exist as a "Figure/" resource. The position in the list decides the place:
    /// the first stands at x 0.95, the fourth at 0.95 + 3 * 0.5 = 2.45.
    /// </summary>
    private static readonly string[] PassersBy = ["NormalZombie", "StupidZombie", "BagZombie", "StandingZombie"];

    private static readonly Prop Pillow = new("Thrown pillow", () => Cushion(0.2f, 0.1f, 0.26f, Paint.Cream, 0.05f).Shining(0.1f));

    private static readonly Template Throw = new("Throw", () => new SceneObject("Throw").Has(new ParticleSystem
    {
        Props = [Pillow],
        Count = 1,
        Burst = 0,
        Push = new(0, 1.9f, 3.4f),
        Fall = 4,
        Life = new(0.95f),
        Spin = 1.4f,
    }));

    /// <summary>The picture, which lives only while it is seen.</summary>
    public static SceneObject Picture(int width, int height)
    {
        var target = new DrawnPicture(width, height);
        return new SceneObject("Squad at work").Has(new Picture { Sprite = Sprite.FromLive("Squad at work", target) }, new LivesWhileSeen { Stage = new Template("Idle battle", () => Build(target)) });
    }

    private static SceneObject Build(DrawnPicture target)
    {
        var stage = new SceneObject("Idle battle") { LocalPosition = Place };
        PutUpStreet(stage);
        var eye = new SceneObject("Eye", stage) { LocalPosition = new Vector3(0, 2.6f, Distance) };
        // Place is added here although the positions around it are local to the stage; the two
        // agree because the stage itself stands at Place.
        eye.LookAt(Place + new Vector3(0, 0.62f, 0));
        eye.Add(new Camera { Target = target, FieldOfView = 11.5f, FocusDistance = Distance, Near = 6, Far = 40, Order = -1, PostProcessing = false });
        return stage.Has(new BattleHookShow
        {
            members = [.. Enumerable.Range(0, 3).Select(i => new SceneObject($"Member {i}", stage) { LocalPosition = Line(i, -1), LocalRotation = Turning.FromDegrees(0, 62, 0), Active = false })],
            enemys = [.. PassersBy.Select((kind, i) => Enemy(stage, kind, Line(i, 1)))],
            shootEffect = Throw,
            goneEffect = Defence.Clouds.Gone,
            effectContent = new SceneObject("Effects", stage),
        });
    }

    /// <summary>The place of the next fight, which is made beside the game.</summary>
    private static void PutUpStreet(SceneObject stage)
    {
        // Without a view model or a current mission this is null, which matches no place, and the
        // first battleground is taken.
        var id = ViewModelManager.Instance.GetViewModel<ChallengeMissionViewModel>()?.CurModel?.NestData.IconName;
        var street = new SceneObject("Street", stage) { Active = false };
        (Battleground.All.FirstOrDefault(place => place.Id == id) ?? Battleground.All[0]).ShowIn(street);
        // When nobody watches, no job is started and the street stays inactive.
        if (App.Current.Get<RenderWorld>().IsWatched)
        {
            // The street is still inactive, so its renderers are found only with includeInactive.
            // The list is made here, which leaves the job nothing to do with the scene's objects.
            var sceneries = street.GetAllBelow<SceneryRenderer>(includeInactive: true).Select(static shown => shown.Scenery).ToArray();
            // The lamps themselves are thrown away; what counts is that each has been read before
            // the second function lets the street appear.
            App.Current.Background.Start(JobKind.Quick, street, _ => Array.ConvertAll(sceneries, static scenery => scenery.Lamps), _ => street.Active = true);
        }
    }

    /// <summary>Both sides stand in a row that leads away from the viewer.</summary>
    private static Vector3 Line(int place, int side) => new(side * (0.95f + (place * 0.5f)), 0, 0.95f - (place % 2 * 0.8f));

    private static SceneObject Enemy(SceneObject stage, string kind, Vector3 place)
    {
        var enemy = App.Current.Resources.Load<Template>($"Figure/{kind}")!.Make(stage);
        (enemy.LocalPosition, enemy.LocalRotation) = (place, Turning.FromDegrees(0, -62, 0));
        // Must come after the position is set, because Shuffle takes the place it finds in
        // OnCreated as its goal.
        return enemy.Has(new Shuffle());
    }

    /// <summary>Comes along from beyond the edge, slower and slower.</summary>
    private sealed class Shuffle : Component
    {
        private const float Way = 1.8f;

        private Vector3 goal;
        private float left;

        protected override void OnCreated() => goal = Object.LocalPosition;

        protected override void OnEnabled()
        {
            // Each time he is enabled he starts again 1.8 to the right of his goal.
            left = Way;
            Get<Animator>()?.Set("Speed", 1);
        }

        protected override void OnUpdate()
        {
            // Loses half of what is left per second, in proportion to the frame: with 1.8 left, a
            // frame of 0.1 seconds takes 0.09. After one second about 1.1 remains, so he creeps
            // closer without a sudden stop.
            left -= left * 0.5f * Clock.FrameTime;
            Object.LocalPosition = goal + new Vector3(left, 0, 0);
        }
    }
}
