namespace Dravik;

public interface IStateBehaviour<T>
{
    IStateBehaviourContext<T> Context { get; set; }

    /// <summary>Next is null when the state is destroyed in any other way than by a switch.</summary>
    void Exit(IStateBehaviour<T>? next);

    void Destroy();
}
