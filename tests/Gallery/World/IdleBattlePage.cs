/*
 * Runs the idle battle for six rounds inside a panel and leaves it in the middle of things. The
 * effects pool and the panel are built first and get a frame of 0.1, and only then is the team
 * handed to BattleHookShow.Instance.
 */
using Drossmere.Content;
using Drossmere.Content.Battle;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Presentation.Effects;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.World;

/// <summary>The squad at work while nobody plays, as a panel shows it.</summary>
internal static class IdleBattlePage
{
    public static void Build()
    {
        GameContent.Register(App.Current);
        var effects = new SceneObject("Effects");
        effects.Add(new ParticlePool { fxPool = effects.Add<ObjectPool>() });
        Studio.Camera(default, 4);
        Screen("Idle", 0, new SceneObject("Paper").Fill()).Content().With(Panel().At(Spot.Top, 0, 100, 1020, 560).With(IdleBattle.Picture(960, 500).At(Spot.Top, 0, 30, 960, 500)));
        App.Current.Frame(0.1);
        BattleHookShow.Instance!.ShowTeam(["Marlo", "Catherine", "Ombrak"]);
        // Each round passes one second of frames and hands 3 to the show's own update.
        for (var second = 0; second < 6; second++)
        {
            App.Current.Frame(1);
            BattleHookShow.Instance.BattleShowUpdate(3);
        }
    }
}
