/*
 * Checks the arithmetic of a status: adding and subtracting whole statuses, reading values as
 * integers, and filling one from an enemy's data. Debuffs lists four resistances in a fixed order,
 * which the expected lists follow: Poison, Burning, Bleed, ElementsDown.
 */
using System.Collections.Generic;
using Yarv;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

public sealed class StatusTests
{
    [Fact]
    public void Sums_carry_defaults_along_and_come_apart_again()
    {
        // Made with true, a status starts with resistances of 100; made with false, with 0. So
        // Burning adds up to 5 + 100 = 105 and falls back to 5.
        var own = new Status(true);
        own.ResDebuffs.SetValue(ResistType.Bleed, 40);
        var sum = new Status(false);
        sum.ResDebuffs.SetValue(ResistType.Burning, 5);
        sum.Add(own);
        Assert.Equal([100, 105, 40, 100], Debuffs(sum));
        sum.Sub(own);
        Assert.Equal([0, 5, 0, 0], Debuffs(sum));
        sum.Clear();
        Assert.Equal([0, 0, 0, 0], Debuffs(sum));
    }

    [Fact]
    public void Values_are_read_without_their_fraction_and_type_0_has_none_of_its_own()
    {
        var status = new Status(false);
        // The fraction is cut off towards zero: −2.9 becomes −2 and not −3.
        status.BaseParams.AddValue(BaseParamType.Atk, 2.9f);
        status.BaseParams.AddValue(BaseParamType.Def, -2.9f);
        status.AtkElements.SetValue(ElementType.None, 7);
        status.ResWeapons.SetValue(WeaponType.Any, 7);
        Assert.Equal((2, -2, 0f), (status.BaseParams.GetValue(BaseParamType.Atk), status.BaseParams.GetValue(BaseParamType.Def), status.GetTotalAtkElement()));
        Assert.Equal(0, status.ResWeapons.GetValue(WeaponType.Any));
    }

    [Fact]
    public void An_enemy_resists_as_the_room_says()
    {
        // Resistances missing at the end of a list count as 100, so Bleed gets 100 after [0, 50].
        // A 0 that was sent stays 0.
        var enemy = new Enemy { ResistDebuffs = [0, 50], ResistAttacks = [120], ResistReactions = [] };
        var status = new Status(enemy, new InfoNpcApiResponse { Hp = 30, MaxHp = 90, Atk = 4, Def = 5 });
        Assert.Equal([0, 50, 100, 100], Debuffs(status));
        Assert.Equal((120, 100), (status.ResWeapons.GetValue(WeaponType.Sword), status.ResWeapons.GetValue(WeaponType.Rod)));
        // The base value comes from MaxHp, 90, and not from the present 30.
        Assert.Equal((90, 500f), (status.BaseParams.GetValue(BaseParamType.Hp), status.GetTotalAtkElement()));
    }

    static List<int> Debuffs(Status status) =>
    [
        status.ResDebuffs.GetValue(ResistType.Poison), status.ResDebuffs.GetValue(ResistType.Burning),
        status.ResDebuffs.GetValue(ResistType.Bleed), status.ResDebuffs.GetValue(ResistType.ElementsDown),
    ];
}
