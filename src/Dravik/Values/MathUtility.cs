using System;
using System.Numerics;

namespace Dravik;

/// <summary>Rounds to two decimals.</summary>
public static class MathUtility
{
    public static float FloorEx(float value) => MathF.Floor(value * 100) / 100;

    public static Vector2 FloorEx(Vector2 value) => new(FloorEx(value.X), FloorEx(value.Y));

    public static float CeilEx(float value) => MathF.Ceiling(value * 100) / 100;

    public static Vector2 CeilEx(Vector2 value) => new(CeilEx(value.X), CeilEx(value.Y));

    /// <summary>A half goes to the even digit.</summary>
    public static float RoundEx(float value) => MathF.Round(value * 100) / 100;

    public static Vector2 RoundEx(Vector2 value) => new(RoundEx(value.X), RoundEx(value.Y));

    /// <summary>Both ends belong to the range.</summary>
    public static bool IsRange(float value, float from, float to) => from <= value && value <= to;
}
