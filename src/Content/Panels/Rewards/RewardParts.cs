using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>How a reward looks wherever somebody gets one. All parts bind to a <see cref="RewardItemModel"/>.</summary>
internal static class RewardParts
{
    /// <summary>A reward on a tile in the colour of its grade, with its amount; a tap tells what it is.</summary>
    public static SceneObject Tile(float size = 150) => new SceneObject("Reward").Sized(size, size).Has(new TileFace(), new GradeBinder { Path = nameof(RewardItemModel.Grade) }).Pressable().Command(nameof(RewardItemModel.ShowDetailCommand)).With(
        Icon("gift").Bind(nameof(RewardItemModel.IconName)).At(Spot.Middle, 0, size * 0.1f, size * 0.64f, size * 0.64f),
        Words(Lettering.Over(Tone.Ink, size * 0.25f, 4, 0)).Bind(nameof(RewardItemModel.AmountDesc)).At(Spot.Bottom, 0, size * 0.03f, size * 0.9f, size * 0.32f));

    /// <summary>Lets the reward fly from this part to its counter when it is taken.</summary>
    public static SceneObject FliesHome(this SceneObject part) => part.Flies(nameof(RewardItemModel.CollectTrigger), nameof(RewardItemModel.TargetType), icon: nameof(RewardItemModel.IconName));

    /// <summary>A thing that stands on the pedestal of a <see cref="MessageBoxes.Prize"/>.</summary>
    public static SceneObject OnPedestal(SceneObject thing, float size = 350) => Group("Prize").With(Icon("pedestal").Fill(), thing.At(Spot.Middle, 0, (size / 2) - 80, size, size));

    /// <summary>What stands on the pedestal: a heap of what can be heaped, else the thing itself.</summary>
    public static SceneObject Prize()
    {
        var (heap, thing) = (Icon("pedestal").Fill(), Icon("gift").At(Spot.Middle, 0, 90, 330, 330));
        return Group("Prize").Has(new PrizeBinder { Heap = heap.Get<Picture>()!, Thing = thing }).With(
            heap,
            thing.Bind(nameof(RewardItemModel.IconName)));
    }

    private sealed class PrizeBinder : Binder
    {
        public required Picture Heap { get; init; }

        public required SceneObject Thing { get; init; }

        public string Item
        {
            set
            {
                var heap = Prizes.Of(value);
                Heap.Sprite = App.Current.Resources.Load<Sprite>($"Icons/{heap ?? "pedestal"}");
                Thing.Active = heap == null;
            }
        }

        protected override void CreateBindings() => Bind($"{nameof(RewardItemModel.NestData)}.{nameof(RewardItemModel.NestData.ItemID)}", nameof(Item));
    }
}
