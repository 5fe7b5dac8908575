/*
 * Holds the joint positions of a figure for each stance, as plain coordinates with negative y
 * upwards. Each limb is a Bend of three points, from the body outwards, and there is one for the
 * far and one for the near side. Wave and Counter are copies that move one arm, so a change to
 * Front reaches them too.
 */
namespace Yarv.SampleWorld;

/// <summary>Where a figure's joints are. Feet stand at y = 0; side views face right.</summary>
public sealed record Pose
{
    /// <summary>Facing the viewer.</summary>
    public static readonly Pose Front = new()
    {
        LegFar = new(-12, -96, -14, -56, -15, -18), LegNear = new(12, -96, 14, -56, 15, -18),
        ArmFar = new(-27, -168, -38, -142, -43, -114), ArmNear = new(27, -168, 38, -142, 43, -114),
    };

    public static readonly Pose Side = new()
    {
        IsSide = true, WeaponTurn = 38,
        LegFar = new(5, -96, 8, -56, 6, -18), LegNear = new(-4, -96, -4, -56, -8, -18),
        ArmFar = new(9, -166, 17, -141, 22, -115), ArmNear = new(-7, -166, -13, -140, -7, -113),
    };

    /// <summary>
    /// Both legs end above the -18 at which they end in Front, so neither foot touches the ground.
    /// </summary>
    public static readonly Pose Run = new()
    {
        IsSide = true, Lean = 9, FootFar = 62, FootNear = -16, WeaponTurn = 118,
        LegFar = new(4, -96, -10, -62, -41, -46), LegNear = new(-2, -96, 26, -74, 32, -34),
        ArmFar = new(12, -164, 33, -148, 47, -166), ArmNear = new(-8, -164, -32, -146, -26, -120),
    };

    public static readonly Pose Jump = new()
    {
        IsSide = true, Lean = -4, FootFar = -6, FootNear = 38, WeaponTurn = -24,
        LegFar = new(5, -96, 24, -78, 20, -42), LegNear = new(-4, -94, -16, -58, -40, -34),
        ArmFar = new(10, -166, 32, -176, 44, -200), ArmNear = new(-7, -166, -32, -170, -50, -192),
    };

    public static readonly Pose Slash = new()
    {
        IsSide = true, Lean = 8, FootFar = 14, FootNear = -4, WeaponTurn = 84,
        LegFar = new(4, -94, -16, -60, -34, -20), LegNear = new(-2, -94, 26, -64, 30, -19),
        ArmFar = new(10, -164, -8, -146, -22, -126), ArmNear = new(-6, -164, 22, -158, 50, -160),
    };

    /// <summary>
    /// Must stay below Front, and Counter below Wave, because static fields are initialised in the
    /// order of the text and each copy reads the one before.
    /// </summary>
    public static readonly Pose Wave = Front with { ArmNear = new(27, -168, 50, -158, 62, -188) };

    /// <summary>Arms on a counter, one hand raised.</summary>
    public static readonly Pose Counter = Wave with { ArmFar = new(-27, -168, -44, -146, -34, -120) };

    /// <summary>
    /// Front, Wave and Counter leave this false.
    /// </summary>
    public bool IsSide { get; init; }
    public Bend LegFar { get; init; }
    public Bend LegNear { get; init; }
    public Bend ArmFar { get; init; }
    public Bend ArmNear { get; init; }

    /// <summary>Degrees that each foot points up or down.</summary>
    public float FootFar { get; init; }
    /// <summary>
    /// Zero unless a pose sets it, as in Front and Side.
    /// </summary>
    public float FootNear { get; init; }

    /// <summary>Degrees that the upper body leans forward.</summary>
    public float Lean { get; init; }

    /// <summary>
    /// The default serves Front, Wave and Counter; each side view sets its own turn.
    /// </summary>
    public float WeaponTurn { get; init; } = 158;
}
