using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>
/// A quest is being taken or reported: the call, and all that follows from its answer. It goes on when nobody waits for it any more.
/// </summary>
public sealed class QuestCall<R> : IWaitable where R : class
{
    readonly Routine routine;

    /// <param name="steps">Get whom to tell the answer once it has been applied.</param>
    internal QuestCall(Func<Action<R>, IEnumerator> steps) => routine = GlobalDataManager.I.Run(steps(answer => Response = answer));

    /// <summary>Null until all has been applied, and after a failure, of which the player knows.</summary>
    public R? Response { get; private set; }

    public bool Waiting => routine.Waiting;
}
