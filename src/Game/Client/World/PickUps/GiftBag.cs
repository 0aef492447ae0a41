using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Crates;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>A crate that floats down on a parachute. Once it has landed it can be opened, and then it is gone.</summary>
public sealed class GiftBag : Component, IPointerClickHandler
{
    private const string LandedAnim = "Landed";
    private const string OpenAnim = "Open";

    /// <summary>So long the open crate is seen.</summary>
    private const float OpenTime = 1.7f;

    /// <summary>Seconds between two parcels that hop out.</summary>
    private const float ParcelPause = 0.12f;

    /// <summary>Where they land, seen from the crate.</summary>
    private static readonly Vector3[] Landings = [new(-0.62f, 0, 0.28f), new(0.58f, 0, 0.34f), new(-0.3f, 0, 0.55f), new(0.34f, 0, 0.6f)];

    private bool isUsed;

    /// <summary>Units a second.</summary>
    public float fallSpeed { get; init; } = 1.25f;

    public required Animator animator { get; init; }

    /// <summary>Seen where it lands, and where it was when it has gone.</summary>
    public required Template dust { get; init; }

    /// <summary>Something that hops out of it; carries an <see cref="ItemDrop"/>.</summary>
    public required Template parcel { get; init; }

    public bool isGounded { get; private set; }

    public bool CanTrigger => isGounded && !isUsed;

    internal CreateGiftBag? owner { get; set; }

    private static FreeGoodsViewModel? Goods => ViewModelManager.Instance.GetViewModel<FreeGoodsViewModel>();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanTrigger && Goods is { } goods)
        {
            goods.OnCloseMessageBox = OnCloseMessageBox;
            MessageBoxManager.Instance.Open(ScreenStates.FreeGoodsMessageBox);
            TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.Airdrop);
        }
    }

    /// <summary>Its box has been closed: whether paid for or not, the crate is used up.</summary>
    public void OnCloseMessageBox(bool result)
    {
        if (result && !isUsed && !IsDestroyed)
        {
            isUsed = true;
            StartRoutine(Leave());
        }
    }

    protected override void OnUpdate()
    {
        if (isGounded)
        {
            return;
        }

        var place = Object.Position;
        Object.Position = place with { Y = Math.Max(0, place.Y - (fallSpeed * Clock.FrameTime)) };
        if (Object.Position.Y == 0)
        {
            isGounded = true;
            animator.Set(LandedAnim, true);
            Show(dust);
            GameAudioManager.Instance.PlaySingleAudio(AudioName.Touchdown);
            TutorialManager.Instance.TryNotifyTutorial(GuideStepType.IntroAirdrop);

            // Whoever asks for a short break may stand before it.
            ViewModelManager.Model<MainMenuViewModel>().PutOffInterstitial();
        }
    }

    protected override void OnDestroyed()
    {
        owner?.Recycle(this);
        TutorialManager.Instance.Withdraw(GuideStepType.IntroAirdrop);
    }

    /// <summary>What was paid for hops out; then the crate goes.</summary>
    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Until(static () => Goods is not { inputLock: true });
        if (Goods is { Gained: > 0 } goods)
        {
            animator.Set(OpenAnim, true);
            GameAudioManager.Instance.PlaySingleAudio(AudioName.ChestOpen);
            RewardPopManager.Instance.DoRewardPop(Config.GoldIcon, goods.Gained, Object.Position + new Vector3(0, 0.3f, 0));
            foreach (var landing in Landings)
            {
                parcel.MakeAt(Object.Position + new Vector3(0, 0.3f, 0), parent: Object.Parent).Get<ItemDrop>()?.DoItemDrop(Object.Position + landing);
                yield return Wait.Seconds(ParcelPause);
            }

            yield return Wait.Seconds(OpenTime);
        }

        Show(dust);
        SceneObject.Destroy(Object);
    }

    private void Show(Template effect) => ParticlePool.Instance?.CreateFxDynamic(effect, Object.Position, parent: Object.Parent);
}
