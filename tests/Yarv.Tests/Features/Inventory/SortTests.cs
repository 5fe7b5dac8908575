/*
 * Checks the sort and filter settings of the weapon, food and character lists, and how the weapon
 * settings are stored. Pieces makes weapons numbered by position, Sort runs them through the
 * shared setting and returns the ids that are left, in order, so most results read as a short
 * text. Labels are looked up by name to get the index that selects a sort type.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class SortTests : ServiceTest
{
    /// <summary>
    /// The key under which the weapon settings are saved; the tests read and damage the stored text
    /// through it.
    /// </summary>
    const string Stored = "weaponsortsetting";

    readonly WeaponSortSetting weapons = new();

    public SortTests() : base(Stored) => Network.MasterDataManager.CreateObject();

    /// <param name="key">Of the labels.</param>
    [Theory]
    [InlineData("入手順", true, "5 4 3 2 1")]
    [InlineData("入手順", false, "1 2 3 4 5")]
    [InlineData("攻撃", true, "3 1 4 5 2")]         // 1, 4 and 5 are equally strong, and stay in the order of their rows
    [InlineData("攻撃", false, "2 1 4 5 3")]
    [InlineData("?", true, "1 2 3 4 5")]
    public void Ties_keep_their_order_whichever_way_a_list_is_sorted(string key, bool isDesc, string order)
    {
        (weapons.CurrentSortTypeInt, weapons.IsDescOrder) = (weapons.Labels.ToList().IndexOf(key), isDesc);
        Assert.Equal(order, Sort(Pieces(20, 10, 30, 20, 20)));
    }

    /// <summary>
    /// Hiragana and katakana count as the same sounds. By character codes ソウタ would come after ひなた,
    /// as katakana follow hiragana there.
    /// </summary>
    [Fact]
    public void Names_are_sorted_as_they_are_read() =>
        Assert.Equal(["そう", "ソウタ", "つむぎ", "ひなた", "リク"], new[] { "リク", "ひなた", "ソウタ", "つむぎ", "そう" }.OrderBy(CharacterSortSetting.Spell));

    [Fact]
    public void Only_a_range_is_sorted_and_filtered()
    {
        weapons.SetEnabledWeaponType(WeaponType.Sword, false);
        var pieces = Pieces(10, 20, 30, 40);
        pieces[2].Master.WeaponType = (int)WeaponType.Rod;
        // The range covers pieces 2 and 3. Piece 2 is a sword and is dropped, while 1 and 4 are
        // swords too but lie outside and pass unfiltered.
        Assert.Equal("1 3 4", Sort(pieces, 1, 2));
    }

    [Fact]
    public void The_last_kind_and_locked_kinds_stay_as_they_are_but_for_the_screen_itself()
    {
        // Each kind can be switched off until only the rod is left, which is refused without
        // force. The loop relies on the kinds being numbered in a row from sword to rod.
        for (var type = WeaponType.Sword; type <= WeaponType.Rod; type++)
            Assert.Equal(type != WeaponType.Rod, weapons.SetEnabledWeaponType(type, false));
        Assert.True(weapons.SetEnabledWeaponType(WeaponType.Rod, false, force: true));

        weapons.SetLockWeaponType(WeaponType.Bow, true);
        Assert.False(weapons.SetEnabledWeaponType(WeaponType.Bow, true));
        weapons.Reset();
        // Reset switches the other kinds on again but leaves the locked bow off.
        Assert.Equal([(int)WeaponType.Bow], weapons.WeaponTypes.Disabled);
    }

    [Fact]
    public void The_device_remembers_all_but_locks()
    {
        weapons.CurrentSortTypeInt = 3;
        weapons.Elements.SetEnabled((int)ElementType.Water, false);
        weapons.Looks.SetEnabled(1, false);
        weapons.SetEnabledWeaponType(WeaponType.Sword, false);
        weapons.SetEnabledWeaponType(WeaponType.Spear, false);
        weapons.SetLockWeaponType(WeaponType.Spear, true);
        weapons.Save();
        // Four things are switched off but three numbers are stored, because the locked spear is
        // left out.
        Assert.Equal("""{"isDesc":true,"sortTypeInt":3,"disableFilters":[2,99,101]}""", Settings.Text(Stored));

        var again = new WeaponSortSetting();
        // The sword is locked while still on, so the stored setting can't switch it off. With the
        // spear never saved, the weapon filter ends up empty.
        again.SetLockWeaponType(WeaponType.Sword, true);
        again.Load();
        Assert.Equal((3, true), (again.CurrentSortTypeInt, again.IsEnabledWeaponType(WeaponType.Sword)));
        Assert.Equal([[2], [1], []], again.Filters.Select(static filter => filter.Disabled));
    }

    /// <summary>
    /// Settings are taken whole or not at all: the last two texts hold a readable false for the
    /// order, yet the defaults of descending and sort type 0 remain.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("null")]
    [InlineData("""{"isDesc":false}""")]
    [InlineData("""{"isDesc":false,"sortTypeInt":1,"disableFilters":null}""")]
    public void Damaged_settings_count_as_none(string text)
    {
        Settings.Set(Stored, text);
        weapons.Load();
        Assert.Equal((true, 0), (weapons.IsDescOrder, weapons.CurrentSortTypeInt));
    }

    [Fact]
    public void Looks_matter_only_in_lists_that_tell_them_apart()
    {
        var pieces = Pieces(10, 20);
        pieces[0].User.IsFashion = true;
        weapons.CurrentSortTypeInt = weapons.Labels.ToList().IndexOf("オシャレ");
        weapons.Looks.SetEnabled(0, false);
        // While the list doesn't tell looks apart, the chosen label falls back to the first one
        // and the filter on looks is ignored.
        Assert.Equal(("入手順", "2 1"), (weapons.GetLabel(), Sort(pieces)));

        weapons.IsEnableFashionSetting = true;
        // Now the filter applies: look 0 is switched off, which drops the ordinary piece 2 and
        // keeps the fashion piece 1.
        Assert.Equal(("オシャレ", "1"), (weapons.GetLabel(), Sort(pieces)));
    }

    [Fact]
    public void Food_that_restores_a_share_follows_all_other_food_if_it_restores_anything()
    {
        var setting = new FoodSortSetting { CurrentSortTypeInt = 1, IsDescOrder = false };
        (UserFood, MasterFood)[] foods =
        [
            (new(), new() { Id = 1, RecoverHpVal = 30, IsRecoveryRate = true }), (new(), new() { Id = 2, RecoverHpVal = 9000 }),
            (new(), new() { Id = 3, IsRecoveryRate = true }),
        ];
        var sorted = new List<(UserFood User, MasterFood Master)>();
        setting.Sort(foods, sorted);
        // In ascending order food 3 restores nothing and comes first, and the share of 30 ranks
        // above the plain 9000.
        Assert.Equal([3, 2, 1], sorted.Select(static food => food.Master.Id));
    }

    /// <summary>
    /// All pieces are swords, and their ids start at 1 in the order of the attacks, which also
    /// makes the id stand for the row.
    /// </summary>
    static (UserEquipment User, MasterEquipment Master)[] Pieces(params int[] attacks) => [.. attacks.Select(static (attack, i) => (
        new UserEquipment { Id = i + 1 },
        new MasterEquipment { Id = i + 1, WeaponType = (int)WeaponType.Sword, BaseParams = new BaseParam { Atk = attack } }))];

    /// <summary>
    /// Without a count the range runs over the whole array, which fits only an index of 0.
    /// </summary>
    string Sort((UserEquipment User, MasterEquipment Master)[] pieces, int index = 0, int? count = null)
    {
        var sorted = new List<(UserEquipment User, MasterEquipment Master)>();
        weapons.Sort(pieces, sorted, index, count ?? pieces.Length);
        return string.Join(' ', sorted.Select(static piece => piece.User.Id));
    }
}
