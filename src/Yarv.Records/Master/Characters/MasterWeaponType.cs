/*
 * Gives each type of weapon its attack type and critical rate; the row's id is the WeaponType
 * number itself.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterWeaponType
{
    /// <summary>A <see cref="WeaponType"/>.</summary>
    [Key(1)] public int Id { get; set; }

    [Key(2)] public int AttackType { get; set; }
    [Key(3)] public int CriticalRate { get; set; }
}
