using System.Collections;
using System.Collections.Generic;
using Engine;

namespace Dravik;

public static class TaskExtensions
{
    public static Task RunTask(this IHasTaskGroup self, IEnumerator steps) => self.GetTaskGroup().Enqueue(steps);

    /// <summary>Runs in the shared group. The task outlives the component unless it is told by <see cref="Task.OwnedBy"/>.</summary>
    public static Task RunTaskWithDefault(this Component self, IEnumerator steps) =>
        TaskGroupManager.CreateObject().SharedGroup.Enqueue(steps);

    public static bool IsBusy(this IHasTaskGroup self) => self.GetTaskGroup().IsBusy();

    public static TaskSet ToTaskSet(this IEnumerable<IWaitable> tasks) => new(tasks);
}
