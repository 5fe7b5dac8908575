using System;
using System.Globalization;

namespace Yarv;

/// <summary>
/// One line of a talk's script, cut at its commas: the command, a place on the stage, a target, three parameters, and from
/// <see cref="Value"/> on what the command needs besides. A missing cell is empty, and one that isn't a number counts as none.
/// </summary>
public sealed record TalkLine(string[] Cells)
{
    public const int Position = 1, Target = 2, Param1 = 3, Param2 = 4, Param3 = 5, Value = 6;

    static readonly string[] Codes = ["LS", "LM", "C", "RM", "RS", "LO1", "LO2", "LO3", "LO4", "LO5", "RO1", "RO2", "RO3", "RO4", "RO5", "CB"];

    public string Command => Cells[0];

    public string this[int cell] => cell < Cells.Length ? Cells[cell] : "";

    /// <summary>The line goes on behind the cell: the last one, after a line's closing comma, never counts.</summary>
    public bool Holds(int cell) => Cells.Length >= cell + 2;

    /// <summary>A place that isn't written counts as the middle.</summary>
    public static TargetPosition GetTagetPosition(string code) =>
        Array.IndexOf(Codes, code) is var place and >= 0 ? (TargetPosition)place : TargetPosition.Center;

    /// <summary>All places that are named anywhere in the text.</summary>
    public static TargetPositionFlag GetTagetPositionFlag(string codes)
    {
        var places = codes.Contains("ALL") ? TargetPositionFlag.All : TargetPositionFlag.None;
        for (var place = 0; place < Codes.Length; place++)
            if (codes.Contains(Codes[place]))
                places |= (TargetPositionFlag)(1 << place);
        return places;
    }

    public TargetPosition Place(int cell = Position) => GetTagetPosition(this[cell]);

    public TargetPositionFlag Places(int cell = Position) => GetTagetPositionFlag(this[cell]);

    public int Int(int cell, int otherwise = 0) =>
        int.TryParse(this[cell], out var number) ? number : otherwise;

    public float Float(int cell, float otherwise = 0) =>
        float.TryParse(this[cell], NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : otherwise;

    /// <summary>TRUE in any letter case, or FALSE.</summary>
    public bool Flag(int cell, bool otherwise = false) => bool.TryParse(this[cell], out var flag) ? flag : otherwise;

    public bool IsEmpty(int cell) => this[cell] is "" or "-";

    /// <summary>A number without which the line makes no sense.</summary>
    public float Needed(int cell) => float.TryParse(this[cell], NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw Wrong(cell, "a number");

    /// <summary>The name of an enumeration's value.</summary>
    public T Name<T>(int cell) where T : struct, Enum =>
        Enum.TryParse<T>(this[cell], out var value) ? value : throw Wrong(cell, string.Join(", ", Enum.GetNames<T>()));

    FormatException Wrong(int cell, string wanted) =>
        new($"'{this[cell]}' in cell {cell} of '{string.Join(',', Cells)}' has to be one of these: {wanted}");
}
