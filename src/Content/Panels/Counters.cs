using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels;

/// <summary>The player's purse along the upper edge. Its numbers run, and wait for what is still flying to them.</summary>
internal static class Counters
{
    public static SceneObject Build() => Row(
        Counter(TargetType.Gold).At(Spot.TopLeft, 52, 0, 270, 64),
        Counter(TargetType.Diamond).At(Spot.TopLeft, 384, 0, 220, 64));

    /// <summary>What makes people better.</summary>
    public static SceneObject ForPeople() => Row(
        Counter(TargetType.Gold).At(Spot.TopLeft, 52, 0, 270, 64),
        Counter(TargetType.Exp).At(Spot.TopLeft, 384, 0, 220, 64),
        Counter(TargetType.Material).At(Spot.TopLeft, 666, 0, 200, 64));

    /// <summary>What fighters are made better with.</summary>
    public static SceneObject ForFighters() => Row(
        Counter(TargetType.Exp).At(Spot.TopLeft, 52, 0, 270, 64),
        Counter(TargetType.Material).At(Spot.TopLeft, 384, 0, 220, 64),
        Counter(TargetType.BattleGold).At(Spot.TopLeft, 666, 0, 200, 64));

    /// <summary>All that a won battle pays.</summary>
    public static SceneObject ForWinners() => Row(
        Counter(TargetType.Diamond).At(Spot.TopLeft, 52, 0, 210, 64),
        Counter(TargetType.Exp).At(Spot.TopLeft, 308, 0, 210, 64),
        Counter(TargetType.Material).At(Spot.TopLeft, 564, 0, 210, 64),
        Counter(TargetType.BattleGold).At(Spot.TopLeft, 820, 0, 210, 64));

    /// <summary>
    /// One counter for a screen that has none of its kind; nothing for what is not counted. It takes the place that it has on the main
    /// screen, which may come meanwhile, or the next line where others are.
    /// </summary>
    public static SceneObject? Alone(TargetType type) => type == TargetType.Custom ? null
        : Place(Counter(type).At(Spot.TopLeft, type == TargetType.Gold ? 52 : 384, App.Current.Get<OpenRows>().All.Count > 0 ? 76 : 0, type == TargetType.Gold ? 270 : 220, 64)).Has(new Lone());

    private static SceneObject Row(params ReadOnlySpan<SceneObject?> counters) => Place(counters).Has(new Foremost());

    private static SceneObject Place(params ReadOnlySpan<SceneObject?> counters) =>
        Group("Counters").AcrossTop(34, 64).Model(PlayerCharacter.BindingName).With(counters);

    private static SceneObject Counter(TargetType type) => type switch
    {
        TargetType.Gold => Running(type, "gold", nameof(PlayerCharacter.Gold), static amount => GoldNumberJsonConverter.ConvertDoubleToString(Math.Floor(amount))),
        TargetType.Diamond => Running(type, "diamond", nameof(PlayerCharacter.Diamond), PlayerCharacter.ShortFrom10000),
        TargetType.Exp => Running(type, "experience", nameof(PlayerCharacter.Exp), PlayerCharacter.ShortFrom10000),
        TargetType.Material => Running(type, "spring", nameof(PlayerCharacter.Material), PlayerCharacter.ShortFrom10000),
        TargetType.BattleGold => Running(type, "battle-coin", nameof(PlayerCharacter.BattleGold), PlayerCharacter.ShortFrom10000),
        TargetType.Completion => Liftable(Pill("star", "").Bind(nameof(PlayerCharacter.CompletionDesc)), type, "star"),
        _ => Liftable(Pill("heart", "").Bind(nameof(PlayerCharacter.ViewHeart)), type, "heart"),
    };

    private static SceneObject Running(TargetType type, string icon, string path, Func<double, string> format)
    {
        var pill = Pill(icon, "");
        var number = pill.GetBelow<Text>(includeInactive: true)!.Object.Add(new CountUp { Format = format });
        return Liftable(pill, type, icon, number).Has(new AmountBinder { Path = path });
    }

    private static SceneObject Liftable(SceneObject pill, TargetType type, string icon, CountUp? number = null)
    {
        var layer = new Canvas { Order = Flights.AboveAllPanels - 1 };
        return pill.Has(layer, new FlightTarget { Type = type, Icon = icon, Number = number, Layer = layer });
    }

    private sealed class AmountBinder() : WidgetBinder<FlightTarget>(nameof(FlightTarget))
    {
        public required string Path { get; init; }

        public long Amount
        {
            set => Widget!.Amount = value;
        }

        protected override void CreateBindings(FlightTarget widget) => Bind(Path, nameof(Amount));
    }

    /// <summary>Of the rows on screens that lie one above the other, only the foremost is seen: the others would show through it.</summary>
    private sealed class Foremost : PaintEffect
    {
        private readonly List<Foremost> open = App.Current.Get<OpenRows>().All;

        private int Order => Object.GetAbove<Canvas>()?.Order ?? 0;

        protected override void OnEnabled() => open.Add(this);

        protected override void OnDisabled() => open.Remove(this);

        protected override void Apply(Painter painter)
        {
            if (open.Exists(other => other.Order > Order))
            {
                painter.Fade(0);
            }
        }
    }

    /// <summary>A counter that is there for a flight only.</summary>
    private sealed class Lone : Component
    {
        protected override void OnEnabled() => App.Current.Get<OpenRows>().Lone.Add(this);

        protected override void OnDisabled() => App.Current.Get<OpenRows>().Lone.Remove(this);
    }

    /// <summary>For what stands where such a counter comes: it is seen when that has gone.</summary>
    public sealed class GivesWay : PaintEffect
    {
        private readonly List<Lone> lone = App.Current.Get<OpenRows>().Lone;

        protected override void Apply(Painter painter)
        {
            if (lone.Count > 0)
            {
                painter.Fade(0);
            }
        }
    }

    private sealed class OpenRows
    {
        public List<Foremost> All { get; } = [];

        public List<Lone> Lone { get; } = [];
    }

    /// <summary>For a box that shows what the rules have already paid: no counter tells of it until the box is closed, or has been open for long.</summary>
    public sealed class Waiting : Component
    {
        private const double LongestSeconds = 20;

        private readonly List<FlightTarget> waiting = [];
        private double end;
        private bool isNew;

        /// <summary>What the rules had paid before the box came: it is taken off the counters again until it flies to them.</summary>
        public Func<IEnumerable<RewardItemModel>>? Paid { get; init; }

        protected override void OnEnabled()
        {
            (end, isNew) = (Clock.RealTime + LongestSeconds, true);
            waiting.AddRange(App.Current.Scenes.FindAll<FlightTarget>().Where(static target => target.Number != null));
            foreach (var counter in waiting)
            {
                counter.Expect(1);
            }
        }

        protected override void OnUpdate()
        {
            if (isNew)
            {
                isNew = false;
                TakeOff();
            }

            if (waiting.Count > 0 && Clock.RealTime > end)
            {
                Release();
            }
        }

        protected override void OnDisabled() => Release();

        private void TakeOff()
        {
            foreach (var reward in (Paid?.Invoke() ?? []).Where(static reward => reward.NestData.ItemType == ItemType.Currency))
            {
                waiting.Find(counter => counter.Type == reward.TargetType)?.Withhold(reward.Amount);
            }
        }

        private void Release()
        {
            foreach (var counter in waiting)
            {
                counter.Alive()?.Release();
            }

            waiting.Clear();
        }
    }
}
