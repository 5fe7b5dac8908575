namespace Yarv.WebAPI.Model;

public enum EnemyType
{
    None = 0,
    MidBoss = 1,
    Boss = 2,

    /// <summary>A part of a boss that breaks by cutting.</summary>
    PartsCutting = 3,

    /// <summary>A part of a boss that breaks by blows.</summary>
    PartsBlow = 4,

    /// <summary>A part of a boss that breaks by piercing.</summary>
    PartsPiercing = 5,

    Parts = 6,

    /// <summary>A boss of the open field.</summary>
    FieldBoss = 7,
}
