namespace Yarv;

/// <summary>How an action of a timeline ends. Those that loop or hold go on until what they are named for has happened.</summary>
public enum ActionFinishType
{
    None = 0,
    Loop = 1,

    /// <summary>Holds its last picture until the character stands on the ground.</summary>
    ClampGround = 2,

    LoopWall = 3,
    LoopGround = 4,

    /// <summary>Until the character has come to its move point.</summary>
    LoopMovePoint = 5,

    /// <summary>Holds its last picture until the character is told to go on.</summary>
    Clamp = 6,

    /// <summary>Ends with its time, or as soon as the character stands on the ground.</summary>
    EndOrGround = 7,

    LoopWallGround = 8,
}
