using System;
using System.Collections.Generic;
using System.Linq;

namespace Sunderbow.Generators.Models;

/// <summary>A list that equals another with the same elements, so that the compiler can tell that nothing changed.</summary>
sealed class Equatable<T>(IEnumerable<T> items) : IEquatable<Equatable<T>> where T : IEquatable<T>
{
    public T[] Items { get; } = items.ToArray();

    public bool Equals(Equatable<T>? other) => other is not null && Items.SequenceEqual(other.Items);
    public override bool Equals(object? obj) => Equals(obj as Equatable<T>);
    public override int GetHashCode() => Items.Aggregate(Items.Length, (hash, item) => hash * 31 + item.GetHashCode());
}
