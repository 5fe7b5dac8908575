using Engine;

namespace Vistrel.Actions;

/// <summary>Writes something down for the graph, once or as long as the state lasts.</summary>
public abstract class ValueAction : StateAction
{
    /// <summary>Again each frame: the action never finishes.</summary>
    [Stored] public bool EveryFrame;

    public sealed override void OnUpdate()
    {
        Write();
        if (!EveryFrame)
            Finish();
    }

    protected abstract void Write();
}
