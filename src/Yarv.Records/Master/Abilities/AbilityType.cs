/*
 * Numbers the kinds of ability from 1, so an unset 0 matches none; MasterAbility.Type holds the
 * number as a plain int.
 */
namespace Yarv.WebAPI.Model;

public enum AbilityType
{
    Battle = 1,
    Life = 2,
    UniqueBattle = 3,
    UniqueLife = 4,
    Job = 5,
}
