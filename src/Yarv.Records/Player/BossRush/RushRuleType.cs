/*
 * Tells how to read RushRule.Val: under WeaponType it holds a weapon type.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum RushRuleType
{
    None = 0,
    WeaponType = 1,
}
