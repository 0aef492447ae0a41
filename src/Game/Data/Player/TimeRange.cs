/*
 * Day or night; None, at 0, stands for neither of them.
 */
namespace Drossmere.Game.Data;

public enum TimeRange
{
    None,
    Day,
    Night,
}
