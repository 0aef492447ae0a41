/*
 * Stages of an item's countdown; a default value is already CountDown.
 */
namespace Drossmere.Game.Data;

public enum AdsItemState
{
    CountDown,
    CountDownComplete,
    Finish,
}
