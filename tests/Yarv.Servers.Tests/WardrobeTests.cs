/*
 * Checks what characters wear and wield, and who of them leads, is played and gains experience.
 * The tests call the player's Wardrobe, Characters, Decks or Gifts and then read the same
 * characters and pieces again. An ordinary worn piece is recorded twice, by its id in the wearer's
 * Equip and by the wearer's id in EquipedCharaId, and both sides must agree.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public sealed class WardrobeTests : RuleTest
{
    const int Sword = 601000101, Spear = 604000101, Hat = 620000101;

    readonly Player player;
    readonly OwnedCharacter first;
    readonly OwnedCharacter second;

    public WardrobeTests()
    {
        player = Register();
        (first, second) = (player.State.Characters[0], player.State.Characters[1]);
    }

    [Fact]
    public void A_piece_goes_from_its_wearer_to_the_next()
    {
        var hat = Own(Hat);
        player.Wardrobe.Dress(first, new() { HeadId = hat.Id }, false);
        // Dress returns whoever has changed, so the one who loses the hat is among them; sorting
        // leaves their order open.
        Assert.Equal([first.Id, second.Id], player.Wardrobe.Dress(second, new() { HeadId = hat.Id }, false).Select(one => one.Id).Order());
        Assert.Equal((0, hat.Id, second.Id), (first.Equip.HeadId, second.Equip.HeadId, hat.EquipedCharaId));
    }

    [Fact]
    public void Everybody_can_hide_the_hat_at_once()
    {
        var invisible = player.State.Equipments.Find(piece => piece.EquipmentId == (int)InvisibleFashion.InvisibleFashionHead)!;
        foreach (var character in player.State.Characters)
            player.Wardrobe.Dress(character, new() { AvatarHeadId = invisible.Id }, true);
        // An invisible piece records no wearer, or dressing the second character would take it
        // from the first.
        Assert.Equal(0, invisible.EquipedCharaId);
        Assert.All(player.State.Characters, character => Assert.Equal(invisible.Id, character.Equip.AvatarHeadId));
    }

    [Theory]
    [InlineData(Spear, false)]      // not in this job
    [InlineData(Sword, true)]       // not for its looks
    public void What_cant_be_worn_there_is_refused(int equipmentId, bool isAvatar)
    {
        var id = Own(equipmentId).Id;
        Assert.Throws<Refusal>(() => player.Wardrobe.Dress(first, new() { WeaponId = id, AvatarWeaponId = id }, isAvatar));
    }

    [Fact]
    public void A_weapon_that_is_put_down_takes_its_looks_along()
    {
        var looks = Own(Sword);
        looks.IsFashion = true;
        player.Wardrobe.Dress(first, new() { AvatarWeaponId = looks.Id }, true);
        Assert.Equal(first.Id, looks.EquipedCharaId);
        // Only the weapon is named here; its looks must leave the character and lose their wearer
        // as well.
        player.Wardrobe.Free(first.Equip.WeaponId);
        Assert.Equal((0, 0, 0), (first.Equip.WeaponId, first.Equip.AvatarWeaponId, looks.EquipedCharaId));
    }

    [Fact]
    public void Others_hear_how_far_a_piece_has_grown()
    {
        var sword = player.State.Equipments.Find(piece => piece.Id == first.Equip.WeaponId)!;
        (sword.EnchantSlotLevel1, sword.EnchantSlotLevel3) = (2, 5);
        // The levels of a piece's slots are added up: 2 + 5 = 7. The pattern only names the
        // result, so that both numbers come from one call.
        Assert.Equal((7, 0), PlayerOperations.Describe(player, new() { CharaId = first.Id }, null) is var told ? (told.WeaponLevel, told.HeadLevel) : default);
    }

    [Fact]
    public void Each_type_of_weapon_has_one_super_skill()
    {
        first.SuperSkills = [new() { Id = 1, SuperSkillId = 108, WeaponType = WeaponType.Sword }, new() { Id = 2, SuperSkillId = 300 }];
        // The first entry takes Sword, so skill 1, a sword skill, is left out without a refusal.
        // Skill 2 can serve two types.
        player.Characters.EquipSuperSkills(first, [new() { Id = 2, WeaponType = WeaponType.Sword }, new() { Id = 1 }, new() { Id = 2, WeaponType = WeaponType.Bow }]);
        Assert.Equal([(2, WeaponType.Sword), (2, WeaponType.Bow)], first.EquippedSuperSkills.Select(skill => (skill.Id, skill.WeaponType)));
        Assert.Throws<Refusal>(() => player.Characters.EquipSuperSkills(first, [new() { Id = 3 }]));
    }

    [Fact]
    public void A_new_leader_plays()
    {
        player.Place.CharaId = first.Id;
        // The first id becomes the leader, and the played character changes from first to second
        // with it.
        player.Decks.Fill(1, [second.Id, first.Id]);
        Assert.Equal((second.Id, second.Id), (player.Decks.Leader.Id, player.Place.CharaId));
        Assert.Throws<Refusal>(() => player.Decks.Fill(1, []));
    }

    [Fact]
    public void Experience_goes_to_the_member_who_is_played()
    {
        player.Decks.Fill(1, [first.Id, second.Id]);
        player.Place.CharaId = second.Id;
        player.Gifts.Give(ItemIds.Value(ItemSubCategory.Exp, 30));
        // The deck's leader gets nothing: the 30 go to whoever Place names.
        Assert.Equal((0, 30), (first.GradeExp, second.GradeExp));
    }

    UserEquipment Own(int equipmentId) => player.Belongings.AddPiece(equipmentId)!;
}
