using Drossmere.Content.Battle;
using Drossmere.Content.Characters;
using Drossmere.Content.Icons;
using Drossmere.Content.Levels;
using Drossmere.Content.Panels;
using Drossmere.Content.Rooms;
using Drossmere.Content.Scenes;
using Drossmere.Content.Sounds;
using Drossmere.Content.Texts;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Content;

/// <summary>Everything that the world is made of. An app that has it can play the game from <see cref="FirstScene"/> on.</summary>
public static class GameContent
{
    public const string FirstScene = SplashScene.Name;

    /// <param name="lessons">What a new player is taught, if it is not all there is.</param>
    public static void Register(App app, IReadOnlyList<TutorialStageTable>? lessons = null)
    {
        app.Provide(Settings.Get<LoggerSettings>("Log"));
        app.Provide(new WorldKit { AddTo = static other => Register(other) });
        IconCatalogue.AddTo(app.Resources);
        SoundCatalogue.Register(app.Resources);
        Cast.AddTo(app.Resources);
        ResidentKit.AddTo(app.Resources);
        RoomModels.AddTo(app.Resources);
        LevelCatalogue.AddTo(app);
        BattleContent.AddTo(app);
        PanelCatalogue.AddTo(app.Resources);
        app.Resources.Add(TextStyle.DefaultPath, GameTexts.Style);
        app.Scenes.Add(SplashScene.Recipe);
        app.Scenes.Add(StartScene.Recipe(lessons ?? Lessons.Lessons.All));
        app.Scenes.Add(GameScene.Recipe);
    }
}
