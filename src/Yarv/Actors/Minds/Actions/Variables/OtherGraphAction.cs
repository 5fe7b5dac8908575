using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Has to do with a variable of another object's graph. Without the graph or the variable nothing happens.</summary>
public abstract class OtherGraphAction : StateAction
{
    [Stored] public FsmSceneObject SceneObject = new();

    /// <inheritdoc cref="VistrelBehaviour.Group"/>
    [Stored] public FsmInt Group = new();

    /// <summary>Its name.</summary>
    [Stored] public FsmString Variable = new();

    protected sealed override void OnEnter()
    {
        if (FsmUtility.GetGraph(SceneObject.Value, Group.Value)?.GetVariable(Variable.Value!) is { } variable)
            Act(variable);
        Finish();
    }

    protected abstract void Act(FsmVariable variable);
}
