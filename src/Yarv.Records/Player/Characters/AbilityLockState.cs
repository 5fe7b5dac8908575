namespace Yarv.WebAPI.Model;

/// <summary>Whether a character has an ability. A mismatch means that it belongs to another job than the current one.</summary>
[ModelEnum]
public enum AbilityLockState
{
    Locked = 1,
    Unacquired = 2,
    Acquired = 3,
    UnacquiredMismatchJob = 4,
    AcquiredMismatchJob = 5,
}
