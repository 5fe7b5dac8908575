/*
 * Keeps transforms in sibling order and reports each change to World.TreeChanged. Its enumerator,
 * Walk, reads the live list without copying it, and finds its place again by comparing the item at
 * its index with the one it handed out last.
 */
using System;
using System.Collections;
using System.Collections.Generic;

namespace Engine;

/// <summary>Children in sibling order. A walk may remove or destroy the child that it is at.</summary>
public sealed class ChildList : IReadOnlyList<Transform>
{
    readonly List<Transform> items = [];

    public int Count => items.Count;

    public Transform this[int index] => items[index];

    public Walk GetEnumerator() => new(items);

    IEnumerator<Transform> IEnumerable<Transform>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(Transform child)
    {
        items.Add(child);
        World.TreeChanged(child);
    }

    internal void Remove(Transform child)
    {
        var at = IndexOf(child);
        if (at >= 0)
            items.RemoveAt(at);
        World.TreeChanged(child);
    }

    internal void Replace(Transform former, Transform next)
    {
        // The former child must be in the list: an index of -1 throws here.
        items[IndexOf(former)] = next;
        World.TreeChanged(next);
    }

    internal int IndexOf(Transform child)
    {
        for (var i = 0; i < items.Count; i++)
            if (ReferenceEquals(items[i], child))
                return i;
        return -1;
    }

    internal void Move(Transform child, int index)
    {
        items.RemoveAt(IndexOf(child));
        // The index counts in the list without the child: in A, B, C, moving A to 1 gives B, A, C.
        items.Insert(Math.Clamp(index, 0, items.Count), child);
        World.TreeChanged(child);
    }

    public struct Walk(List<Transform> items) : IEnumerator<Transform>
    {
        int index = -1;

        public Transform Current { get; private set; } = null!;

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            // Steps on only if the current child is still in its place. If B is removed from A, B,
            // C at index 1, C slides to 1 and comes next without a step.
            if (index < 0 || index < items.Count && ReferenceEquals(items[index], Current))
                index++;
            if (index >= items.Count)
                return false;
            Current = items[index];
            return true;
        }

        public void Reset() => index = -1;

        public readonly void Dispose()
        {
        }
    }
}
