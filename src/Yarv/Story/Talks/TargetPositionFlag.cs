/*
 * Gives each place of TargetPosition one bit, at the index of its number, so that several fit in
 * one value. The numbers must differ and stay within 0 to 31, since an int shift wraps: 32 would
 * share the bit of 0.
 */
using System;

namespace Yarv;

/// <summary>Several places on the stage of a talk.</summary>
[Flags]
public enum TargetPositionFlag
{
    None = 0,
    LeftSub = 1 << TargetPosition.LeftSub,
    Left = 1 << TargetPosition.Left,
    Center = 1 << TargetPosition.Center,
    Right = 1 << TargetPosition.Right,
    RightSub = 1 << TargetPosition.RightSub,
    LeftOut1 = 1 << TargetPosition.LeftOut1,
    LeftOut2 = 1 << TargetPosition.LeftOut2,
    LeftOut3 = 1 << TargetPosition.LeftOut3,
    LeftOut4 = 1 << TargetPosition.LeftOut4,
    LeftOut5 = 1 << TargetPosition.LeftOut5,
    RightOut1 = 1 << TargetPosition.RightOut1,
    RightOut2 = 1 << TargetPosition.RightOut2,
    RightOut3 = 1 << TargetPosition.RightOut3,
    RightOut4 = 1 << TargetPosition.RightOut4,
    RightOut5 = 1 << TargetPosition.RightOut5,
    CenterBack = 1 << TargetPosition.CenterBack,
    LeftAll = LeftSub | Left,
    RightAll = Right | RightSub,
    /// <summary>
    /// Leaves out the LeftOut and RightOut places, so a test against it misses them.
    /// </summary>
    All = LeftAll | Center | RightAll | CenterBack,
}
