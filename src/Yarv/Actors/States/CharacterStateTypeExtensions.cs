/*
 * Sorts state types into the groups that other code asks about, so that the membership of a group
 * is kept in one place. The answers depend on the type alone, and some groups are built from
 * others.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Most groups list their members, so a new type belongs to none of those until it is added.
/// IsTurnable and IsOpenableSkillButtons list exceptions instead, and accept a new type at once.
/// </summary>
public static class CharacterStateTypeExtensions
{
    /// <summary>The character has time for an emotion.</summary>
    public static bool IsEmotionable(this CharacterStateType type) => type is CharacterStateType.Idle or CharacterStateType.Unbalance;

    /// <summary>The pad may turn the character round.</summary>
    public static bool IsTurnable(this CharacterStateType type) => !type.IsDamageMotion() && type != CharacterStateType.Rope;

    /// <summary>
    /// Rope itself is included, so the answer remains true for a character that already hangs on
    /// one.
    /// </summary>
    public static bool IsCatchableRope(this CharacterStateType type) => type
        is CharacterStateType.Idle or CharacterStateType.Walk or CharacterStateType.Run
        or CharacterStateType.Jump or CharacterStateType.Fall or CharacterStateType.Rope;

    /// <summary>
    /// IsTurnable builds on this: a type added here can no longer be turned by the pad.
    /// </summary>
    public static bool IsDamageMotion(this CharacterStateType type) => type
        is CharacterStateType.Damaged or CharacterStateType.Dying or CharacterStateType.HitBack or CharacterStateType.Down;

    public static bool IsOpenableSkillButtons(this CharacterStateType type) => type is not (CharacterStateType.Rope or CharacterStateType.Fishing);

    /// <summary>The character moves on its feet.</summary>
    public static bool IsMoving(this CharacterStateType type) => type
        is CharacterStateType.Walk or CharacterStateType.Run or CharacterStateType.CrouchWalk;

    /// <summary>Ailments do nothing.</summary>
    public static bool IsInvalidBadEnchant(this CharacterStateType type) => type == CharacterStateType.Charge;

    /// <summary>The character is too busy for what it touches.</summary>
    public static bool IsTouchEvent(this CharacterStateType type) => type is CharacterStateType.SkillAttack or CharacterStateType.Emotion;

    /// <summary>
    /// Narrower than IsNormalAttackState: attacks from a jump or a dive are left out.
    /// </summary>
    public static bool IsComboNormalAttackState(this CharacterStateType type) => type
        is CharacterStateType.NormalAttack or CharacterStateType.RollingAttack;

    public static bool IsNormalAttackState(this CharacterStateType type) => type
        is CharacterStateType.NormalAttack or CharacterStateType.JumpAttack or CharacterStateType.DiveAttack or CharacterStateType.RollingAttack;

    /// <summary>
    /// Charge counts here although it is no normal attack, so a winding-up enemy is already
    /// attacking.
    /// </summary>
    public static bool IsAllAttackState(this CharacterStateType type) =>
        type.IsNormalAttackState() || type is CharacterStateType.SkillAttack or CharacterStateType.Charge;
}
