/*
 * Walks nested enumerators depth first, with a stack in place of recursion. Only values that are
 * IEnumerator themselves are opened; a list, for example, is yielded whole.
 */
using System.Collections;
using System.Collections.Generic;

namespace Dravik;

public static class EnumerableExtensions
{
    /// <summary>All that nested sequences hold, in order, without the sequences themselves.</summary>
    public static IEnumerator Flatten(this IEnumerator sequence)
    {
        var open = new Stack<IEnumerator>([sequence]);
        while (open.TryPeek(out var top))
        {
            // A finished enumerator is dropped, and the one below goes on after it.
            if (!top.MoveNext())
                open.Pop();
            else if (top.Current is IEnumerator inner)
                open.Push(inner);
            else
                yield return top.Current;
        }
    }
}
