/*
 * States of a character; None is 0, so unset differs from Lock.
 */
namespace Drossmere.Game.Data;

public enum CharacterState
{
    None,
    Lock,
    Unlock,
    Dead,
}
