using System.Collections.Generic;

namespace Engine;

/// <summary>Makes objects none inside the call and runs their last hooks at the end of the frame.</summary>
static class Destruction
{
    static readonly List<EngineObject> Pending = [];

    public static void Request(EngineObject target)
    {
        Detach(target);
        Pending.Add(target);
    }

    public static void RunNow(EngineObject target)
    {
        Detach(target);
        Finish(target);
    }

    public static void RunPending()
    {
        for (var i = 0; i < Pending.Count; i++)
            Finish(Pending[i]);
        Pending.Clear();
    }

    static void Detach(EngineObject target)
    {
        switch (target)
        {
            case SceneObject sceneObject:
                if (sceneObject.ActiveInTree)
                    sceneObject.Leave();
                MarkTree(sceneObject);
                sceneObject.Transform.Unlink();
                break;
            case Component component:
                if (component.Live)
                    component.TellLeaving();
                component.Destroyed = true;
                break;
            default:
                target.Destroyed = true;
                break;
        }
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
        switch (target)
        {
            case SceneObject sceneObject:
                FinishTree(sceneObject);
                break;
            case Component component:
                component.Settle();
                component.Release();
                component.Object.Remove(component);
                break;
            default:
                target.Release();
                break;
        }
    }

    static void FinishTree(SceneObject sceneObject)
    {
        for (var i = 0; i < sceneObject.Components.Count; i++)
            sceneObject.Components[i].Settle();
        foreach (var child in sceneObject.Transform.Children)
            FinishTree(child.Object);
        sceneObject.Release();
    }
}
