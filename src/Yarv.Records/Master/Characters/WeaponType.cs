/*
 * Numbers the six weapon types from 1 to 6, in the order of ResistAttack's keys; None and Any lie
 * outside that range.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum WeaponType
{
    None = 0,
    Sword = 1,
    Glove = 2,
    LargeSword = 3,
    Spear = 4,
    Bow = 5,
    Rod = 6,
    Any = -1,
}
