using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.People;

/// <summary>Everybody at a glance, people and pets; and the boxes that introduce somebody.</summary>
internal static class PeoplePanels
{
    private static readonly Vector2 CardSize = new(306, 590);

    public static SceneObject Menu() => Screen(ScreenStates.CharacterMenu, 0, Dim())
        .Model(nameof(CharacterViewModel)).Leavable(nameof(CharacterViewModel.CloseCommand))
        .WithContent(
            Counters.ForPeople(),
            Group("Box").Upright().Has(new Opening()).With(
                Row(10, Align.Left).AcrossTop(204, 110, 60, 60).With(
                    Tab(nameof(TranslationID.CharacterMenu_character), CharacterCategory.Human, nameof(CharacterViewModel.CharacterNewFlag)).Command(nameof(CharacterViewModel.SelectCharacter)),
                    Tab(nameof(TranslationID.CharacterMenu_robot), CharacterCategory.Robot, nameof(CharacterViewModel.RobotsNewFlag)).Command(nameof(CharacterViewModel.SelectRobots))),
                Panel().Fill(24, 286, 24, 300).With(
                    Group("Everybody").Fill(26, 50, 26, 70).Has(new GridLayout { CellSize = CardSize, Columns = 3, Spacing = new(14, 18), VerticalAlign = VerticalAlign.Top })
                        .Items(nameof(CharacterViewModel.CurrentModels), Somebody),
                    CloseButton().Command(nameof(CharacterViewModel.CloseCommand))),
                Bag()));

    /// <summary>Where all that nobody wears is kept; fighters alone have a use for it.</summary>
    private static SceneObject Bag() => Group("Fighters").Model(nameof(MainMenuViewModel)).AcrossBottom(118, 130).With(
        Button(Role.Neutral).Named("Bag").Localize("Gear.List.None").Command(nameof(MainMenuViewModel.BagCommand)).At(Spot.Middle, 0, 0, 440, 126).ShowWhen(nameof(MainMenuViewModel.ShowBattleBtn)).With(
            Icon("bag", 84).At(Spot.Left, -22, 6, 96, 96).Untouchable(),
            Attention(RedPointType.NewEquipment)));

    /// <summary>What a pet is and does.</summary>
    public static SceneObject Pet() => MessageBoxes.Prize(
        ScreenStates.RobotMessageBox,
        OnPedestal().InnerModel(nameof(CharacterViewModel.CurModel)),
        Sign(isAboutPeople: true).InnerModel(nameof(CharacterViewModel.CurModel)).Bind(nameof(CharacterItemModel.Name)),
        720,
        About().InnerModel(nameof(CharacterViewModel.CurModel)).Fill(60, 50, 60, 384),
        IconButton("back", 112).Command(nameof(CharacterViewModel.PrevCommand)).At(Spot.TopLeft, 24, 100, 112, 112).ShowWhen(nameof(CharacterViewModel.HasOthers)),
        IconButton("next", 112).Command(nameof(CharacterViewModel.NextCommand)).At(Spot.TopRight, 24, 100, 112, 112).ShowWhen(nameof(CharacterViewModel.HasOthers)),
        CloseButton().Command(nameof(CharacterViewModel.ExitCommand)))
        .Model(nameof(CharacterViewModel)).Leavable(nameof(CharacterViewModel.ExitCommand));

    /// <summary>Somebody has moved in.</summary>
    public static SceneObject Newcomer() => MessageBoxes.Prize(
        ScreenStates.NewMemberMessageBox,
        OnPedestal().InnerModel(nameof(CharacterViewModel.CurrentModel)),
        Sign().Localize(nameof(TranslationID.NewMember_Title)),
        920,
        Group("Name").InnerModel(nameof(CharacterViewModel.CurrentModel)).AcrossTop(384, 80, 60, 60).With(
            Words(Lettering.Heading.Sized(64)).Bind(nameof(CharacterItemModel.Name))),
        About().InnerModel(nameof(CharacterViewModel.CurrentModel)).Fill(60, 210, 60, 470),
        Words(Lettering.Value.Sized(38).In(Tone.Gain)).Localize("NewMember_Helps").AcrossTop(590, 100, 60, 60),
        Button(Role.Free).Named("Yes").Localize("NewMember_Welcome").Command(nameof(CharacterViewModel.ExitCommand)).At(Spot.Bottom, 0, 56, 440, 130))
        .Model(nameof(CharacterViewModel)).Leavable(nameof(CharacterViewModel.ExitCommand));

