using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>What the player is told of a battle before the squad sets out.</summary>
public sealed class BattleOutlook : BindableObject
{
    private Rehearsal? rehearsal;

    /// <summary>Unknown for a moment, until the battle has been rehearsed.</summary>
    public BattleOdds Odds
    {
        get;
        private set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(Description));
            }
        }
    }

    public string Description => Odds == BattleOdds.Unknown ? "" : Localization.Instance.Get($"Odds.{Odds}") ?? "";

    /// <summary>Finds out how it would end if they set out now.</summary>
    /// <param name="squad">The captain first.</param>
    public void Rehearse(ChallengeMissionData stage, IReadOnlyList<CharacterItemModel> squad)
    {
        Forget();
        var begun = rehearsal = new Rehearsal(stage, squad);
        App.Current.Background.Start(JobKind.Heavy, this, begun.Odds, odds => Odds = begun == rehearsal ? odds : Odds);
    }

    /// <summary>The squad or the stage is another one now.</summary>
    public void Forget()
    {
        rehearsal?.Stop();
        rehearsal = null;
        Odds = BattleOdds.Unknown;
    }
}
