using System;

namespace Yarv.WebAPI.Model;

/// <summary>Whom an attack may affect.</summary>
[Flags]
[ModelEnum]
public enum AttackTarget
{
    None = 0,

    /// <summary>The attacker.</summary>
    Myself = 1,

    /// <summary>The attacker's team.</summary>
    Friend = 2,

    FriendAndMyself = 3,

    /// <summary>The other characters of the player's party.</summary>
    SubMember = 4,

    OwnDeck = 5,
    FriendAndOwnDeck = 7,
    Enemy = 8,
    All = 15,
}
