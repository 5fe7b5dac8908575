using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Takes over what is written into the variable from now on, also when the state is over.</summary>
public class SynchronizeVariable : OtherGraphAction
{
    [Stored] public FsmVariable Store = new FsmInt();

    protected override void Act(FsmVariable variable)
    {
        Unfollow(variable);             // it may have been here before
        variable.OnVariableChange += TakeOver;
    }

    protected void Unfollow(FsmVariable variable) => variable.OnVariableChange -= TakeOver;

    void TakeOver(FsmVariable variable)
    {
        if (Runner == null)
            Unfollow(variable);
        else
            Store.SetValue(variable);
    }
}
