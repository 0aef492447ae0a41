using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>Somebody who waits for the squad.</summary>
public sealed class EnemyItemModel(EnemyData data) : BindableObject
{
    public string IconName => data.IconName;

    public string? Name => Localization.Instance.Get(data.Name);

    public bool IsBoss => data.Type == EnemyType.Boss;
}
