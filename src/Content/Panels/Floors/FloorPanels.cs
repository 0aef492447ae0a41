using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Floors;

/// <summary>The house as a list: a tab for each storey, a card for each room with its next step.</summary>
internal static class FloorPanels
{
    public static SceneObject Menu() => Screen(ScreenStates.FloorMenu, 0, Dim())
        .Model(nameof(FloorViewModel)).Leavable(nameof(FloorViewModel.CloseCommand))
        .WithContent(
            Counters.Build(),
            Group("Box").Upright().Has(new Opening()).With(
                List(8, isVertical: false).AcrossTop(188, 126, 44, 136).Items(nameof(FloorViewModel.StageItemModels), Storey),
                Panel().Fill(24, 40, 24, 300).With(
                    List().Fill(26, 226, 26, 50).Items(nameof(FloorViewModel.CurItemModels), Room).Has(new TallerWithoutNext()),
                    Group("Offer").AcrossBottom(34, 180, 26, 26).ShowWhen(nameof(FloorViewModel.HasEmptyRoom)).With(NextRoom()),
                    CloseButton().Command(nameof(FloorViewModel.CloseCommand)))));

    /// <summary>Tells what a room is, after a tap on its picture.</summary>
    public static SceneObject Detail() => MessageBoxes.Prize(
        ScreenStates.FloorDetailMessageBox,
        RoomOrBare(Thing(), RewardParts.OnPedestal(Icon("building").Bind(nameof(BaseFloorItemModel.BaseIconName)))),
        RoomOrBare(Shown(Sign().Bind(nameof(FloorItemModel.Name)).Fill()), Sign().Bind(nameof(BaseFloorItemModel.BaseName)).Fill()),
        670,
        RoomOrBare(
            Shown(Facts(nameof(FloorItemModel.Description), nameof(FloorItemModel.AttributeDesc), "{0}")),
            Facts(nameof(BaseFloorItemModel.BaseDescription), nameof(BaseFloorItemModel.Purpose), "<icon=becomes> {0}")),
        CloseButton().Command(nameof(MessageBoxViewModel.NoCommand))).Leavable();

    public static SceneObject NewWeapon() => GoodNews(ScreenStates.NewWeaponMessageBox, "Floor.Armed", Thing(), 1000, About(nameof(FloorItemModel.EffectDesc), 180));

    /// <summary>A room has left something to wear.</summary>
    public static SceneObject Reward() => GoodNews(
        ScreenStates.FloorRewardMessageBox,
        "Floor.Found",
        RewardParts.OnPedestal(Icon("gift").Bind(nameof(MessageBoxViewModel.IconName))),
        760,
        Words(Lettering.Name.Sized(56)).Bind(nameof(MessageBoxViewModel.TitleText)).At(Spot.Top, 0, 384, 860, 76),
        Tag(role: Role.Gold, size: 38).Bind(nameof(MessageBoxViewModel.Level)).At(Spot.Top, -50, 474, 80, 60),
        Words(Lettering.Value.Sized(44)).Bind(nameof(MessageBoxViewModel.MessageText)).At(Spot.Top, 50, 474, 100, 60));

    /// <summary>A room that had to wait for another one can be built now.</summary>
    public static SceneObject NewFloor() => GoodNews(
        ScreenStates.NewFloorMessageBox,
        "Floor.Open",
        RewardParts.OnPedestal(Icon("building").Bind(nameof(MessageBoxViewModel.IconName))),
        840,
        Words(Lettering.Name.Sized(56)).Bind(nameof(MessageBoxViewModel.TitleText)).At(Spot.Top, 0, 384, 860, 76),
        Words(Lettering.Body.Sized(38)).Bind(nameof(MessageBoxViewModel.MessageText)).At(Spot.Top, 0, 466, 800, 130));

