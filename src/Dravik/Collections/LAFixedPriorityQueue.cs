using System;
using System.Collections.Generic;

namespace Dravik;

/// <summary>A queue of a few levels. Level 0 comes first; within a level the order is kept.</summary>
public sealed class LAFixedPriorityQueue<T>
{
    readonly List<T>[] lists;

    public LAFixedPriorityQueue(int priorityLevel)
    {
        lists = new List<T>[priorityLevel];
        for (var i = 0; i < priorityLevel; i++)
            lists[i] = [];
    }

    public int Count
    {
        get
        {
            var count = 0;
            foreach (var list in lists)
                count += list.Count;
            return count;
        }
    }

    /// <summary>In the order in which the elements would come out.</summary>
    public T this[int index]
    {
        get
        {
            foreach (var list in lists)
            {
                if (index < list.Count)
                    return list[index];
                index -= list.Count;
            }

            throw new ArgumentOutOfRangeException(nameof(index));
        }
    }

    public void Enqueue(T elem, int priority) => lists[priority].Add(elem);

    /// <summary>The default value when the queue is empty.</summary>
    public T? Dequeue()
    {
        foreach (var list in lists)
        {
            if (list.Count == 0)
                continue;
            var first = list[0];
            list.RemoveAt(0);
            return first;
        }

        return default;
    }

    public void Clear()
    {
        foreach (var list in lists)
            list.Clear();
    }

    public T? Find(Predicate<T> match)
    {
        foreach (var list in lists)
        {
            var index = list.FindIndex(match);
            if (index >= 0)
                return list[index];
        }

        return default;
    }

    /// <summary>Moves an element to the end of another level, or adds it there.</summary>
    public void ChangePriority(T elem, int oldPriority, int priority)
    {
        lists[oldPriority].Remove(elem);
        lists[priority].Add(elem);
    }

    public bool Remove(T elem, int priority) => lists[priority].Remove(elem);

    public bool Remove(T elem)
    {
        foreach (var list in lists)
            if (list.Remove(elem))
                return true;
        return false;
    }
}
