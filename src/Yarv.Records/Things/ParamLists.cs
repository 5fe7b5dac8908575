using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Yarv;

/// <summary>
/// What a placed thing is told, as messages and stored fields hold it: a list for each type of value, where a parameter is known by its place
/// alone. <see cref="BaseEventParams"/> go through them by <see cref="Next(ref int)"/>, in the same way to read and to write.
/// </summary>
public sealed class ParamLists(List<int> ints, List<float> floats, List<string> texts, List<bool> flags, List<Vector2> points)
{
    /// <summary>Stands for the number of rows where the record doesn't tell it: they are all that there is.</summary>
    public const int All = int.MaxValue;

    int nextInt;
    int nextFloat;
    int nextText;
    int nextFlag;
    int nextPoint;
    bool hasRead;

    public bool IsWriting { get; private set; }

    /// <summary>What older records don't have yet stays as the kind has it at first.</summary>
    public T Read<T>() where T : BaseEventParams, new()
    {
        var read = new T();
        Pass(read, false);
        return read;
    }

    public void Write(BaseEventParams told) => Pass(told, true);

    public ParamLists Next(ref int value) => Next(ints, ref nextInt, ref value);

    public ParamLists Next<T>(ref T value) where T : struct, Enum => Next(ref Unsafe.As<T, int>(ref value));

    public ParamLists Next(ref float value) => Next(floats, ref nextFloat, ref value);

    public ParamLists Next(ref string value) => Next(texts, ref nextText, ref value);

    public ParamLists Next(ref bool value) => Next(flags, ref nextFlag, ref value);

    public ParamLists Next(ref Vector2 value) => Next(points, ref nextPoint, ref value);

    /// <summary>A point that stands among the numbers.</summary>
    public ParamLists NextPair(ref Vector2 value) => Next(ref value.X).Next(ref value.Y);

    /// <summary>How many there are, then each of them.</summary>
    public ParamLists Next(List<int> values) => Next(values, NextCount(values.Count));

    public ParamLists Next(List<int> values, int count) => Next(values, count, static (ParamLists lists, ref int value) => lists.Next(ref value));

    public ParamLists Next(List<string> values, int count) =>
        Next(values, count, static (ParamLists lists, ref string value) => lists.Next(ref value));

    /// <summary>Rows of several parameters each.</summary>
    /// <param name="count">Records may claim more rows than they have.</param>
    public ParamLists Next<T>(List<T> rows, int count, PassRow<T> pass)
    {
        if (IsWriting)
            foreach (var row in rows)
            {
                var written = row;
                pass(this, ref written);
            }
        else
        {
            rows.Clear();
            while (rows.Count < count)
            {
                (var row, hasRead) = (default(T)!, false);
                pass(this, ref row);
                if (!hasRead)
                    break;
                rows.Add(row);
            }
        }

        return this;
    }

    /// <summary>The number of rows that follow, where something else stands between.</summary>
    public int NextCount(int count)
    {
        Next(ref count);
        return count;
    }

    /// <summary>Passes over numbers that the record has and nobody here knows.</summary>
    internal ParamLists SkipInts(int count)
    {
        nextInt += IsWriting ? count : Math.Clamp(count, 0, ints.Count);
        return this;
    }

    /// <summary>The first flag is written by whoever places the thing, and only tools read it.</summary>
    internal void SkipFlag() => nextFlag++;

    void Pass(BaseEventParams told, bool isWriting)
    {
        IsWriting = isWriting;
        (nextInt, nextFloat, nextText, nextFlag, nextPoint) = (0, 0, 0, 0, 0);
        told.Pass(this);
    }

    ParamLists Next<T>(List<T> list, ref int place, ref T value)
    {
        if (IsWriting)
        {
            while (list.Count <= place)
                list.Add(default!);
            list[place] = value;
        }
        else if (place < list.Count)
            (value, hasRead) = (list[place], true);
        place++;
        return this;
    }

    public delegate void PassRow<T>(ParamLists lists, ref T row);
}
