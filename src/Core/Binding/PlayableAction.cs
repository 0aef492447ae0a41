/*
 * Names what a PlayableTrigger passes to its listeners when invoked.
 */
namespace Drossmere.Core;

public enum PlayableAction
{
    Play = 0,
    Stop = 1,
    Pause = 2,
    Resume = 3,
    Callback = 4,
    MapEffectPlay = 5,
}
