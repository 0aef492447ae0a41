using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.People;

/// <summary>Somebody closely: how strong he is, what he wears, and how he gets better.</summary>
internal static class PersonPanel
{
    private const int MostStars = 5;

    public static SceneObject Build() => Screen(ScreenStates.CharacterDetailMessageBox, 0, new SceneObject("Parlour").Fill().Has(new Parlour()))
        .Model(nameof(CharacterViewModel)).Leavable(nameof(CharacterViewModel.ExitCommand))
        .WithContent(
            Counters.ForPeople(),
            PeoplePanels.OnPedestal(900, Mannequin.Picture()).With(Sparkles.On(nameof(CharacterItemModel.UpgradeComplete))).InnerModel(nameof(CharacterViewModel.CurModel)).At(Spot.Bottom, 0, 826, 900, 900),
            Gear(),
            Panel().AcrossBottom(36, 800, 24, 24).With(
                Sign(isAboutPeople: true).InnerModel(nameof(CharacterViewModel.CurModel)).Bind(nameof(CharacterItemModel.Name)),
                Group("Person").InnerModel(nameof(CharacterViewModel.CurModel)).With(
                    Words(Lettering.Body).Bind(nameof(CharacterItemModel.Description)).AcrossTop(66, 84, 50, 50),
                    Group("Fighter").ShowWhen(nameof(CharacterItemModel.CanJoinBattle)).With(
                        Tag(role: Role.Gold, size: 34).Bind(nameof(CharacterItemModel.Grade)).At(Spot.TopLeft, 70, 162, 80, 54),
                        Stars(76).At(Spot.Top, 0, 150, 400, 76),
                        Tag(size: 34).Bind(nameof(CharacterItemModel.LevelDesc)).At(Spot.TopRight, 50, 162, 190, 54),
                        Row(16).AcrossTop(248, 150, 30, 30).With(
                            Value("heart", nameof(TranslationID.Attribute_Health), nameof(CharacterItemModel.Hp)),
                            Value("sword", nameof(TranslationID.Attribute_Damage), nameof(CharacterItemModel.Atk)),
                            Value("bolt", nameof(TranslationID.Power), nameof(CharacterItemModel.Power))),
                        Words(Lettering.Note.Sized(32)).Bind(nameof(CharacterItemModel.SkillDesc), "<icon=medal> {0}").AcrossTop(412, 56, 50, 50),
                        Row(18).AcrossBottom(42, 264, 24, 24).With(Level(), Star())))),
            IconButton("back", 112).Command(nameof(CharacterViewModel.PrevCommand)).At(Spot.BottomLeft, 48, 810, 112, 112).ShowWhen(nameof(CharacterViewModel.HasOthers)),
            IconButton("next", 112).Command(nameof(CharacterViewModel.NextCommand)).At(Spot.BottomRight, 48, 810, 112, 112).ShowWhen(nameof(CharacterViewModel.HasOthers)),
            CloseButton().Command(nameof(CharacterViewModel.ExitCommand)).At(Spot.TopRight, 42, 20, 92, 92));

    /// <summary>His stars out of all that he can have.</summary>
    public static SceneObject Stars(float size)
    {
        var places = Enumerable.Range(0, MostStars).Select(_ => (Empty: Icon("star-empty", size), Full: Icon("star", size))).ToList();
        var stars = Row(size * 0.04f).Named("Stars").Has(new IntSelector
        {
            Path = nameof(CharacterItemModel.Star),
            Function = IntSelector.TestFunction.Less,
            Configs = [.. places.Select((place, number) => new IntSelector.Config(number, place.Full))],
        });
        foreach (var (empty, full) in places)
        {
            stars.With(empty.With(full));
        }

        return stars;
    }

    private static SceneObject Value(string icon, string name, string path) => Well(radius: 30).Sized(316, 150).With(
        Icon(icon, 92).At(Spot.Left, 20, 0, 92, 92),
        Words(Lettering.Heading, Align.Left).BindLocal(path, "{0:N0}").At(Spot.TopLeft, 126, 26, 176, 58),
        Words(Lettering.Note, Align.Left).Localize(name).At(Spot.TopLeft, 126, 84, 176, 40));

