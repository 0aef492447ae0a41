using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Server;

/// <summary>Counts what the player does up to the target of a mission.</summary>
/// <param name="record">Keeps the progress.</param>
/// <param name="rule">What is counted, and how.</param>
/// <param name="targetID">Which room level, tutorial stage and the like counts; 0 for any.</param>
public sealed class Mission(IMissionMessage record, KPIConfig rule, int targetValue, int targetID, Action completed)
{
    public IMissionMessage Record => record;

    public bool Completed => rule.Function switch
    {
        KPICompleteFunction.Less => record.CurrentValue < targetValue,
        KPICompleteFunction.LessEqual => record.CurrentValue <= targetValue,
        KPICompleteFunction.Greater => record.CurrentValue > targetValue,
        KPICompleteFunction.GreaterEqual => record.CurrentValue >= targetValue,
        KPICompleteFunction.Equal => record.CurrentValue == targetValue,
        KPICompleteFunction.NotEqual => record.CurrentValue != targetValue,
        KPICompleteFunction.Always => true,
        _ => false,
    };

    /// <summary>Counts an event if it is for this mission; true when that has moved it.</summary>
    public bool ReceiveEvent(KPIType type, int id, int value)
    {
        if (type != rule.Type || (targetID != 0 && targetID != id) || record.State == MissionState.Lock)
        {
            return false;
        }

        var before = record.CurrentValue;
        record.CurrentValue = rule.Operation switch
        {
            KPIValueOperation.Add => (int)Math.Clamp((long)record.CurrentValue + value, int.MinValue, int.MaxValue),
            KPIValueOperation.Overwrite => value,
            KPIValueOperation.OverTop => Math.Max(record.CurrentValue, value),
            KPIValueOperation.EqualOverwrite when value == targetValue => value,
            _ => record.CurrentValue,
        };
        return record.CurrentValue != before;
    }

    public void OnComplete()
    {
        record.State = MissionState.Completed;
        completed();
    }
}