    /// <summary>Somebody has a new star, which opens more levels.</summary>
    public static SceneObject NewStar() => MessageBoxes.Prize(
        CharacterViewModel.StarBox,
        OnPedestal().InnerModel(nameof(CharacterViewModel.CurModel)),
        Sign().Localize("Star.Title"),
        900,
        Group("Stars").InnerModel(nameof(CharacterViewModel.CurModel)).With(
            PersonPanel.Stars(110).At(Spot.Top, 0, 390, 640, 110),
            Words(Lettering.Value.Sized(46).In(Tone.Gain)).Localize("Star.Opens", nameof(CharacterItemModel.MaxLevel)).AcrossTop(530, 110, 60, 60)),
        Button(Role.Free).Named("Thanks").Localize("Star.Thanks").Command(nameof(CharacterViewModel.ExitCommand)).At(Spot.Bottom, 0, 56, 440, 130))
        .Model(nameof(CharacterViewModel)).Leavable(nameof(CharacterViewModel.ExitCommand));

    /// <summary>Somebody from head to foot in a square.</summary>
    /// <param name="somebody">A picture in place of the painted one.</param>
    public static SceneObject OnPedestal(float size = 720, SceneObject? somebody = null) => Group("Somebody").With(
        Icon("pedestal").At(Spot.Bottom, 0, size * -0.29f, size, size),
        (somebody ?? Icon("person").Bind(nameof(CharacterItemModel.Picture))).At(Spot.Bottom, 0, size * 0.2f, size * 0.8f, size * 0.8f));

    private static SceneObject About() => Group("About").With(
        Words(Lettering.Body.Sized(40)).Bind(nameof(CharacterItemModel.Description)).AcrossTop(0, 110),
        Words(Lettering.Value.Sized(38).In(Tone.Gain)).Bind(nameof(CharacterItemModel.BuildSkillDesc)).AcrossTop(120, 100).ShowWhen(nameof(CharacterItemModel.ShowSkillText)));

    private static SceneObject Tab(string key, CharacterCategory category, string isNew) => new SceneObject(key).Sized(250, 98).Has(new Picture { Colour = Colour.Clear }, new Button()).With(
        new SceneObject("Wood").Fill(0, 0, 0, 10).Has(new TabFace { TakesTaps = false }).ShowFor(nameof(CharacterViewModel.Category), (int)(category == CharacterCategory.Human ? CharacterCategory.Robot : CharacterCategory.Human)),
        new SceneObject("Gold").Fill().Has(new TabFace { IsChosen = true, TakesTaps = false }).ShowFor(nameof(CharacterViewModel.Category), (int)category),
        Words(Lettering.Name.Sized(36)).Localize(key).Fill(20, 0, 20, 8),
        Badge(height: 42).At(Spot.TopRight, -6, -8, 42, 42).ShowWhen(isNew));

    /// <summary>A card that shows somebody closely; lessons point at the one of the lead.</summary>
    private static SceneObject Lead(params ReadOnlySpan<GuideStepType> steps)
    {
        var card = Card().Has(new Button()).Command(nameof(CharacterItemModel.ShowDetailCommand));
        foreach (var step in steps)
        {
            card.Teaches(step, nameof(CharacterItemModel.ItemID), "Marlo");
        }

        return card;
    }

    private static SceneObject Somebody() => Lead(GuideStepType.ClickLeader, GuideStepType.ClickLeader_UpCharacter, GuideStepType.ClickLeader_UpEquipment).With(
        Group("Known").ShowWhen(nameof(CharacterItemModel.Unlocked)).With(
            new SceneObject("Wall").AcrossTop(16, 430, 16, 16).Has(new TileFace { Top = 0xFFE9BC, Bottom = 0xF6C47C }),
            Icon("person").Bind(nameof(CharacterItemModel.Picture)).At(Spot.Top, 0, 34, 396, 396),
            Tag(size: 30).Bind(nameof(CharacterItemModel.Level), "{0}").At(Spot.TopRight, 10, 412, 60, 48).ShowWhen(nameof(CharacterItemModel.CanJoinBattle)),
            Icon("upgrade", 66).At(Spot.TopLeft, 14, 396, 66, 66).Untouchable().ShowWhen(nameof(CharacterItemModel.CanUpgrade)),
            Words(Lettering.Name).Bind(nameof(CharacterItemModel.Name)).AcrossBottom(62, 56, 16, 16),
            PersonPanel.Stars(42).At(Spot.Bottom, 0, 22, 220, 42).ShowWhen(nameof(CharacterItemModel.CanJoinBattle)),
            Badge().At(Spot.TopRight, -6, -8, 48, 48).ShowWhen(nameof(CharacterItemModel.NewFlag))),
        Group("Unknown").HideWhen(nameof(CharacterItemModel.Unlocked)).With(
            new SceneObject("Wall").AcrossTop(16, 430, 16, 16).Has(new TileFace { Top = 0xD8C7A6, Bottom = 0xBFA986 }),
            Icon("lock", 130).At(Spot.Top, 0, 164, 130, 130),
            Words(Lettering.Note.Sized(29)).Bind(nameof(CharacterItemModel.UnlockOptionDesc)).AcrossBottom(20, 106, 18, 18)));
}
