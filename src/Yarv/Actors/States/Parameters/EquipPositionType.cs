namespace Yarv;

/// <summary>Where a character wears a piece of equipment.</summary>
public enum EquipPositionType
{
    Head = 1,
    Body = 2,
    Weapon = 3,
}
