/*
 * Gives back several lock handles in turn; one given back before does nothing.
 */
using System.Collections.Generic;

namespace Dravik;

public static class LockingContextExtensions
{
    public static void Unlock(this IEnumerable<LockingContext> contexts)
    {
        foreach (var context in contexts)
            context.Unlock();
    }
}
