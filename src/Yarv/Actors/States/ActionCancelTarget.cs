using System;

namespace Yarv;

/// <summary>What may cut an action short.</summary>
[Flags]
public enum ActionCancelTarget
{
    None = 0,

    /// <summary>The next attack.</summary>
    Attack = 1,

    /// <summary>Running off.</summary>
    Move = 2,

    /// <summary>A roll, a jump or a crouch.</summary>
    RollGuard = 4,
}