    private static SceneObject Level() => Card().Sized(490, 264).With(
        Group("More").HideWhen(nameof(CharacterItemModel.FullLevel)).With(
            Bar(Role.Commercial, 0, height: 50).Share(nameof(CharacterItemModel.UpgradeShare)).Bind(nameof(CharacterItemModel.UpgradeCostDesc)).AcrossTop(30, 50, 28, 28),
            LevelUp(Button(Role.Free, repeats: true)).Teaches(GuideStepType.UpgradeBattleLeader).ShowWhen(nameof(CharacterItemModel.CanUpgrade)),
            LevelUp(Button(Role.Impossible, "", "")).BindSecond(nameof(CharacterItemModel.MissingExp)).HideWhen(nameof(CharacterItemModel.CanUpgrade))),
        Words(Lettering.Body).Localize("Character_FullLevel").Fill(40, 30, 40, 20).ShowWhen(nameof(CharacterItemModel.FullLevel)));

    private static SceneObject LevelUp(SceneObject button) =>
        button.Named("Level up").Localize("Character_LevelUp").Command(nameof(CharacterItemModel.UpgradeCommand)).AcrossBottom(32, 130, 28, 28);

    private static SceneObject Star() => Card().Sized(490, 264).With(
        Group("More").ShowWhen(nameof(CharacterItemModel.HasNextStar)).With(
            Bar(Role.Diamonds, 0, height: 50).Share(nameof(CharacterItemModel.StarUpgradeShare)).Bind(nameof(CharacterItemModel.StarUpgradeCostDesc), "<icon=star> {0}").AcrossTop(30, 50, 28, 28),
            Button(Role.Free).Named("New star").Localize("Character_StarUp").Command(nameof(CharacterItemModel.UpgradeStarCommand)).AcrossBottom(32, 130, 28, 28)),
        Words(Lettering.Body).Localize("Character_FullStar").Fill(40, 30, 40, 20).HideWhen(nameof(CharacterItemModel.HasNextStar)));

    /// <summary>What he wears; nobody dresses before the first battle.</summary>
    private static SceneObject Gear() => Group("Gear").Model(nameof(MainMenuViewModel)).With(
        Group("Open").ShowWhen(nameof(MainMenuViewModel.ShowBattleBtn)).With(
            Group("Everybody").Model(nameof(CharacterViewModel)).With(
                Column(56).InnerModel(nameof(CharacterViewModel.CurModel)).At(Spot.TopRight, 44, 176, 156, 620).With(
                    Slot("helmet", nameof(CharacterItemModel.Head)).Command(nameof(CharacterItemModel.HeadCommand)),
                    Slot("vest", nameof(CharacterItemModel.Body)).Command(nameof(CharacterItemModel.BodyCommand)),
                    Slot("bat", nameof(CharacterItemModel.Weapon)).Command(nameof(CharacterItemModel.WeaponCommand))
                        .Teaches(GuideStepType.ChangeWeapon).Teaches(GuideStepType.ClickWeapon_UpEquipment)))));

    private static SceneObject Slot(string empty, string path) => new SceneObject(path).Sized(156, 156).Has(new Button()).With(
        Group("Piece").InnerModel(path).With(
            Group("Worn").ShowWhen(nameof(EquipmentItemModel.ShowIcon)).With(
                GearTile(nameof(EquipmentItemModel.IconName), nameof(EquipmentItemModel.Grade), 156).Fill(),
                Tag(size: 28).Bind(nameof(EquipmentItemModel.LevelDesc)).At(Spot.Bottom, 0, -20, 100, 44),
                Icon("upgrade", 58).At(Spot.TopLeft, -16, -14, 58, 58).ShowWhen(nameof(EquipmentItemModel.CanUpgrade))),
            Group("Bare").HideWhen(nameof(EquipmentItemModel.ShowIcon)).With(
                Tile(empty, 0xD9B48C, 0xC79E74, 156).Fill().Has(new Greyed()),
                Tag("+", Role.Free, 34).At(Spot.Bottom, 0, -20, 54, 52))));

    /// <summary>A wall in the evening sun, and the floor below it.</summary>
    private sealed class Parlour : Graphic
    {
        private const float Floor = 930;

        protected override void Draw(Painter painter)
        {
            var area = Rect.Area;
            painter.Area(area, 0xFCE0B4, 0xF6B98C);
            painter.Rays(new Vector2(area.Centre.X, area.Y + 1330), 1500, 16, 0.04f, ((Colour)0xFFF6DE).WithAlpha(0.75f), ((Colour)0xFFF0D0).WithAlpha(0.25f), 0.3f);
            painter.Area(area with { Height = Floor }, 0xB97A43, 0x8A5230);
            painter.Area(new Rect(area.X, area.Y + Floor, area.Width, 12), 0xFFE3B0, 0xF0B878);
        }
    }
}
