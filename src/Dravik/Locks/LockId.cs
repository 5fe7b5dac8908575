namespace Dravik;

/// <summary>Reasons that are locked once, however often they are named.</summary>
public enum LockId
{
    /// <summary>No name: locks are counted.</summary>
    None,
    Quest,
}
