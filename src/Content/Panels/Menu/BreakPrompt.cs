using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Menu;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>A puppet from the commercials looks over the dock and asks for a short break.</summary>
internal static class BreakPrompt
{
    /// <summary>Belongs behind the dock.</summary>
    public static SceneObject Puppet() => Group("Puppet").ShowWhen(nameof(MainMenuViewModel.ShowIntersitialMsgBox)).With(
        Icon("NormalZombie").At(Spot.Bottom, -380, 166, 200, 200).Has(new Peek())).Untouchable();

    /// <summary>What it says; a tap says yes.</summary>
    public static SceneObject Words() => Group("Break").ShowWhen(nameof(MainMenuViewModel.ShowIntersitialMsgBox)).With(
        new SceneObject("ShortBreak").At(Spot.Bottom, -90, 268, 360, 94).Has(new ButtonFace { Role = Role.Neutral, Radius = 30, Edge = 9 }, new Peek()).Pressable().Command(nameof(MainMenuViewModel.IntersitialADCommand)).With(
            new SceneObject("Label").Has(ButtonFace.LabelPlace(9)).With(
                Kit.Words(Lettering.Name.Sized(30)).Localize("Break.Ask", nameof(MainMenuViewModel.InterstitialReward)).Fill(16, 4, 16, 4))));

    /// <summary>Comes up from behind the dock, and sways a little.</summary>
    private sealed class Peek : PaintEffect
    {
        private const float Seconds = 0.5f;
        private const float Depth = 300;

        private double start;

        protected override void OnEnabled() => start = Clock.RealTime;

        protected override void Apply(Painter painter)
        {
            var way = Curves.Overshoot(Math.Clamp((float)(painter.Time - start) / Seconds, 0, 1));
            painter.Move(new Vector2(0, (way - 1) * Depth));
            painter.Grow(1, Rect, 0.03f * MathF.Sin((float)painter.Time * 2.2f));
        }
    }
}
