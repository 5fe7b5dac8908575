using System;

namespace Engine;

/// <summary>Sorts numbered keys, equal ones in the order of their numbers, one byte at a time; bytes that all keys share cost nothing.</summary>
sealed class KeySorter
{
    readonly int[] starts = new int[256];
    ulong[] keys = new ulong[1024];
    int[] order = new int[1024];
    int[] other = new int[1024];

    public void Set(int number, ulong key)
    {
        if (number == keys.Length)
        {
            Array.Resize(ref keys, number * 2);
            Array.Resize(ref order, number * 2);
            Array.Resize(ref other, number * 2);
        }

        keys[number] = key;
    }

    /// <summary>The numbers from 0 to the count, by their keys; valid until the next call.</summary>
    public ReadOnlySpan<int> Sort(int count)
    {
        ulong differing = 0;
        var inOrder = true;
        for (var i = 0; i < count; i++)
        {
            order[i] = i;
            differing |= keys[i] ^ keys[0];
            inOrder &= i == 0 || keys[i - 1] <= keys[i];
        }

        for (var shift = 0; shift < 64 && !inOrder; shift += 8)
            if ((differing >> shift & 0xFF) != 0)
                SortByte(count, shift);
        return order.AsSpan(0, count);
    }

    void SortByte(int count, int shift)
    {
        Array.Clear(starts);
        for (var i = 0; i < count; i++)
            starts[(byte)(keys[i] >> shift)]++;
        var next = 0;
        for (var i = 0; i < 256; i++)
            (starts[i], next) = (next, next + starts[i]);
        for (var i = 0; i < count; i++)
        {
            var number = order[i];
            other[starts[(byte)(keys[number] >> shift)]++] = number;
        }

        (order, other) = (other, order);
    }
}
