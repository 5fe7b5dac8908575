namespace Yarv;

/// <summary>Whom the ranking shows.</summary>
public enum RankingType
{
    None = 0,
    TopUsers = 1,

    /// <summary>The player, and who is near him.</summary>
    AroundUsers = 2,
}
