namespace Engine;

/// <summary>What holds scrolled content at its ends.</summary>
public enum ScrollLimit
{
    /// <summary>It gives way to the finger and swings back.</summary>
    Elastic,
    Clamped,
    Free,
}
