/*
 * An immutable triple. Both operators and the untyped Equals lead to the typed one, which compares
 * each item with its type's default comparer, so items may be null.
 */
using System;
using System.Collections.Generic;

namespace Dravik;

/// <summary>Three values that are equal, and hash alike, item by item.</summary>
public sealed class Tuple<T1, T2, T3>(T1 item1, T2 item2, T3 item3) : IEquatable<Tuple<T1, T2, T3>>
{
    public readonly T1 Item1 = item1;
    public readonly T2 Item2 = item2;
    public readonly T3 Item3 = item3;

    public static Tuple<T1, T2, T3> Default => new(default!, default!, default!);

    /// <summary>
    /// Tests the left side with "is null", since "== null" would call this operator again. Two
    /// nulls are equal.
    /// </summary>
    public static bool operator ==(Tuple<T1, T2, T3>? a, Tuple<T1, T2, T3>? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(Tuple<T1, T2, T3>? a, Tuple<T1, T2, T3>? b) => !(a == b);

    public bool Equals(Tuple<T1, T2, T3>? other) =>
        other is not null
        && EqualityComparer<T1>.Default.Equals(Item1, other.Item1)
        && EqualityComparer<T2>.Default.Equals(Item2, other.Item2)
        && EqualityComparer<T3>.Default.Equals(Item3, other.Item3);

    public override bool Equals(object? other) => Equals(other as Tuple<T1, T2, T3>);

    /// <summary>
    /// A null item counts as 0. The factors make the order matter: the ints 1, 2, 3 give 29 ^ 62 ^
    /// 111 = 76.
    /// </summary>
    public override int GetHashCode() =>
        (Item1?.GetHashCode() ?? 0) * 29 ^ (Item2?.GetHashCode() ?? 0) * 31 ^ (Item3?.GetHashCode() ?? 0) * 37;

    public override string ToString() => $"[Tuple: {Item1}, {Item2}, {Item3}]";
}
