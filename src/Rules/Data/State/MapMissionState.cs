/*
 * Orders an exploration's course; None comes first, so a new MapMissionMessage starts there.
 */
namespace Drossmere.Rules.Data;

public enum MapMissionState
{
    None,
    Doing,
    Complete,
}
