using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>A kind of chip that the ground of every location has.</summary>
/// <param name="Picture">What the picture is called after the location's paper.</param>
/// <param name="Points">The line that blocks, its free side left of the way along it; none inside of the ground.</param>
sealed record ChipKind(string Picture, params Vector2[] Points)
{
    static readonly Vector2 LowerLeft = new(-0.5f, -0.5f), LowerRight = new(0.5f, -0.5f);
    static readonly Vector2 UpperLeft = new(-0.5f, 0.5f), UpperRight = new(0.5f, 0.5f);

    public static readonly ChipKind Top = new("top", UpperLeft, UpperRight) { IsTurf = true, IsOpaque = true, HasOdd = true };

    // One climbs up the side of a ledge only because it is no ceiling.
    public static readonly ChipKind LeftEnd = new("top_left", LowerLeft, UpperLeft, UpperRight) { IsCeiling = false };
    public static readonly ChipKind RightEnd = new("top_right", UpperLeft, UpperRight, LowerRight) { IsCeiling = false };

    public static readonly ChipKind SlopeUp = new("slope_up", LowerLeft, UpperRight) { IsSlope = true };
    public static readonly ChipKind SlopeDown = new("slope_down", UpperLeft, LowerRight) { IsSlope = true };
    public static readonly ChipKind BelowSlopeUp = new("slope_up_below") { IsOpaque = true };
    public static readonly ChipKind BelowSlopeDown = new("slope_down_below") { IsOpaque = true };
    public static readonly ChipKind Floor = new("platform", UpperLeft, UpperRight) { IsFloor = true };
    public static readonly ChipKind FloorLeft = new("platform_left", UpperLeft, UpperRight) { IsFloor = true };
    public static readonly ChipKind FloorRight = new("platform_right", UpperLeft, UpperRight) { IsFloor = true };
    public static readonly ChipKind Bridge = new("platform", UpperLeft, UpperRight);
    public static readonly ChipKind Ceiling = new("ceiling", LowerRight, LowerLeft);

    /// <summary>From the card under the surface to the deepest. The same for the walls.</summary>
    public static readonly ChipKind[] Inside = [.. Depths(depth => new($"inside_{depth}") { IsOpaque = true, HasOdd = true })];

    /// <summary>Free on the left.</summary>
    public static readonly ChipKind[] LeftWall =
        [.. Depths(depth => new($"wall_left_{depth}", LowerLeft, UpperLeft) { IsCeiling = false })];

    public static readonly ChipKind[] RightWall =
        [.. Depths(depth => new($"wall_right_{depth}", UpperRight, LowerRight) { IsCeiling = false })];

    public static readonly IReadOnlyList<ChipKind> All =
    [
        Top, LeftEnd, RightEnd, SlopeUp, SlopeDown, BelowSlopeUp, BelowSlopeDown, Floor, FloorLeft, FloorRight, Bridge, Ceiling,
        .. Inside, .. LeftWall, .. RightWall,
    ];

    /// <summary>Its place in the list, from 1 on.</summary>
    public int Number => field == 0 ? field = All.ToList().IndexOf(this) + 1 : field;

    /// <summary>Without a clear pixel.</summary>
    public bool IsOpaque { get; init; }

    /// <summary>Every other cell has a picture of its own, like the fields of a chessboard.</summary>
    public bool HasOdd { get; init; }

    public bool IsCeiling { get; init; } = true;

    public bool IsSlope { get; init; }

    /// <summary>One stands on it, but passes from below.</summary>
    public bool IsFloor { get; init; }

    /// <summary>Grass grows there.</summary>
    public bool IsTurf { get; init; }

    static IEnumerable<ChipKind> Depths(System.Func<int, ChipKind> make) => Enumerable.Range(0, ChipPictures.Depths).Select(make);
}
