namespace Yarv;

/// <summary>Pages of an <see cref="EditHeader"/>.</summary>
public enum HeaderMode
{
    Parameter = 0,
    Skill = 1,
    EquipmentName = 2,
}
