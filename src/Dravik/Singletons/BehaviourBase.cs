using Engine;

namespace Dravik;

/// <summary>Base of the game's scene components.</summary>
public abstract class BehaviourBase : Component
{
    public Transform MyTransform => Transform;
}
