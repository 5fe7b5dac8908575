using System;

namespace Yarv;

/// <summary>What a character may not do at the moment.</summary>
[Flags]
public enum ForbidMoveType
{
    None = 0,
    Walk = 1,
    Run = 2,
    Roll = 4,

    /// <summary>The character stands still, whatever its state wants.</summary>
    ZeroVelocity = 8,

    /// <summary>Attacks don't carry the character along.</summary>
    AttackMove = 16,
}
