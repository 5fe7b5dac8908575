/*
 * Destroys the object held in Target and clears the variable; one already gone is ignored.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Takes an object off the stage.</summary>
public sealed class DestroyObject : EventStep
{
    [Stored] public FsmSceneObject Target = new();

    protected override void Do()
    {
        if (Target.Value.Alive() is not { } target)
            return;
        // Unlisted before it is destroyed, so that the event manager's list doesn't keep a dead
        // object.
        EventManager.I.AnimeObjects.Remove(target);
        EngineObject.Destroy(target);
        Target.Value = null;
    }
}
