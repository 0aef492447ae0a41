/*
 * Tracks an offer's wait; saves hold these names as text, so a renamed member makes older
 * documents unreadable.
 */
namespace Drossmere.Rules.Data;

public enum AdsItemState
{
    CountDown,
    CountDownComplete,
    Finish,
}
