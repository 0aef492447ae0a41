/*
 * Tells how far a character is available; new items start at None.
 */
namespace Drossmere.Rules.Data;

public enum CharacterState
{
    None,
    Lock,
    Unlock,
    Dead,
}
