using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels;

/// <summary>A few words that rise from a place in the world and fade: what was earned there, or the harm that was done.</summary>
internal static class Pops
{
    /// <summary>Above the first screen, below all that opens over it.</summary>
    public const int Order = 5;

    /// <summary>The newest stands where it belongs, and earlier ones move up.</summary>
    private const float Line = 52;

    public static void Build()
    {
        var layer = Screen("Pops", Order);
        layer.Has(
            new RewardPopManager { Show = (icon, text, place) => Rise(layer, $"<icon={icon}> {text}", Lettering.Over(Tone.Ink, 46, 5), place) },
            new UIPopManager { Show = (type, text, place) => Rise(layer, text, Number(type), place) });
    }

    /// <summary>What the squad does is told apart from what is done to it at a glance.</summary>
    private static Lettering Number(PopType type) => type switch
    {
        PopType.Damage => Lettering.Over(Tone.Ink, 54, 5).In(0xFFE27A),
        PopType.Critical => Lettering.Over(0x8A2E10, 84, 8).In(0xFFB22E),
        PopType.Harm => Lettering.Over(Tone.Of(Role.Close).Outline, 50, 5).In(0xFFA594),
        _ => Lettering.Over(Tone.Of(Role.Free).Outline, 52, 5),
    };

    /// <summary>Other screens cover the world.</summary>
    private static bool IsWorldSeen => ScreenManagerEx.Instance.GetPeekStateName() is ScreenStates.MainMenu or ScreenStates.EmptyMenu or ScreenStates.DevilRewardMenu or ScreenStates.BattleMenu;

    private static void Rise(SceneObject layer, string text, Lettering lettering, Vector3 place)
    {
        if (!IsWorldSeen)
        {
            return;
        }

        var pop = new SceneObject("Pop").Sized(300, 60).With(Words(text, lettering)).Untouchable();
        var width = pop.GetBelow<Text>()!.PreferredWidth + 20;
        var spot = Near(layer.Get<LayoutRect>()!, SceneCameraController.Instance.ToScreen(place), width);
        MakeRoom(layer, spot, width);
        pop.SetParent(layer, keepWorldPlace: false);
        pop.LocalPosition = new Vector3(spot, 0);
        pop.Add(new Rising { Width = width });
    }

    private static void MakeRoom(SceneObject layer, Vector2 spot, float width)
    {
        var above = layer.Children.Where(other => other.Get<Rising>() is { } rising && MathF.Abs(other.LocalPosition.X - spot.X) < (rising.Width + width) / 2 && other.LocalPosition.Y > spot.Y - Line);
        foreach (var other in above.OrderBy(static other => other.LocalPosition.Y))
        {
            spot.Y = MathF.Max(other.LocalPosition.Y, spot.Y + Line);
            other.LocalPosition = other.LocalPosition with { Y = spot.Y };
        }
    }

    /// <summary>Beside the window's edge the words move in, to be read as a whole.</summary>
    private static Vector2 Near(LayoutRect window, Vector2 pixel, float width)
    {
        var (area, spot) = (window.Area, window.FromScreen(pixel));
        return area.Contains(spot) ? spot with { X = Math.Clamp(spot.X, area.X + (width / 2), area.Right - (width / 2)) } : spot;
    }

    /// <summary>Moves up, fades and is gone.</summary>
    private sealed class Rising : PaintEffect
    {
        private const float Seconds = 1;
        private const float Speed = 40;
        private const float Swell = 0.16f;

        private readonly double start = App.Current.Clock.GameTime;

        public required float Width { get; init; }

        private float Share => Math.Clamp((float)(Clock.GameTime - start) / Seconds, 0, 1);

        protected override void OnStarted() => SceneObject.Destroy(Object, Seconds);

        protected override void OnUpdate() => Object.LocalPosition += new Vector3(0, Speed * Clock.FrameTime, 0);

        protected override void Apply(Painter painter)
        {
            painter.Fade(IsWorldSeen ? Math.Min(1, (1 - Share) * 3) : 0);
            painter.Grow(1 + (0.4f * MathF.Max(0, 1 - (Share / Swell))), Rect);
        }
    }
}
