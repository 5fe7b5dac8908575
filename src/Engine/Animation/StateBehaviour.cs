namespace Engine;

/// <summary>Follows an animator through a state. One instance serves all animators of a graph, so it keeps nothing of theirs.</summary>
public abstract class StateBehaviour
{
    protected internal virtual void OnEnter(Animator animator, int layer)
    {
    }

    /// <summary>With every update of the animator; the time counts lengths of the state.</summary>
    protected internal virtual void OnUpdate(Animator animator, int layer, float time)
    {
    }
}
