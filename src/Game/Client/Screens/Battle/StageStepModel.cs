using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>A stage as a step on the way through its place.</summary>
public sealed class StageStepModel(ChallengeMissionItemModel stage, int number, bool isCurrent) : BindableObject
{
    public int Number => number;

    public bool IsCurrent => isCurrent;

    public bool IsWon => !isCurrent && stage.State is MissionState.Completed or MissionState.Claimed;

    public bool IsAhead => !isCurrent && !IsWon;

    /// <summary>It leaves a chest.</summary>
    public bool HasTreasure => !IsWon && stage.NestData.TreasureConfigID.Length > 0;

    /// <summary>Face of the boss, if one waits there.</summary>
    public string BossIconName { get; } = GameDataSet.Instance.GetMissionConfigData(stage.NestData.SceneConfig)?.EnemyList
        .Select(static id => GameDataSet.Instance.GetEnemyData(id)).FirstOrDefault(static enemy => enemy is { Type: EnemyType.Boss })?.IconName ?? "";

    public bool HasBoss => BossIconName.Length > 0;
}