    /// <summary>A box that one can only be glad about: the key's text on the sign, and what one answers to it.</summary>
    public static SceneObject GoodNews(string name, string key, SceneObject thing, float height, params ReadOnlySpan<SceneObject?> parts)
    {
        var answer = Button(Role.Free).Named("Yes").Localize($"{key}.Yes").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 56, 440, 130);
        return MessageBoxes.Prize(name, thing, Sign().Localize(key), height, [.. parts, answer]).Leavable(nameof(MessageBoxViewModel.YesCommand));
    }

    /// <summary>The room on a pedestal.</summary>
    public static SceneObject Thing() => Shown(RewardParts.OnPedestal(Icon("building").Has(new RoomPicture { Path = nameof(FloorItemModel.Picture) }), 410));

    /// <summary>What the room is, and what it brings.</summary>
    public static SceneObject About(string effect, float room = 90) => Shown(
        Words(Lettering.Name.Sized(56)).Bind(nameof(FloorItemModel.Name)).At(Spot.Top, 0, 384, 860, 76),
        Words(Lettering.Body.Sized(38)).Bind(nameof(FloorItemModel.Description)).At(Spot.Top, 0, 466, 800, 130),
        Words(Lettering.Value.Sized(48).In(Tone.Gain)).Bind(effect).At(Spot.Top, 0, 604, 800, room));

    private static SceneObject Shown(params ReadOnlySpan<SceneObject?> parts) => Group("Floor").Model(nameof(FloorViewModel)).With(Group("Room").InnerModel(nameof(FloorViewModel.ShowDetailModel)).With(parts));

    /// <summary>Shows a part for a room, and another, bound to the empty room, where nothing has been made of it yet.</summary>
    private static SceneObject RoomOrBare(SceneObject room, SceneObject bare) => Group("Either").Model(nameof(FloorViewModel)).With(
        room.HideWhen(nameof(FloorViewModel.ShowBaseModel)),
        Group("Bare").ShowWhen(nameof(FloorViewModel.ShowBaseModel)).With(Group("Room").InnerModel(nameof(FloorViewModel.ShowInfoBaseModel)).With(bare)));

    private static SceneObject Facts(string description, string effect, string format) => Group("Facts").With(
        Words(Lettering.Body.Sized(38)).Bind(description).At(Spot.Top, 0, 384, 800, 130),
        Words(Lettering.Value.Sized(48).In(Tone.Gain)).Bind(effect, format).At(Spot.Top, 0, 526, 800, 90));

    private static SceneObject Storey() => new SceneObject("Storey").Sized(214, 98).Has(new Button()).Command(nameof(StageItemModel.SelectStageCommand)).With(
        new SceneObject("Wood").Fill(0, 0, 0, 10).Has(new TabFace()).HideWhen(nameof(StageItemModel.Selected)),
        new SceneObject("Gold").Fill().Has(new TabFace { IsChosen = true }).ShowWhen(nameof(StageItemModel.Selected)),
        Words(Lettering.Name.Sized(28)).Bind(nameof(StageItemModel.StageName)).Fill(20, 0, 20, 8),
        Badge("0", height: 42).Bind(nameof(StageItemModel.RedPointValue)).At(Spot.TopRight, -6, -8, 42, 42).ShowWhen(nameof(StageItemModel.ShowRedPoint)));

    private static SceneObject Room() => Card().With(
        RoomTile.Make(160).At(Spot.TopLeft, 22, 20, 160, 160).Has(new Button()).Command(nameof(FloorItemModel.ShowDetailCommand)),
        Words(Lettering.Name, Align.Left).Bind(nameof(FloorItemModel.Name)).At(Spot.TopLeft, 214, 20, 290, 54),
        Words(Lettering.Small.Sized(28), Align.Right).Bind(nameof(FloorItemModel.PauseDesc)).At(Spot.TopLeft, 508, 24, 142, 46),
        Icon("gift", 62).Bind(nameof(FloorItemModel.GiftIcon)).At(Spot.TopLeft, 136, 8, 62, 62).Untouchable().ShowWhen(nameof(FloorItemModel.HasGift)),
        Effects().At(Spot.TopLeft, 214, 80, 440, 48),
        Bar(Role.Free, 0).Share(nameof(FloorItemModel.LevelShare)).Bind(nameof(FloorItemModel.LevelDesc)).At(Spot.TopLeft, 214, 148, 290, 42),
        Icon("star", 62).At(Spot.TopLeft, 474, 136, 62, 62),
        Words(Lettering.Small.Sized(28), Align.Right).Bind(nameof(FloorItemModel.CompletionDesc), "<icon=helicopter> {0}").At(Spot.TopLeft, 540, 146, 110, 46).HideWhen(nameof(FloorItemModel.MaxLevel)),
        Price("Upgrade").At(Spot.Right, 22, 4, 266, 126).ShowWhen(nameof(FloorItemModel.ShowPrice))
            .Teaches(GuideStepType.BuildDynamo, nameof(FloorItemModel.ItemID), MoonbeamCinema.CineDynamo.Id, LevelLessons.IsAnybodyAwake),
        AtWork().At(Spot.Right, 22, 4, 266, 126).ShowWhen(nameof(FloorItemModel.IsUpgrading)),
        Button(Role.Chosen).Named("Finish").Localize("Floor.TapIt").Command(nameof(FloorItemModel.UpgradeCompletedCommand)).FliesWhenDone().At(Spot.Right, 22, 4, 266, 126).ShowWhen(nameof(FloorItemModel.ShowCompletedHint)),
        Icon("tick", 90).At(Spot.Right, 100, 4, 90, 90).ShowWhen(nameof(FloorItemModel.MaxLevel)),
        Needs(nameof(FloorItemModel.Obstacle), nameof(FloorItemModel.UpgradeOptionCommand)).ShowWhen(nameof(FloorItemModel.IsLocked)));

    /// <summary>The empty room that can be built next, below the list of all rooms.</summary>
    private static SceneObject NextRoom() => Group("Next").InnerModel(nameof(FloorViewModel.BaseFloorModel)).With(
        Card().Fill().With(
            Tile("building", 0xBFE9E4, 0x63C3BB, 140).Bind(nameof(BaseFloorItemModel.BaseIconName)).At(Spot.TopLeft, 22, 16, 140, 140).Has(new Button()).Command(nameof(BaseFloorItemModel.ShowDetailCommand)),
            Words(Lettering.Name, Align.Left).Bind(nameof(BaseFloorItemModel.BaseName)).At(Spot.TopLeft, 194, 12, 360, 54),
            Words(Lettering.Value.In(Tone.SecondInk), Align.Right).Bind(nameof(BaseFloorItemModel.BaseFloorNumDesc)).At(Spot.TopLeft, 560, 12, 80, 54),
            Words(Lettering.Value.In(Tone.Gain), Align.Left).Bind(nameof(BaseFloorItemModel.Purpose), "<icon=becomes> {0}").At(Spot.TopLeft, 194, 66, 446, 46),
            Words(Lettering.Value.In(Tone.Gain), Align.Left).Bind(nameof(BaseFloorItemModel.Promise)).At(Spot.TopLeft, 194, 114, 446, 46),
            Price("Build").At(Spot.Right, 22, 4, 266, 126).ShowWhen(nameof(BaseFloorItemModel.ShowPrice)),
            Icon("tick", 90).At(Spot.Right, 100, 4, 90, 90).ShowWhen(nameof(BaseFloorItemModel.MaxLevel)),
            Needs(nameof(BaseFloorItemModel.Obstacle), nameof(BaseFloorItemModel.UpgradeOptionCommand)).ShowWhen(nameof(BaseFloorItemModel.IsLocked))));

    /// <summary>What a room still waits for. On a trip with its two houses, a tap tells where that is.</summary>
    private static SceneObject Needs(string path, string command) => Group("Needs").At(Spot.Right, 22, 4, 270, 150).Has(new Picture { Colour = Colour.Clear }, new Button()).Command(command).With(
        Words(Lettering.Note.Sized(28)).Bind(path));

    /// <summary>Lets stars fly to the building's progress when the player finishes the room here.</summary>
    public static SceneObject FliesWhenDone(this SceneObject part) => part.Flies(nameof(FloorItemModel.FlyCompletionTrigger), type: TargetType.Completion, onlySeen: true);

    /// <summary>What the room yields now, and what it will yield.</summary>
    public static SceneObject Effects() => Row(10, Align.Left).With(
        Effect(nameof(FloorItemModel.CurrentEffect), "{0}", Tone.SecondInk),
        Effect(nameof(FloorItemModel.NextEffect), "<icon=becomes> {0}", Tone.Gain).ShowWhen(nameof(FloorItemModel.HasNextEffect)));

    /// <summary>Who builds and how far he is; before he has come, that somebody will.</summary>
    private static SceneObject AtWork() => Group("Work").With(
        Words(Lettering.Note).Localize("Floor.Coming").HideWhen(nameof(FloorItemModel.ShowProgress)),
        Group("There").ShowWhen(nameof(FloorItemModel.ShowProgress)).With(
            Group("Who").InnerModel(nameof(FloorItemModel.CharacterModel)).With(
                Icon("person", 100).Bind(nameof(CharacterItemModel.IconName)).At(Spot.Left, 0, 0, 100, 100),
                Words(Lettering.Note, Align.Left).Bind(nameof(CharacterItemModel.Name)).At(Spot.TopLeft, 108, 14, 158, 44),
                Bar(Role.Gold, 0, height: 34).Share(nameof(CharacterItemModel.TaskProgress)).At(Spot.TopLeft, 108, 66, 158, 34))));

    /// <summary>As wide as its words, so that the next one follows it; two of them fit beside a price.</summary>
    private static SceneObject Effect(string path, string format, Colour colour) =>
        new SceneObject("Effect").Sized(0, 48).Has(new HugWords { Widest = 195 }).With(Words(Lettering.Value.In(colour)).Bind(path, format));

    /// <summary>The button with which a room is paid for. It says what is missing when the gold does not reach.</summary>
    public static SceneObject Price(string name) => Button(Role.Gold, "", "").Named(name)
        .Bind(nameof(FloorItemModel.UpgradeCostDesc)).BindSecond(nameof(FloorItemModel.UpgradeDesc)).Command(nameof(FloorItemModel.UpgradeCommand))
        .RestsWhen(nameof(FloorItemModel.IsResting));

    /// <summary>The list takes the place of the next empty room when there is none.</summary>
    private sealed class TallerWithoutNext : Binder
    {
        public bool HasNext
        {
            set => Object.Fill(26, value ? 226 : 40, 26, 50);
        }

        protected override void CreateBindings() => Bind(nameof(FloorViewModel.HasEmptyRoom), nameof(HasNext));
    }
}
