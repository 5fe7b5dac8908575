/*
 * Offers two choices; Move, being zero, is the default value.
 */
namespace Vistrel.Conditions.YarvCharacter;

public enum LockType
{
    Move,
    Skill,
}
