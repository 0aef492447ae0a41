using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>The end of a round: the house is finished, the news come on, the helicopter too, and the next round begins.</summary>
public sealed partial class CharacterViewModel
{
    private const double CheckInterval = 0.1;

    /// <summary>What the player is just about to be told comes first: so many checks in a row must find nothing.</summary>
    private const int QuietChecks = 10;

    private const double EffectDelay = 0.5;
    private const double EffectTime = 2;
    private const double LongestRest = 3;

    private bool startEvacuate;
    private int quietChecks;

    private static DialogueViewModel Dialogues => ViewModelManager.Model<DialogueViewModel>();

    /// <summary>Begins the evacuation as soon as the house is finished and the player has nothing open.</summary>
    private void CheckEvacuate()
    {
        var isQuiet = !startEvacuate && Level is { State: LevelState.InMain, CompletionState: CompletionState.Completed }
            && Turns.Instance.IsQuiet && !SceneSwitchController.Instance.InLevelBegin && HelicopterController.Instance != null;
        quietChecks = isQuiet ? quietChecks + 1 : 0;
        if (quietChecks >= QuietChecks)
        {
            startEvacuate = true;
            Turns.Instance.Ask(this, EvacuateAfterEffect);
        }
    }

    private void OnLevelChanged(object sender, string? name)
    {
        if (name is nameof(LevelMessage.Level) or nameof(LevelMessage.Round) or nameof(LevelMessage.State))
        {
            startEvacuate = false;
        }

        if (name == nameof(LevelMessage.State))
        {
            LoadData();
        }
    }

    private void EvacuateAfterEffect()
    {
        CharacterEntityController.Instance?.StartEvacuate = true;
        TimeService.Instance?.StartTask(EvacuateDialouge());
    }

    /// <summary>Lets the player enjoy his house, then people talk about it.</summary>
    private static IEnumerator<Wait> EvacuateDialouge()
    {
        var screens = ScreenManagerEx.Instance;
        screens.Turns.Hold(nameof(CharacterViewModel));
        screens.SetInputState(nameof(CharacterViewModel), false);
        yield return Wait.Seconds(EffectDelay);
        FloorEntityManagerController.Instance?.mainManager?.CompleteEffects();
        yield return Wait.Seconds(EffectTime);

        // Whoever has gone on tapping would tap away the first words.
        var latest = App.Current.Clock.RealTime + LongestRest;
        yield return Wait.Until(() => !App.Current.Get<EventSystem>().IsTapping || App.Current.Clock.RealTime > latest);
        screens.SetInputState(nameof(CharacterViewModel), true);

        // The box of the last room may still be open.
        yield return Wait.Until(screens.AllClose);
        screens.Turns.Release(nameof(CharacterViewModel));
        if (!Dialogues.OpenCharacterDialogue($"Leave_{Level.ItemID}", Evacuate) && !Dialogues.OpenCharacterDialogue(Config.CompleteEvacuate, Evacuate))
        {
            Evacuate();
        }
    }

    /// <summary>The news warn of the horde.</summary>
    private static void Evacuate()
    {
        LevelBgmController.Instance?.ChangeBattleBgm();
        CreateEnemy.Instance?.ReleaseAllZombies();
        CreateMushRoom.Instance?.ReleaseAllMushRoom();
        CreateGiftBag.Instance?.ReleaseAllAirdrop();
        CharacterEntityController.Instance?.PrepareEvacuate();
        if (!Dialogues.OpenNewsMenu(Config.MainEvacuate, StartEvacuate))
        {
            StartEvacuate();
        }
    }

    /// <summary>Calls the helicopter.</summary>
    private static void StartEvacuate()
    {
        MessageBoxManager.Instance.CancelCurrent();
        if (Level.State == LevelState.InBranch)
        {
            FloorEntityManagerController.Instance?.mainManager?.Focus(true);
        }

        CharacterEntityController.Instance?.PrepareEvacuate();
        CharacterEntityController.Instance?.StartEvacuate = true;
        HelicopterController.Instance?.StartEvacuate(null, EvacuateSuccess);
    }

    /// <summary>Everybody is in the air: home from a side trip, or on to the next round.</summary>
    private static void EvacuateSuccess()
    {
        CharacterEntityController.Instance?.StartEvacuate = false;
        ViewModelManager.Model<AutoCollectAndKillViewModel>().AutoTimeOver();
        CreateMushRoom.Instance?.ReStartCreate();
        CreateGiftBag.Instance?.ReStartCreate();
        if (Level.State == LevelState.InBranch)
        {
            SceneSwitchController.Instance.LoadLevelMainOrBranch(LevelState.InMain);
            return;
        }

        var dialogue = GameDataSet.Instance.GetLevelData(Level.ItemID)?.DialogueID ?? "";
        if (!Dialogues.OpenNewsMenu(dialogue, LoadNextLevel))
        {
            LoadNextLevel();
        }
    }

    private static void LoadNextLevel()
    {
        ZombieMoney.Instance?.SaveMoney();
        Server?.LoadNextLevel();
    }
}
