namespace Dravik;

/// <summary>What a task yields to let others run, and to go on in the same frame if time is left.</summary>
public sealed class LightYield
{
    LightYield()
    {
    }

    public static LightYield Instance { get; } = new();
}
