namespace Yarv;

public enum LureState
{
    Throwing,

    /// <summary>In the water, while the player reads how to fish.</summary>
    Pose,

    /// <summary>In the water, for fish to bite.</summary>
    Idle,

    /// <summary>A fish hangs on it.</summary>
    Hit,

    ReturnBack = 5,
    End,
}
