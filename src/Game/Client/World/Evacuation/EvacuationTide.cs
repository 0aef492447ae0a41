using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Evacuation;

/// <summary>The siren, then zombies from everywhere and pillows against them, then those who were called go aboard.</summary>
internal static class EvacuationTide
{
    /// <summary>The siren before the tide.</summary>
    private const double WarnDuration = 2;

    private const double ZombieWaveDuration = 10;

    /// <summary>Bombs are handed out when the helicopter is almost there.</summary>
    private const double ExploreDelay = 4.5;

    /// <summary>So long after the tide those who were called go aboard: whoever throws slowly has his last pillow until then.</summary>
    private const double DepartureDelay = 1;

    private const float GoodbyeTime = 5;

    private static bool CanThrow => TutorialManager.Instance.tutorialConfigTables.Count == 0 || TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.EvacuateBomb);

    private static CharacterEntityController? People => CharacterEntityController.Instance;

    public static IEnumerator<Wait> Run(HelicopterController helicopter)
    {
        App.Current.Get<RenderWorld>().IsCrowded = true;
        MessageBoxManager.Instance.Open(ScreenStates.WarnMessageBox);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.Alert);
        yield return Wait.Seconds(WarnDuration);
        MessageBoxManager.Instance.Close(ScreenStates.WarnMessageBox, true, MessageBoxResult.Cancel);
        GameAudioManager.Instance.StopSingleAudio(AudioName.Alert);
        CreateEnemy.Instance?.StartCreateCrazyZombie();
        yield return Wait.Seconds(ExploreDelay - WarnDuration);
        if (ViewModelManager.Instance.GetViewModel<BombRewardViewModel>() is { } bombs)
        {
            bombs.ShowBombProgress = bombs.ShowSurvivorNumber = true;
        }

        helicopter.SwitchClickExplosion(true);
        if (!CanThrow)
        {
            // Nobody leaves before the player has been shown what he can do.
            yield return Wait.For(helicopter.Await(static () => CanThrow, ZombieWaveDuration));
        }

        yield return Wait.For(helicopter.Await(static () => false, ZombieWaveDuration + DepartureDelay - ExploreDelay));
        yield return Wait.Until(() => helicopter is { State: FlyState.Waiting, AddBulletAdsShow: false });
        while (helicopter.HadAddBullet)
        {
            helicopter.HadAddBullet = false;
            yield return Wait.Seconds(ZombieWaveDuration);
            yield return Wait.Until(() => !helicopter.AddBulletAdsShow);
        }

        helicopter.SurvivorHadLeave = true;
        if (!CharacterEntityController.IsLeaving)
        {
            People?.characters.ForEach(SayGoodbye);
        }

        People?.SurvivalsEvacuate();
    }

    /// <summary>Stands and waves while the others go aboard.</summary>
    private static void SayGoodbye(CharacterEntity character)
    {
        character.LockAction = true;
        character.SetTrigger(CharacterEntity.Happy);
        if (People?.GoodByeSprite is { } picture)
        {
            character.SetEmoji(picture, GoodbyeTime);
        }
    }
}
