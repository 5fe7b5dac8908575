namespace Dravik;

/// <summary>A state that its machine's owner drives.</summary>
public abstract class State<T> : IState<T>
{
    /// <summary>Set by whoever switches to the state, where the state needs it.</summary>
    public T Owner { get; set; } = default!;

    public IStateContext<T> Context { get; set; } = null!;

    public abstract void Update();

    public abstract void Exit(IState<T>? next);
}
