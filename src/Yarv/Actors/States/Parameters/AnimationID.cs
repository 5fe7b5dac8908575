/*
 * Turns names into CRC-32 numbers once, when the type is initialised, so that callers pass
 * integers to the animator. RaccoonDogStateJump plays JumpRise by such a number, and
 * CharacterStateParams sends its values under others. Each string must match the animator's own
 * name letter for letter, as a mistyped one still compiles and yields another number.
 */
using Engine;

namespace Yarv;

/// <summary>States and parameters of animators, as the engine addresses them.</summary>
public static class AnimationID
{
    public static readonly int Action = Crc32.Of("Action");
    public static readonly int Charge = Crc32.Of("Charge");
    public static readonly int Climb = Crc32.Of("Climb");
    public static readonly int CrouchWalk = Crc32.Of("CrouchWalk");
    public static readonly int Damaged = Crc32.Of("Damaged");
    public static readonly int Dead = Crc32.Of("Dead");
    public static readonly int GetUp = Crc32.Of("GetUp");
    public static readonly int Idle = Crc32.Of("Idle");
    public static readonly int JumpFall = Crc32.Of("JumpFall");
    public static readonly int JumpRise = Crc32.Of("JumpRise");
    public static readonly int Roll = Crc32.Of("Roll");
    public static readonly int Run = Crc32.Of("Run");
    public static readonly int StanMode = Crc32.Of("StanMode");
    public static readonly int Target = Crc32.Of("Target");
    public static readonly int TargetLeft = Crc32.Of("TargetLeft");
    public static readonly int TargetRight = Crc32.Of("TargetRight");
    public static readonly int Unbalance = Crc32.Of("Unbalance");
    public static readonly int Walk = Crc32.Of("Walk");

    /// <summary>
    /// The string begins with a small letter, unlike the field. The hash depends on case, so
    /// evening it out would address something else.
    /// </summary>
    public static readonly int HitWall = Crc32.Of("hitWall");
    public static readonly int IsActive = Crc32.Of("IsActive");
    public static readonly int IsCrouching = Crc32.Of("IsCrouching");
    public static readonly int IsEndAction = Crc32.Of("IsEndAction");
    public static readonly int IsGripRope = Crc32.Of("IsGripRope");
    public static readonly int IsGround = Crc32.Of("IsGround");
    public static readonly int IsGuard = Crc32.Of("IsGuard");
    public static readonly int IsOutGround = Crc32.Of("IsOutGround");
    /// <summary>
    /// Gets 1 for a run, 0.5 for a walk and 0 otherwise.
    /// </summary>
    public static readonly int MoveRate = Crc32.Of("MoveRate");
    /// <summary>
    /// Sent as an integer: 0 normal, 1 pinch, 2 phone.
    /// </summary>
    public static readonly int StayType = Crc32.Of("StayType");
    public static readonly int VelocityY = Crc32.Of("VelocityY");
}
