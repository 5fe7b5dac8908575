using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Takes over the variable now, and whatever is written into it later.</summary>
public sealed class GetVariable : SynchronizeVariable
{
    /// <summary>Only as long as the state lasts.</summary>
    [Stored] public FsmBool StopOnExit = new();

    FsmVariable? followed;

    protected override void Act(FsmVariable variable)
    {
        base.Act(variable);
        Store.SetValue(variable);
        followed = variable;
    }

    protected override void OnExit()
    {
        if (StopOnExit.Value && followed is not null)
            Unfollow(followed);
        followed = null;
    }
}
