using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Introduces kinds of zombies that the player has never met.</summary>
public sealed class ZombieIntroduction : Component
{
    /// <summary>So many seconds he is seen before he is introduced.</summary>
    private const float LookTime = 0.5f;

    /// <summary>Tells the server when the player meets a kind for the first time; its answer opens the box.</summary>
    internal static void Meet(ZombieHabits habits)
    {
        var kind = $"{habits.Kind}";
        if (habits.IsIntroduced && GameStateManager.Instance.StateMsg.ZombieDatas.TryGetValue(kind, out var known) && !known.IsNew)
        {
            ClientService.Instance.ServerService?.UnLockZombie(kind);
        }
    }

    /// <summary>Tells about a kind when nothing else happens, if need be on another day. A kind that no table knows is not worth a word.</summary>
    internal static void OpenZombieKindMessageBox(object owner, string kind)
    {
        if (GameDataSet.Instance.GetZombieData(kind) is not { } row)
        {
            return;
        }

        StoredBool.SetTriggered(Config.ToMeetKey + kind, true);
        Turns.Instance.AskLater(owner, Open, static () => SceneSwitchController.IsQuiet, LookTime);

        void Open()
        {
            // The level and a room may both have asked.
            if (!StoredBool.IsTriggered(Config.ToMeetKey + kind))
            {
                return;
            }

            StoredBool.SetTriggered(Config.ToMeetKey + kind, false);
            PlayerCharacter.Instance.Report(new process(zombie: row.AnalyticsID));
            MessageBoxManager.Instance.Open(ScreenStates.NewZombieMessageBox, new MessageBoxArgs
            {
                titleText = Localization.Instance.Get(row.ZombieName),
                messageText = Localization.Instance.Get(row.SkillDescription),
                yesText = Localization.Instance.Get(row.Description),
                noText = Localization.Instance.Get(TranslationID.NewZombie),
                iconName = row.IconName,
            });
        }
    }

    protected override void OnCreated() => ClientService.Instance.ReplyUnlockZombieEvent += OnUnlocked;

    protected override void OnStarted()
    {
        foreach (var kind in GameDataSet.Instance.zombieDataDictionary.Keys.Where(static kind => StoredBool.IsTriggered(Config.ToMeetKey + kind)))
        {
            OpenZombieKindMessageBox(this, kind);
        }
    }

    protected override void OnDestroyed() => ClientService.Instance.ReplyUnlockZombieEvent -= OnUnlocked;

    private void OnUnlocked(InventoryResult result, string kind)
    {
        if (result == InventoryResult.Success)
        {
            OpenZombieKindMessageBox(this, kind);
        }
    }
}
