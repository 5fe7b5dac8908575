/*
 * Keeps an ordered list in an array that is copied before a change if a walk is under way or the
 * room runs out. Each walk holds the array and count it began with and adds itself to walkers; Own
 * leaves that array to the walks and gives the list a fresh one, with walkers back at 0. A walk
 * has to be disposed at its end, as foreach does, or the next change copies without need.
 */
using System;
using System.Collections;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Members in order. A walk meets each one that was there when it began and still is, whatever is done to the list meanwhile.
/// </summary>
public sealed class MemberList<T> : IReadOnlyList<T> where T : class
{
    T[] items = [];
    int walkers;

    public int Count { get; private set; }

    public T this[int index] => Span[index];

    /// <summary>For walks that change nothing.</summary>
    internal ReadOnlySpan<T> Span => items.AsSpan(0, Count);

    public Walk GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(T member) => Insert(Count, member);

    internal bool Remove(T member)
    {
        var at = IndexOf(member);
        if (at < 0)
            return false;
        // After Own the items may be shifted in place. Removing b from a, b, c sets Count to 2,
        // moves c from 2 to 1 and empties slot 2, so that the array doesn't keep a member alive.
        Own(Count);
        Count--;
        Array.Copy(items, at + 1, items, at, Count - at);
        items[Count] = null!;
        return true;
    }

    internal void Clear() => (items, Count, walkers) = ([], 0, 0);

    internal void Replace(T former, T next)
    {
        Own(Count);
        // The former one has to be a member, since −1 is no index.
        items[IndexOf(former)] = next;
    }

    /// <summary>The index is clamped to the last place.</summary>
    internal void Move(T member, int index)
    {
        if (Remove(member))
            Insert(Math.Clamp(index, 0, Count), member);
    }

    internal int IndexOf(T member)
    {
        for (var i = 0; i < Count; i++)
            if (ReferenceEquals(items[i], member))
                return i;
        return -1;
    }

    void Insert(int index, T member)
    {
        Own(Count + 1);
        Array.Copy(items, index, items, index + 1, Count - index);
        items[index] = member;
        Count++;
    }

    /// <summary>Makes room, and leaves the present items to the walks that are under way.</summary>
    void Own(int room)
    {
        if (walkers == 0 && room <= items.Length)
            return;
        // The same length will do when only walks call for the copy; otherwise it doubles from 4
        // on: 4, 8, 16.
        var next = new T[room <= items.Length ? items.Length : Math.Max(4, items.Length * 2)];
        Array.Copy(items, next, Count);
        (items, walkers) = (next, 0);
    }

    public struct Walk : IEnumerator<T>
    {
        readonly MemberList<T> list;
        readonly T[] items;
        readonly int count;
        int next;

        internal Walk(MemberList<T> list)
        {
            (this.list, items, count) = (list, list.items, list.Count);
            list.walkers++;
        }

        public T Current { get; private set; } = null!;

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            while (next < count)
            {
                Current = items[next++];
                // A removal during a walk gives the list another array, so the search is needed
                // only when the arrays differ.
                if (ReferenceEquals(items, list.items) || list.IndexOf(Current) >= 0)
                    return true;
            }

            return false;
        }

        public void Reset() => next = 0;

        public readonly void Dispose()
        {
            if (ReferenceEquals(items, list.items))
                list.walkers--;
        }
    }
}
