namespace Engine;

/// <summary>How a tween goes on after its first round. The numbers are stored in content.</summary>
public enum Loop
{
    Restart,
    BackAndForth,

    /// <summary>Each round starts where the last one ended. A sequence starts over instead.</summary>
    Add,
}
