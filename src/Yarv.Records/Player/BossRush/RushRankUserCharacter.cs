/*
 * A flat picture of one ranked character: plain ints for its equipment, enchant levels, ability,
 * grade and job, where UserCharacter nests whole UserEquipment objects.
 */
namespace Yarv.WebAPI.Model;

/// <summary>A character of a ranked player.</summary>
[Model]
public partial class RushRankUserCharacter
{
    /// <summary>
    /// A MasterPlayerCharacter, as in UserCharacter; BaseCharaId is the MasterBaseCharacter.
    /// </summary>
    [Key(1)] public int PlayerCharaId { get; set; }
    [Key(2)] public int BaseCharaId { get; set; }
    [Key(3)] public int WeaponId { get; set; }
    [Key(4)] public int HeadId { get; set; }
    [Key(5)] public int BodyId { get; set; }
    [Key(6)] public int WeaponEnchantLevel { get; set; }
    [Key(7)] public int HeadEnchantLevel { get; set; }
    [Key(8)] public int BodyEnchantLevel { get; set; }
    [Key(9)] public int AbilityId { get; set; }
    [Key(10)] public int Grade { get; set; }
    [Key(11)] public int PlayerCharaJobId { get; set; }
}
