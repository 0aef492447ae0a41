using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Helpers;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels;

/// <summary>What the player has got flies to his purse, above all screens.</summary>
internal static class Flights
{
    private const string Layer = "Flights";
    public const int AboveAllPanels = 900;
    private const int Count = 8;
    private const float Stagger = 0.05f;
    private const float LoneCounterSeconds = 2.6f;

    /// <summary>How far beside the straight way they set out, towards the middle of the screen.</summary>
    private const float Bow = 420;

    public static void Build() => Screen(Layer, AboveAllPanels).Add(new LandsFirst());

    /// <summary>
    /// Lets pictures fly from a part when the model's trigger says so; the model may say where to and which, and may want
    /// to know when they are there. Where several screens show the model, <paramref name="onlySeen"/> lets only the open one play it.
    /// </summary>
    public static SceneObject Flies(this SceneObject part, string trigger, string target = "", string arrived = "", string icon = "", TargetType type = TargetType.Gold, bool onlySeen = false) =>
        part.Has(new FlightBinder { TriggerPath = trigger, TargetPath = target, ArrivedPath = arrived, IconPath = icon, Target = type, OnlySeen = onlySeen });

    private static void Launch(LayoutRect from, TargetType type, string icon, Action? arrived)
    {
        var place = App.Current.Scenes.FindObject(Layer)!.Content();
        var rect = place.Get<LayoutRect>()!;
        var start = rect.FromScreen(from.ToScreen(from.Area.Centre));
        var target = TargetOf(type, place);
        target?.Expect(Count);

        // What has no place on this screen only bursts out, and is gone.
        var end = target == null ? start : rect.FromScreen(target.Rect.ToScreen(target.Rect.Area.Centre));
        var bow = target == null ? default : new Vector2(start.X > rect.Area.Centre.X ? -Bow : Bow, 0);
        if (type != TargetType.Completion)
        {
            Turns.Instance?.Hold(Layer, tells: false);
        }

        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var flying = new SceneObject("Flying").Sized(84, 84).With(Icon(icon.Length > 0 ? icon : target?.Icon ?? "gift", 84)).Untouchable();
            flying.SetParent(place, keepWorldPlace: false);
            var isLast = i == Count - 1;
            flying.Add(new Flight
            {
                Start = start,
                Burst = start + (new Vector2(cos, sin) * (60 + (i * 14))),
                Bow = bow,
                End = end,
                Delay = i * Stagger,
                Fades = target == null,
                Arrived = () =>
                {
                    target.Alive()?.Arrive();
                    if (isLast)
                    {
                        arrived?.Invoke();
                    }
                },
            });
        }
    }

    /// <summary>The counter on the foremost screen that has one, or one that is there for this flight only.</summary>
    private static FlightTarget? TargetOf(TargetType type, SceneObject place)
    {
        var there = App.Current.Scenes.FindAll<FlightTarget>().Where(target => target.Type == type).MaxBy(static target => target.Object.Parent!.GetAbove<Canvas>()?.Order);
        if (there != null || Counters.Alone(type) is not { } counter)
        {
            return there;
        }

        place.With(counter);
        SceneObject.Destroy(counter, LoneCounterSeconds);
        return counter.GetBelow<FlightTarget>();
    }

    /// <summary>Nothing opens by itself under what is flying.</summary>
    private sealed class LandsFirst : Component
    {
        protected override void OnUpdate()
        {
            if (Turns.Instance is { IsHeld: true } turns && Object.GetBelow<Flight>() == null)
            {
                turns.Release(Layer);
            }
        }
    }

    private sealed class FlightBinder : PlayableBinder
    {
        private Binding? arrival;

        public string TargetPath { get; init; } = "";

        public string ArrivedPath { get; init; } = "";

        public string IconPath { get; init; } = "";

        public bool OnlySeen { get; init; }

        public TargetType Target { get; set; }

        /// <summary>The reward's own picture, if it has one.</summary>
        public string Icon { get; set; } = "";

        public bool HasArrived { get; private set; }

        protected override void CreateBindings()
        {
            Bind(TargetPath, nameof(Target));
            Bind(IconPath, nameof(Icon));
            arrival = Bind(ArrivedPath, nameof(HasArrived), mode: BindingMode.OneWayToSource);
            base.CreateBindings();
        }

        protected override void Hear(PlayableAction action)
        {
            // A reward that should have a picture and has none is nothing that flies.
            if (action == PlayableAction.Play && (IconPath.Length == 0 || Icon.Length > 0) && (!OnlySeen || Object.ActiveInHierarchy))
            {
                Tell(false);
                Flights.Launch(Get<LayoutRect>()!, Target, Icon, () => Tell(true));
            }
        }

        private void Tell(bool value)
        {
            HasArrived = value;
            Push(arrival);
        }
    }

    /// <summary>Bursts out, then goes home in a curve.</summary>
    private sealed class Flight : PaintEffect
    {
        private const float BurstSeconds = 0.22f;
        private const float WaySeconds = 0.5f;

        /// <summary>What sends it off may hold a frame up, a new room for one; it is seen all the same.</summary>
        private const float LongestFrame = 0.05f;

        private float passed;

        public required Vector2 Start { get; init; }

        public required Vector2 Burst { get; init; }

        public required Vector2 Bow { get; init; }

        public required Vector2 End { get; init; }

        public required float Delay { get; init; }

        public required bool Fades { get; init; }

        public Action? Arrived { get; init; }

        protected override void OnStarted() => Place();

        protected override void OnUpdate()
        {
            passed += Math.Min(Clock.UnscaledFrameTime, LongestFrame);
            Place();
        }

        protected override void Apply(Painter painter)
        {
            painter.Grow(Math.Clamp(passed / BurstSeconds, 0.3f, 1), Rect);
            if (Fades)
            {
                painter.Fade(Math.Clamp(2 - (passed / BurstSeconds), 0, 1));
            }
        }

        private void Place()
        {
            var (out_, way) = (Math.Clamp(passed / BurstSeconds, 0, 1), Math.Clamp((passed - BurstSeconds - Delay) / WaySeconds, 0, 1));
            var from = new Vector3(Vector2.Lerp(Start, Burst, Curves.Out(out_)), 0);
            var to = new Vector3(End, 0);
            Object.LocalPosition = BezierCurvy.Bezier(from + new Vector3(Bow, 0), from, to, to, way);
            if (way >= 1)
            {
                Arrived?.Invoke();
                SceneObject.Destroy(Object);
            }
        }
    }
}
