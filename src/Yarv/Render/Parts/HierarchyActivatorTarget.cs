using Engine;

namespace Yarv;

/// <summary>A part of a body as clips know it.</summary>
/// <param name="targetObject">Switched along with the part.</param>
public sealed class HierarchyActivatorTarget(ActiveListener activeListener, SceneObject? targetObject)
{
    public void SetActive(bool active)
    {
        if (activeListener.IsIgnoreActivateAnimation)
            return;
        activeListener.SetActive(active);
        if (targetObject != null)
            targetObject.Active = active;
    }
}
