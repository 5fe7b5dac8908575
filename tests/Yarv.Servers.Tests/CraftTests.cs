/*
 * Checks the costs and results of crafting, of growing a piece and of turning it into fashion. The
 * constructor writes small tables, registers a player and gives him known recipes, pins and money,
 * so the expected numbers in the tests can be worked out from there. The tests then call the
 * player's Crafting directly and compare what is left in his belongings. A change to the starting
 * stock or to a price shifts those numbers.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>What crafting, growth and fashion take and give.</summary>
public sealed class CraftTests : RuleTest
{
    /// <summary>
    /// The ids are not free to choose: ItemIds reads kind and category out of them.
    /// </summary>
    const int Pin = 211000101, Sword = 601000101, Master = 601000201, Onigiri = 800000101;
    const int FromPins = 500000101, FromSwords = 500000201, OnBoard = 503000101;

    readonly Player player;

    public CraftTests()
    {
        World.WriteTable<MasterItem>("Item", new MasterItem { Id = Pin });
        World.WriteTable<MasterFood>("Food", new MasterFood { Id = Onigiri });
        World.WriteTable<MasterEquipment>("Equipment",
            new() { Id = (int)InvisibleFashion.InvisibleFashionHead },
            new() { Id = (int)InvisibleFashion.InvisibleFashionBody },
            new() { Id = Sword, WeaponType = 1, IsFashion = true, FashionEquipLevel = 2, FashionEquipMatId = Pin, FashionEquipMatNum = 1, FashionEquipMoney = 10 },
            new() { Id = Master, WeaponType = 1 });
        // Making one costs 100 money and 3 pins, 2 swords or 1 pin. Only the last recipe wears
        // out, after 3 uses.
        World.WriteTable<MasterRecipe>("Recipe",
            Recipe(FromPins, Master, 0, ItemIds.Amount(Pin, 3)), Recipe(FromSwords, Master, 0, ItemIds.Amount(Sword, 2)), Recipe(OnBoard, Onigiri, 3, ItemIds.Amount(Pin)));
        World.WriteTable<MasterGrowEquipmentTree>("GrowEquipmentTree",
            new MasterGrowEquipmentTree { Id = 1, EquipmentId = Sword, EnchantFrameNum = 1, EnchantGroupId = 5, MaxLevel = 2, GrowEnergyMaterialFirstId = 7, GrowEnergyMaterialStepVal = 1 });
        // Both levels together cost 10 + 20 money and, by the material rows 7 and 8, 2 + 3 pins.
        World.WriteTable<MasterGrowEquipmentEnchantGroup>("GrowEquipmentEnchantGroup",
            new() { Id = 1, EnchantGroupId = 5, Level = 1, Money = 10 }, new() { Id = 2, EnchantGroupId = 5, Level = 2, Money = 20 });
        World.WriteTable<MasterGrowEquipmentEnergyMaterial>("GrowEquipmentEnergyMaterial", new() { Id = 7, ItemId = Pin, Num = 2 }, new() { Id = 8, ItemId = Pin, Num = 3 });

        player = Register();
        // Pieces owned from the start would show up in the list that the test of used-up pieces
        // compares.
        player.State.Equipments.Clear();
        foreach (var recipe in new[] { FromPins, FromSwords, OnBoard })
            player.Belongings.AddRecipe(recipe, 1);
        // From 7 pins and 500 money, two crafts with FromPins leave 7 - 6 = 1 pin and 500 - 200 =
        // 300 money; a third would need 9 pins.
        player.Belongings.AddItem(Pin, ItemIds.Kind(Pin), 7);
        (player.State.Money, player.State.Foods) = (500, []);
    }

    [Theory]
    [InlineData(FromPins, 1, 4, 400)]
    [InlineData(FromPins, 2, 1, 300)]
    [InlineData(FromPins, 3, null, 0)]          // too few pins
    [InlineData(FromPins, 0, null, 0)]
    [InlineData(FromSwords, 1, null, 0)]        // there is none
    [InlineData(OnBoard, 3, 4, 200)]
    [InlineData(OnBoard, 4, null, 0)]           // the tablet breaks before
    public void A_craft_takes_money_and_materials_or_nothing_happens(int recipe, int amount, int? pins, int money)
    {
        // No number of pins means that the craft must be refused.
        if (pins is null)
        {
            Assert.Throws<Refusal>(() => player.Crafting.Make(recipe, amount, []));
            return;
        }

        player.Crafting.Make(recipe, amount, []);
        Assert.Equal((pins, money), (player.Belongings.CountOf(Pin), player.State.Money));
    }

    [Fact]
    public void The_player_decides_which_pieces_are_used_up()
    {
        var pieces = Enumerable.Range(0, 3).Select(_ => player.Belongings.AddPiece(Sword) ?? throw new InvalidOperationException()).ToList();
        // The first and third sword are named as material, so the second must survive beside the
        // new piece.
        var made = player.Crafting.Make(FromSwords, 1, [new() { Id = pieces[0].Id }, new() { Id = pieces[2].Id }]);
        Assert.Equal([pieces[1].Id, made.UserEquipments!.Single().Id], player.State.Equipments.Select(static piece => piece.Id));
    }

    [Fact]
    public void A_piece_grows_over_several_levels_and_becomes_fashion()
    {
        var piece = player.Belongings.AddPiece(Sword)!;
        // Fashion asks for level 2, which a new piece has not reached.
        Assert.Throws<Refusal>(() => player.Crafting.ChangeToFashion(piece.Id));
        player.Crafting.Grow(piece.Id, 1, 2, []);
        // Both levels are paid in one call: 7 - 5 = 2 pins and 500 - 30 = 470 money.
        Assert.Equal((2, 2, 470), (piece.EnchantSlotLevel1, player.Belongings.CountOf(Pin), player.State.Money));
        Assert.True(player.Crafting.ChangeToFashion(piece.Id).IsFashion);
        // The change to fashion costs one more pin.
        Assert.Equal(1, player.Belongings.CountOf(Pin));
    }

    /// <summary>
    /// Zero uses makes a recipe permanent; any other number is its usage count. Kinds and category
    /// are derived from the ids, so they cannot disagree with them.
    /// </summary>
    static MasterRecipe Recipe(int id, int result, int uses, GeneralItem material) => new()
    {
        Id = id, Type = ItemIds.Kind(id), CraftItemId = result, CraftItemCategory = ItemIds.Category(result), CraftItemType = ItemIds.Kind(result),
        IsPermanent = uses == 0, UsageCount = uses, Money = 100, Materials = [material],
    };
}
