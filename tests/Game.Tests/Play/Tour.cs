/*
 * Opens panels directly, without the taps a player would need, and fills them with sample
 * contents. Open chooses among three ways: an entry in Ways, a screen that the manager knows, or
 * else a message box; Live then plays the frames in which the panel appears, and GoHome clears
 * everything for the next. Through puts these together for the whole catalogue, while others may
 * call them singly. A running game must be there first, and its bag must hold Marlo and Waffle,
 * whose cards are opened by name.
 */
using Drossmere.Content.Panels;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Screens.Shop;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Play;

/// <summary>Opens all screens and boxes one after another, with something to read in each.</summary>
internal static class Tour
{
    /// <summary>What is not opened by its name alone.</summary>
    private static readonly Dictionary<string, Action> Ways = new()
    {
        [ScreenStates.AdsMessageBox] = static () => MainMenuViewModel.OpenAdsMsgBox(AdCategory.GoldenZombie),
        [ScreenStates.FloorDetailMessageBox] = static () => Rooms.ShowFloorDetail(Room, showBaseFloor: false),
        [ScreenStates.CharacterDetailMessageBox] = static () => BagManager.Instance.CharacterItemModels["Marlo"].ShowDetailCommand!.Execute(),
        [ScreenStates.RobotMessageBox] = static () => BagManager.Instance.CharacterItemModels["Waffle"].ShowDetailCommand!.Execute(),
        [ScreenStates.EquipmentMessageBox] = static () => Gear.OpenEquipmentMsgBox(EquipmentType.None, null, resetModel: true),
        [ScreenStates.EquipmentDetailMessageBox] = static () => Gear.OpenDetailMessageBox(Gear.EquipmentDicionary.Values.First(static piece => piece.OutfitModel != null), BagManager.Instance.CharacterItemModels["Marlo"]),
        [ScreenStates.TreasureBoxMessageBox] = static () => ViewModelManager.Model<TreasureBoxViewModel>().OpenMessageBox(GameDataSet.Instance.GetTreasureBoxData("TreasureBox_2")!, Rewards),
        [ScreenStates.RewardMessageBox] = static () => RewardBox.Show(Rewards),
        [ScreenStates.UnlockDetailMessageBox] = static () => new RewardItemModel(Rewards[0]).ShowDetailCommand.Execute(),
        [CommercialScreen.BoxName] = static () => CommercialScreen.Instance.Show("", AdsType.RewardedVideo, static _ => { }),
        [StartMessage.BoxName] = static () => OpenBox(StartMessage.BoxName, "Start.NewerSave.Desc"),
        [ScreenStates.DialogueMessageBox] = static () => ViewModelManager.Model<DialogueViewModel>().OpenCharacterDialogue("Open_6"),
        [ScreenStates.NewsMenu] = static () => ViewModelManager.Model<DialogueViewModel>().OpenNewsMenu("News_1"),
        [ScreenStates.MapMenu] = static () => ViewModelManager.Model<MapViewModel>().EnterMapMenu(),
    };

    private static FloorViewModel Rooms => ViewModelManager.Model<FloorViewModel>();

    /// <summary>
    /// The list may also hold models of another type, so the first real room is picked out; with
    /// none in the current list, First throws.
    /// </summary>
    private static FloorItemModel Room => Rooms.CurItemModels.OfType<FloorItemModel>().First();

    private static EquipmentViewModel Gear => ViewModelManager.Model<EquipmentViewModel>();

    /// <summary>
    /// A new array at each use, so one box cannot change what the next is given. The unlock box
    /// takes only the first entry, the diamonds.
    /// </summary>
    private static Reward[] Rewards =>
    [
        new(ItemType.Currency, "Diamond", 20),
        new(ItemType.Equipment, "PotHat", 1),
    ];

    /// <summary>Each panel while it is open; the last is a lesson.</summary>
    public static IEnumerable<SceneObject> Through(WholeGame game)
    {
        // Waffle has to be in the bag before the robot's box is opened, which looks him up by
        // name.
        game.Meet("Waffle");
        foreach (var name in PanelCatalogue.Names)
        {
            Open(name);
            Live(game.App, 1);
            // The caller works with the panel while the method is paused here. Only when the next
            // one is asked for does GoHome close it, so a panel must not be kept for later.
            yield return ScreenManagerEx.Instance.GetPanel(name)!;
            GoHome(game.App);
        }

        // The lesson is a layer of the scene and not in the catalogue, so it gets its text and is
        // made visible by hand. It comes last because nothing here hides it again.
        var lesson = game.App.Scenes.Single<TutorialLayer>()!;
        lesson.contentText.Object.Localize("Tutorial.IntroBagZombie");
        lesson.contentPanel.Active = true;
        Live(game.App, 1);
        yield return lesson.Object;
    }

    /// <summary>Without the watchman, to whom so many boxes would look odd.</summary>
    public static void Live(App app, double seconds)
    {
        // Plays the time as frames of a thirtieth of a second, so that half a second is about 15
        // frames; zero plays none.
        for (var left = seconds; left > 0; left -= 1 / 30.0)
        {
            app.Frame(1 / 30.0);
        }
    }

    public static void Open(string name)
    {
        // Asked first, so that an entry in Ways wins even over a screen that the manager could
        // open by name.
        if (Ways.TryGetValue(name, out var open))
        {
            open();
            return;
        }

        if (ScreenManagerEx.Instance.Knows(name))
        {
            ScreenManagerEx.Instance.PushState(name);
            return;
        }

        // Whatever the manager does not know is taken to be a message box, so a misspelt name ends
        // up here too.
        OpenBox(name, name.Contains("Reward", StringComparison.Ordinal) ? "" : "Zombie.BagZombie.Desc");
    }

    public static void GoHome(App app)
    {
        // Each step clears what the others may leave: first a dialogue still being spoken, then
        // the boxes, which are answered with Cancel so that nothing is accepted, and last the
        // screen beneath them. The half second lets them close before the next panel opens.
        ViewModelManager.Model<DialogueViewModel>().SkipCommand.Execute();
        MessageBoxManager.Instance.ClearMessageBox(true, MessageBoxResult.Cancel);
        ScreenManagerEx.Instance.PushState(ScreenStates.MainMenu);
        Live(app, 0.5);
    }

    private static void OpenBox(string name, string message)
    {
        var texts = Localization.Instance;
        // Every box gets the same full set of contents, whether it shows all of them or not, so
        // that no field is left blank for want of a value. A message without a translation is
        // replaced by a short mark.
        MessageBoxManager.Instance.Open(name, new MessageBoxArgs
        {
            titleText = texts.Get("Zombie.BagZombie"),
            messageText = texts.Get(message) ?? "X1",
            yesText = texts.Get(TranslationID.ConfirmButton),
            noText = texts.Get("Start.Quit"),
            level = "12",
            count = "12",
            iconName = "Marlo",
        });
    }
}
