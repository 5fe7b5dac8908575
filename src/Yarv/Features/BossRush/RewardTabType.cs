namespace Yarv;

/// <summary>What the boss rush gives rewards for.</summary>
public enum RewardTabType
{
    None = 0,

    /// <summary>For the rank at the season's end.</summary>
    Ranking = 1,

    /// <summary>For the best run.</summary>
    Point = 2,

    /// <summary>For the sum of all runs.</summary>
    TotalPoint = 3,
}
