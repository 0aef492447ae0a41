using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Data;

namespace Drossmere.Game.Client.Screens.Evacuation;

/// <summary>What the player sees while he drops pillows on the tide, and the reward for it.</summary>
public sealed class BombRewardViewModel : BindableObject, IViewModel
{
    /// <summary>Diamonds, counted up in the box of the reward.</summary>
    public string RewardCount { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>Zombies that were hit, counted up before the reward.</summary>
    public string KillNumber { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>Pillows that are left.</summary>
    public string BulletNumber { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>How many are aboard, of how many.</summary>
    public string SurvivalNumber { get; set => SetProperty(ref field, value); } = "";

    /// <summary>How many of the tide are asleep, of how many.</summary>
    public string ZombiesNumber { get; set => SetProperty(ref field, value); } = "0";

    public bool ShowBombProgress { get; set => SetProperty(ref field, value); }

    public bool ShowSurvivorNumber { get; set => SetProperty(ref field, value); }

    public bool ShowZombies { get; set => SetProperty(ref field, value); }

    /// <summary>The counting can still be skipped.</summary>
    public bool ShowQuickButton { get; set => SetProperty(ref field, value); } = true;

    public string? News => Localization.Instance.Get(PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InBranch ? TranslationID.Evacuate_SideAttack : TranslationID.Evacuate_news);

    public void Initialize() => Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;

    public void Release() => Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
}
