namespace Yarv;

/// <summary>A place on the stage of a talk. Scripts write it as LS, LM, C, RM, RS, LO1 to LO5, RO1 to RO5 or CB.</summary>
public enum TargetPosition
{
    LeftSub = 0,
    Left = 1,
    Center = 2,
    Right = 3,
    RightSub = 4,
    LeftOut1 = 5,
    LeftOut2 = 6,
    LeftOut3 = 7,
    LeftOut4 = 8,
    LeftOut5 = 9,
    RightOut1 = 10,
    RightOut2 = 11,
    RightOut3 = 12,
    RightOut4 = 13,
    RightOut5 = 14,
    CenterBack = 15,
    TargetPositionMax = 16,
}
