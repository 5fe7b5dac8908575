using System;

namespace Engine;

static class EmptyComponents
{
    /// <summary>Adds a component whose fields are still to be filled; no hook runs.</summary>
    public static Component AddEmpty(this SceneObject owner, Type type)
    {
        if (type == typeof(Transform))
            return owner.Transform;
        if (type == typeof(RectTransform))
            return owner.MakeRect();
        var component = (Component)StoredType.Of(type).Create();
        owner.AddSilently(component);
        return component;
    }
}
