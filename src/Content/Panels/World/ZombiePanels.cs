using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.World;

/// <summary>What the player is told about those who want his beds.</summary>
internal static class ZombiePanels
{
    /// <summary>Introduces a kind that was never seen before, or a pet.</summary>
    public static SceneObject NewZombie() => MessageBoxes.Prize(
        ScreenStates.NewZombieMessageBox,
        RewardParts.OnPedestal(Icon("person").Bind(nameof(MessageBoxViewModel.Portrait))),
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        880,
        Words(Lettering.Note.Sized(38)).Bind(nameof(MessageBoxViewModel.NoText)).At(Spot.Top, 0, 376, 800, 56),
        Words(Lettering.Value.Sized(44)).Bind(nameof(MessageBoxViewModel.MessageText)).At(Spot.Top, 0, 440, 840, 110),
        Words(Lettering.Body.Sized(38)).Bind(nameof(MessageBoxViewModel.YesText)).At(Spot.Top, 0, 556, 800, 120),
        Button(Role.Free).Named("Yes").Localize("Newcomer.Hello").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 56, 440, 130)).Leavable(nameof(MessageBoxViewModel.YesCommand));
}
