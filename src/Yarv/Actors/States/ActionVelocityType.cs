namespace Yarv;

/// <summary>When an action carries its character along.</summary>
public enum ActionVelocityType
{
    None = 0,
    Force = 1,

    /// <summary>Up to the target; without one, as far as it goes.</summary>
    ToTargetOrForce = 2,

    /// <summary>Up to the target; without one, not at all.</summary>
    ToTargetOrNone = 3,

    OnlyNoneTarget = 4,
}
