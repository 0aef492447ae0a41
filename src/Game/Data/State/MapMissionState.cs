/*
 * Progress of a map mission; None, at 0, comes before Doing.
 */
namespace Drossmere.Game.Data;

public enum MapMissionState
{
    None,
    Doing,
    Complete,
}
