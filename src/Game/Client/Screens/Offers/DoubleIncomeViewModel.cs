/*
 * Runs the double income boost on the record and the clock of its base class, and has each floor
 * model announce all its properties anew whenever the boost starts or ends.
 */
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Screens.Offers;

/// <summary>All gold counts twice.</summary>
public sealed class DoubleIncomeViewModel() : BoostViewModel(AdCategory.DoubleIncome, TimeSpan.FromMinutes(Config.MaxDoubleIncomeMinutes), static ends => ends.DoubleIncomeDate)
{
    /// <summary>Whatever shows an income shows another one now.</summary>
    protected override void OnRunningChanged()
    {
        foreach (var floor in ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values)
        {
            floor.PublicNotifyAllPropertiesChanged();
        }
    }
}
