namespace Yarv.WebAPI.Model;

/// <summary>What a hit carries besides its damage, as traps do.</summary>
public enum GimmickType
{
    None = 0,
    Poison = 1,
    SpeedDown = 2,
    Burning = 3,
    Freeze = 4,
    Blind = 5,
    Paralysis = 6,
    Sleep = 7,
    Spike = 8,
    Laser = 9,
    Magic = 10,
    AtkDown = 11,
    DefDown = 12,
}
