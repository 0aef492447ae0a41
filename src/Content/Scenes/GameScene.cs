using Drossmere.Content.Levels;
using Drossmere.Content.Panels;
using Drossmere.Content.Panels.Commercials;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Sounds;
using Drossmere.Content.Texts;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Audio;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Comment;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Game.Presentation.Rendering;
using Drossmere.Game.Presentation.Vibration;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Content.Scenes;

/// <summary>What is there through all levels: screens, models, sounds, the camera.</summary>
internal static class GameScene
{
    public const string Name = "Game";

    /// <summary>What takes its turn at the edge of the main screen.</summary>
    private static readonly OfferConfig[] Offers =
    [
        new(AdCategory.DoubleIncome, MissionID: Milestone.Toys, WaitDuration: 60, CoolDown: 1200),
        new(AdCategory.GoldenZombie, MissionID: Milestone.FirstGun, WaitDuration: 40, CoolDown: 600),
        new(AdCategory.CutTimeCost, MissionID: Milestone.BattleWon, WaitDuration: 60, CoolDown: 300),
    ];

    public static SceneRecipe Recipe => new(Name, Build);

    private static void Build()
    {
        var screens = new SceneObject("Screens");
        screens.Add(new ScreenManagerEx { screenStates = PanelCatalogue.Screens, StillToCome = PanelCatalogue.StillToCome.ToHashSet() });
        screens.Add<MessageBoxManager>();
        screens.Add<ToastController>();
        new SceneObject("Models").Has(new UpdateMono(), new ViewModelManager { Recipes = PanelCatalogue.Models });
        Toasts.Build();
        Pops.Build();
        Flights.Build();
        new SceneObject("Offers").Has(new AdvertisementViewModel(), new AdvertiseQueueController { configDatas = Offers }, new CommercialScreen { Sponsors = [.. Sketches.All.Keys], Finale = Sketches.Finale });
        new SceneObject("Settings").Has(new LanguageController { Languages = GameTexts.Offered }, new GraphicSetting(), new GameSettingViewModel(), new UserCommentController());
        new SceneObject("Camera").Has(new SceneCameraController(), new CameraDistanceController { levelCameraConfigs = [.. LevelCatalogue.All.SelectMany(static level => level.CameraDistances)] }, new SceneFocus(), new QuietRooms());
        new SceneObject("Levels").Add<SceneSwitchController>();
        new SceneObject("Web pictures").Add(new LoadImageManager { holderSprite = App.Current.Resources.Load<Sprite>("Icons/poster") });
        new SceneObject("Vibration").Add<VibrationManager>();
        var effects = new SceneObject("Effects");
        effects.Add(new ParticlePool { fxPool = effects.Add<ObjectPool>() });
        Audio();
    }

    private static void Audio()
    {
        var audio = new SceneObject("Audio");
        foreach (var name in SoundCatalogue.Effects.Concat(SoundCatalogue.Music))
        {
            var clip = App.Current.Resources.Load<SoundClip>($"Sounds/{name}")!;
            new SceneObject(name, audio).Add(new AudioSource { Clip = clip, IsLooped = clip.IsLoop });
        }

        audio.Add(new GameAudioManager { loopBgmArray = [audio.Find(nameof(AudioName.BGM))!.Get<AudioSource>()!] });
    }
}
