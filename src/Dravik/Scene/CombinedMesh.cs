using Engine;

namespace Dravik;

/// <summary>Shows or hides the drawn parts of a combined model; those that are only hit stay as they are.</summary>
public sealed class CombinedMesh : Component
{
    [Stored] public SceneObject[] Draw = [];
    [Stored] public SceneObject[] HitAll = [];
    [Stored] public SceneObject[] HitChara = [];

    public void SetVisible(bool isVisible)
    {
        foreach (var part in Draw)
            part.Active = isVisible;
    }
}
