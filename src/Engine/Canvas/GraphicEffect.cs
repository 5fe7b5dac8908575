namespace Engine;

/// <summary>Changes how the graphics on its object look.</summary>
public abstract class GraphicEffect : Component
{
    protected override void OnEnabled() => MarkDirty();

    protected override void OnDisabled() => MarkDirty();

    protected void Change<T>(ref T field, T value)
    {
        if (Replace(ref field, value))
            MarkDirty();
    }

    /// <summary>Has the graphics on this object made anew.</summary>
    protected void MarkDirty()
    {
        if (Object is null)
            return;
        var components = Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Graphic graphic)
                graphic.MarkDirty();
            else if (components[i] is WorldLabel label)
                label.MarkDirty();
    }
}
