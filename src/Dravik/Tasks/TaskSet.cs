using System.Collections.Generic;
using Engine;

namespace Dravik;

/// <summary>Waits as long as any of its members does.</summary>
public sealed class TaskSet(IEnumerable<IWaitable> tasks) : IWaitable
{
    readonly IWaitable[] tasks = [.. tasks];

    public bool Waiting
    {
        get
        {
            foreach (var task in tasks)
                if (task.Waiting)
                    return true;
            return false;
        }
    }
}
