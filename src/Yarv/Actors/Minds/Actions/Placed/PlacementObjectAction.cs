using Engine;
using Yarv;

namespace Vistrel.Actions.YarvPlacementObject;

/// <summary>Something that a graph does with a placed thing, at once. Without the thing nothing happens.</summary>
public abstract class PlacementObjectAction : StateAction
{
    /// <summary>The graph's own object is the variable <see cref="StateMachine.OwnerName"/>.</summary>
    [Stored] public FsmSceneObject SceneObject = new();

    protected sealed override void OnEnter()
    {
        if (SceneObject.Value.Alive() is { } carrier && carrier.Get<PlacementObject>() is { } thing)
            Act(thing);
        Finish();
    }

    protected abstract void Act(PlacementObject thing);
}
