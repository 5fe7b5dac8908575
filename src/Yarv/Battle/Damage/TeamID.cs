namespace Yarv;

/// <summary>Who fights on whose side.</summary>
public static class TeamID
{
    public const int None = 0;

    /// <summary>All players with their partners.</summary>
    public const int Character = 1;

    public const int Enemy = 2;

    /// <summary>Neither hits nor is hit.</summary>
    public const int NPC = 3;

    public static int GetEnemyTeamId(int teamId) => teamId switch
    {
        Character => Enemy,
        Enemy => Character,
        _ => None,
    };
}
