/*
 * Answers questions about single bits of ForbidMoveType, for callers such as the MoveType setter
 * of CharacterStateParams. A clear bit means allowed, except with ZeroVelocity, where a set bit
 * means yes.
 */
namespace Yarv;

public static class ForbidMoveTypeExtension
{
    /// <summary>
    /// Walk and Roll together make 5: walking is out, while 5 &amp; 2 is 0, so running is allowed.
    /// </summary>
    public static bool IsWalkable(this ForbidMoveType type) => (type & ForbidMoveType.Walk) == 0;

    public static bool IsRunable(this ForbidMoveType type) => (type & ForbidMoveType.Run) == 0;

    public static bool IsRollable(this ForbidMoveType type) => (type & ForbidMoveType.Roll) == 0;

    public static bool IsZeroVelocity(this ForbidMoveType type) => (type & ForbidMoveType.ZeroVelocity) != 0;

    public static bool IsMovableInAttack(this ForbidMoveType type) => (type & ForbidMoveType.AttackMove) == 0;

    /// <summary>Whether any way of moving is left.</summary>
    public static bool IsMovable(this ForbidMoveType type) => type.IsWalkable() || type.IsRunable();

    /// <summary>
    /// Stop and Force have no flag against them and always pass.
    /// </summary>
    public static bool IsMovable(this ForbidMoveType type, CharacterMoveType moveType) => moveType switch
    {
        CharacterMoveType.Run => type.IsRunable(),
        CharacterMoveType.Walk => type.IsWalkable(),
        _ => true,
    };
}
