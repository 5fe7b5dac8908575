/*
 * Compares the number in AttackId with that of CheckState, so 1 matches Dps and 2 matches All.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>That special attack is due.</summary>
public sealed class CheckSpecialAttack : Condition
{
    [Stored] public AttackState CheckState;
    [Stored] public FsmInt AttackId = new();

    public override bool Validate() => AttackId.Value == (int)CheckState;
}
