/*
 * Destroys in two halves. Detach tells the live components, marks the target as destroyed and
 * unlinks an object from its parent; Finish then runs the last hooks and releases it. Request
 * leaves the second half to RunPending, while RunNow does both at once.
 */
using System.Collections.Generic;

namespace Engine;

/// <summary>Makes objects none inside the call and runs their last hooks at the end of the frame.</summary>
static class Destruction
{
    static readonly List<EngineObject> Pending = [];

    public static void Request(EngineObject target)
    {
        if (Detach(target))
            Pending.Add(target);
    }

    public static void RunNow(EngineObject target)
    {
        if (Detach(target))
            Finish(target);
    }

    public static void RunPending()
    {
        // The count is read anew each round because hooks may request further destruction, which
        // is appended and finished in this same run.
        for (var i = 0; i < Pending.Count; i++)
            Finish(Pending[i]);
        Pending.Clear();
    }

    /// <summary>False when somebody who was told of the end has brought it about already.</summary>
    static bool Detach(EngineObject target)
    {
        // Telling must come before marking: TellLeaving does nothing once a component counts as
        // destroyed.
        if (target is SceneObject leaving)
            leaving.Leave();
        else
            (target as Component)?.TellLeaving();
        if (target.Destroyed)
            return false;
        if (target is SceneObject sceneObject)
        {
            MarkTree(sceneObject);
            sceneObject.Transform.Unlink();
        }

        target.Destroyed = true;
        return true;
    }

    static void MarkTree(SceneObject sceneObject)
    {
        sceneObject.Destroyed = true;
        foreach (var component in sceneObject.Components)
            component.Destroyed = true;
        foreach (var child in sceneObject.Transform.Children)
            MarkTree(child.Object);
    }

    static void Finish(EngineObject target)
    {
        // Settling comes before Release, which clears Created; after that Settle would return
        // early and OnDisabled would not run.
        if (target is SceneObject sceneObject)
            sceneObject.SettleTree();
        (target as Component)?.Settle();
        target.Release();
        (target as Component)?.Object.Remove((Component)target);
        (target as SceneObject)?.Transform.Scatter();
    }
}
