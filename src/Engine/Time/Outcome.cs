namespace Engine;

/// <summary>How an asynchronous operation ended. Whoever waits goes on in each case.</summary>
public enum Outcome
{
    Running,
    Done,
    Failed,
    Cancelled,
}
