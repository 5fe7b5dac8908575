/*
 * Chainable helpers that write digits and lower-case letters straight into a StringBuilder and
 * return that same builder.
 */
using System;
using System.Text;

namespace Dravik;

/// <summary>Builds names without texts in between.</summary>
public static class StringBufferLowmemoryExtensions
{
    public static StringBuilder Capacity(this StringBuilder builder, int capacity)
    {
        builder.EnsureCapacity(capacity);
        return builder;
    }

    /// <summary>Appends exactly the last digits of a number that is not negative, with leading zeros.</summary>
    public static StringBuilder AppendZeroFormattedValue(this StringBuilder builder, int value, int digits)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(value);
        // Keeps the stack buffer below to at most 64 characters.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(digits, 64);
        Span<char> text = stackalloc char[digits];
        // Fills from the right and drops higher digits: with 3 digits, 1234 gives 234 and 7 gives
        // 007.
        for (var i = digits - 1; i >= 0; i--, value /= 10)
            text[i] = (char)('0' + value % 10);
        return builder.Append(text);
    }

    public static StringBuilder AppendLower(this StringBuilder builder, string text) => builder.AppendLower(text, 0, text.Length);

    public static StringBuilder AppendLower(this StringBuilder builder, string text, int start, int count)
    {
        // Invariant casing gives the same result under every culture, and the span spares a
        // substring.
        foreach (var letter in text.AsSpan(start, count))
            builder.Append(char.ToLowerInvariant(letter));
        return builder;
    }
}
