namespace Dravik;

public interface IState<T>
{
    IStateContext<T> Context { get; set; }

    void Update();

    /// <summary>Next is null when the machine is cleaned up.</summary>
    void Exit(IState<T>? next);
}
