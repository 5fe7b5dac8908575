namespace Dravik;

/// <summary>What is wanted first. Loads of one priority keep their order.</summary>
public enum AssetLoadPriority
{
    Highest,
    High,
    Normal,
    Low,
    Lowest,
}
