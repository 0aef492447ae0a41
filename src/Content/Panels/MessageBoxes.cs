using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels;

/// <summary>Shapes that many message boxes share. All bind to <see cref="MessageBoxViewModel"/>.</summary>
internal static class MessageBoxes
{
    /// <summary>A box over the dimmed world: its name on a board, and room for what it is about.</summary>
    public static SceneObject Box(string name, SceneObject sign, float height, params ReadOnlySpan<SceneObject?> parts) => Screen(name, 0, Dim())
        .WithContent(Panel().At(Spot.Middle, 0, 0, 980, height).Has(new Opening()).With(sign).With(parts));

    /// <summary>A box in which the player gets something: it stands on a pedestal above the sign, in beams of light.</summary>
    public static SceneObject Prize(string name, SceneObject prize, SceneObject sign, float height, params ReadOnlySpan<SceneObject?> parts) => Screen(name, 0, Dim())
        .WithContent(
            Rays(1900).At(Spot.Middle, 0, 330, 1900, 1900),
            Panel().At(Spot.Middle, 0, -150, 980, height).Has(new Opening()).With(
                Stage(),
                prize.At(Spot.Top, 0, -376, 720, 720),
                sign.At(Spot.Top, 0, 236, 760, 124)).With(parts));

    /// <summary>A panel as high as its parts need, which stand one below the other.</summary>
    public static SceneObject Growing(SceneObject sign, SceneObject? close, params ReadOnlySpan<SceneObject?> parts)
    {
        var panel = Panel().At(Spot.Middle, 0, -20, 980, 600).Has(
            new Opening(),
            new StackLayout { IsVertical = true, Spacing = new(22), Padding = new(40, 52, 40, 92) },
            new FitToContent { Width = false });
        foreach (var fixedPart in new[] { sign, close })
        {
            fixedPart?.Has(new LayoutItem { IsIgnored = true });
        }

        return panel.With(sign).With(parts).With(close);
    }

    /// <summary>Title, text and one or two buttons, all from the arguments.</summary>
    public static SceneObject Plain(string name) => Box(
        name,
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        640,
        Words(Lettering.Body.Sized(40)).Bind(nameof(MessageBoxViewModel.MessageText)).Fill(70, 210, 70, 100),
        Row(40).AcrossBottom(56, 130).With(
            Button(Role.Neutral).Named("No").Sized(340, 126).Bind(nameof(MessageBoxViewModel.NoText)).Command(nameof(MessageBoxViewModel.NoCommand)).HideWhen(nameof(MessageBoxViewModel.OnlyYesButton)),
            Button(Role.Free).Named("Yes").Sized(340, 126).Bind(nameof(MessageBoxViewModel.YesText)).Command(nameof(MessageBoxViewModel.YesCommand))));

    /// <summary>Something is missing; the shop has it.</summary>
    public static SceneObject NotEnough() => Box(
        ScreenStates.NotEnoughMessageBox,
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        620,
        Words(Lettering.Body.Sized(40)).Bind(nameof(MessageBoxViewModel.MessageText)).Fill(70, 210, 70, 100),
        Row(40).AcrossBottom(56, 130).With(
            Button(Role.Neutral).Named("No").Sized(340, 126).Localize("Shop_Later").Command(nameof(MessageBoxViewModel.NoCommand)),
            Button(Role.Free).Named("Yes").Sized(340, 126).Localize("Shop_Go").Command(nameof(MessageBoxViewModel.YesCommand)))).Asking();
}
