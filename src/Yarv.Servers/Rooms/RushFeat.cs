namespace Yarv.Servers;

/// <summary>What brings extra points in a boss rush, by its row in the table of bonuses.</summary>
enum RushFeat
{
    /// <summary>One enemy soon after the other. Each of them is worth more than the one before.</summary>
    Combo = 1,

    /// <summary>The enemy was about to strike.</summary>
    Interrupted = 2,

    /// <summary>It fell to the last blow of a series.</summary>
    FinalBlow = 3,

    /// <summary>Nothing has hurt the player since the enemy before.</summary>
    Unhurt = 4,

    /// <summary>It fell to the element that it can't bear.</summary>
    WeakPoint = 5,
}
