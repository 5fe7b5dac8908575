namespace Yarv;

/// <summary>In which order a panel visits its points. By number in records.</summary>
public enum FloorMoveType
{
    Stop = 0,

    /// <summary>To the last point and back the same way.</summary>
    Line = 1,

    /// <summary>From the last point on to the first.</summary>
    Loop = 2,

    Random = 3,
}
