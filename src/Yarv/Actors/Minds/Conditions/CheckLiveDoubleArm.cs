/*
 * Asks a golem whether the arm pairs that Position picks are there; another kind of character
 * fails.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The golem has both arms of a pair.</summary>
public sealed class CheckLiveDoubleArm : CharacterCondition
{
    [Stored] public ArmsPosition Position;

    public enum ArmsPosition
    {
        Under,
        Upper,

        /// <summary>All four.</summary>
        Double,
    }

    /// <summary>
    /// Each line lets the pair pass that isn't asked for: Upper skips the under arms, Under the
    /// upper ones, and Double tests both.
    /// </summary>
    protected override bool Validate(Character chara) => chara is Golem golem
        && (Position == ArmsPosition.Upper || golem.CheckLiveUnderTwinArms())
        && (Position == ArmsPosition.Under || golem.CheckLiveUpperTwinArms());
}
