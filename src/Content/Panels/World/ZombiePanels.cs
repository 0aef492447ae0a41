using Drossmere.Content.Panels.PanelKit;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.World;

/// <summary>What the player is told about those who want his beds.</summary>
internal static class ZombiePanels
{
    /// <summary>Introduces a kind that was never seen before, or a pet, which stands there from head to foot.</summary>
    public static SceneObject NewZombie() => MessageBoxes.Box(
        ScreenStates.NewZombieMessageBox,
        Sign("").Bind(nameof(MessageBoxViewModel.TitleText)),
        1000,
        Words("", Lettering.Note.Sized(38)).Bind(nameof(MessageBoxViewModel.NoText)).At(Spot.Top, 0, 84, 800, 56),
        Tile("person", 0xCFE7A4, 0x8FB36A, 320).Bind(nameof(MessageBoxViewModel.IconName)).At(Spot.Top, 0, 156, 320, 320),
        Icon("person").Bind(nameof(MessageBoxViewModel.IconObjectName)).At(Spot.Top, 0, 166, 300, 300),
        Words("", Lettering.Value.Sized(44)).Bind(nameof(MessageBoxViewModel.MessageText)).At(Spot.Top, 0, 506, 820, 110),
        Words("", Lettering.Body.Sized(38)).Bind(nameof(MessageBoxViewModel.YesText)).At(Spot.Top, 0, 624, 800, 120),
        Button(Role.Free, "").Named("Yes").Localize("Newcomer.Hello").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 56, 440, 130));
}
