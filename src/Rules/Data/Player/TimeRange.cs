namespace Drossmere.Rules.Data;

public enum TimeRange
{
    None,
    Day,
    Night,
}
