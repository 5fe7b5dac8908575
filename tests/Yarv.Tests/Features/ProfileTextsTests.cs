/*
 * Checks how ProfileTexts.NameOfSuperSkill finds its answer: the weapon in the hand leads to a
 * weapon type in the master data, and that type picks one of the two equipped skills.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ProfileTextsTests : ServiceTest
{
    const int Sword = 601, Bow = 605;

    /// <summary>Rooms only tell which one others have, and not for which weapon.</summary>
    [Theory]
    [InlineData(Sword, WeaponType.Sword, "大回転")]
    [InlineData(Bow, WeaponType.Sword, "矢の雨")]
    [InlineData(Bow, WeaponType.None, "大回転")]
    public void A_profile_names_the_super_skill_of_the_weapon_in_the_hand(int weapon, WeaponType firstIsFor, string name)
    {
        var masters = MasterDataManager.CreateObject();
        // The profile below gives the weapon by id, so the type of 605, which is 5, has to come
        // from this table.
        masters.MasterDataEquipments.Set([new() { Id = Sword, WeaponType = 1 }, new() { Id = Bow, WeaponType = 5 }]);
        masters.MasterDataSkills.Set([new() { Id = 1, Name = "大回転" }, new() { Id = 2, Name = "矢の雨" }]);
        // For a bow the third case takes the entry with WeaponType.None, though a bow entry
        // follows it.
        Assert.Equal(name, ProfileTexts.NameOfSuperSkill(new()
        {
            Weapon = new() { EquipmentId = weapon },
            EquippedSuperSkills = [new() { SuperSkillId = 1, WeaponType = firstIsFor }, new() { SuperSkillId = 2, WeaponType = WeaponType.Bow }],
        }));
    }
}
