using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>Some seconds have passed while the condition was asked. The graph's variable has those that are left.</summary>
public abstract class CountdownCondition : Condition
{
    [Stored] public FsmInt Variables = new();

    float left;

    public sealed override bool Validate()
    {
        left -= (float)Clock.Delta;
        Variables.Value = (int)left;
        return left <= 0;
    }

    /// <summary>How many seconds to wait.</summary>
    protected abstract float Draw();

    protected sealed override void OnEnter()
    {
        left = Draw();
        Variables.Value = (int)left;
    }
}
