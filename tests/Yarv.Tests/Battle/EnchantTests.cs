/*
 * Follows enchants on one character from being laid on until they run out, are hit away or are
 * replaced. Each test first fills the tables through Enchanted, then lays enchants on directly,
 * through a hit or through a message of the room, and lets time go by with Pass. Results are read
 * from the character itself or from Ids, the numbers of the enchants that are there. Kind makes
 * the table rows and Hit sends an otherwise empty blow through the same entry that real damage
 * takes.
 */
using System;
using Sunderbow.MsgPack;
using Yarv;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

/// <summary>How enchants come, last and go.</summary>
public sealed class EnchantTests : EngineTest
{
    readonly Enchanted player = new();

    EnchantController Enchants => player.Enchants;

    string Ids => string.Join(' ', Enchants.GetAllEnchantIds());

    [Fact]
    public void Poison_bites_at_once_then_at_intervals_and_ends()
    {
        // The first parameter is the interval in milliseconds and −500 takes 5 hit points. Bites
        // fall at 0, 3 and 6 seconds, which gives 95, 90 and 85; the one due at 9 no longer comes,
        // as the enchant ends at 7.
        player.Effects((EnchantEffectType.Hp, [3000, 0, -500]));
        player.Kinds(Kind(1, seconds: 7));
        Assert.False(Enchants.IsEffectiveCure(EffectType.CureAll));
        Enchants.Add(1);
        player.Pass(0.1);
        Assert.Equal(95, player.Human.Hp);
        player.Pass(3.1);
        Assert.Equal(90, player.Human.Hp);
        player.Pass(20);
        Assert.Equal((85, ""), (player.Human.Hp, Ids));
    }

    [Fact]
    public void Who_is_paralysed_can_do_nothing_until_it_ends()
    {
        player.Effects((EnchantEffectType.Forbid, [1, 15, 1, 1]));
        player.Kinds(Kind(1, seconds: 2));
        Enchants.Add(1);
        // Fetched once and read again after the end, so this has to be the live object and not a
        // copy of its state.
        var locks = player.Human.StateParam.Locks;
        player.Pass(1);
        Assert.Equal((true, true, true, (ForbidMoveType)15), (locks.ForbiddenAttack, locks.ForbiddenJump, locks.ForbiddenSkill, locks.ForbiddenMove));
        player.Pass(1.1);
        Assert.Equal(
            (false, false, false, ForbidMoveType.None), (locks.ForbiddenAttack, locks.ForbiddenJump, locks.ForbiddenSkill, locks.ForbiddenMove));
    }

    /// <summary>Enchant 5 of a group is there.</summary>
    [Theory]
    [InlineData(4, "5")]
    [InlineData(5, "9")]
    [InlineData(6, "9")]
    public void One_of_a_group_stays_and_the_weaker_gives_way(int priority, string left)
    {
        // Equal priority is enough for the newcomer to push out the one that is there. Only a
        // lower one is turned away, and Add then returns null.
        player.Kinds(Kind(5, group: 7, priority: 5), Kind(9, group: 7, priority: priority));
        Enchants.Add(5);
        Assert.Equal(left == "9", Enchants.Add(9) is not null);
        Assert.Equal(left, Ids);
    }

    [Fact]
    public void Hits_lift_an_enchant_to_the_next_level_with_the_time_that_was_left()
    {
        player.Kinds(Kind(1, group: 7, level: 1, seconds: 10, longest: 15), Kind(2, group: 7, level: 2, seconds: 10, longest: 15));
        Hit(1);
        Assert.Equal("1", Ids);
        player.Pass(8);
        // 2 of the 10 seconds are left; the next level adds its own 10 and makes 12. The third hit
        // would make 22 and stops at the longest time of 15.
        Hit(1);
        Assert.Equal(("2", 12f), (Ids, MathF.Round(Enchants.Find(2)!.RemainingTime)));
        Hit(1);     // there is no third level
        Assert.Equal(("2", 15f), (Ids, MathF.Round(Enchants.Find(2)!.RemainingTime)));
    }

    [Fact]
    public void A_chosen_strength_counts_once_and_the_strongest_wins()
    {
        player.Effects((EnchantEffectType.Status, [1, 0, (int)BaseParamType.Atk, 0, 500]));
        player.Kinds(Kind(1, seconds: 10));
        // The enchant's own +5 always counts. Of the chosen strengths only the greatest is added
        // to it, so three times 12.5 counts once and 30 takes its place instead of joining it.
        for (var i = 0; i < 3; i++)
            Enchants.Add(1, null, 12.5f);
        Assert.Equal(100 + 5 + 12.5f, Attack);
        Enchants.Add(1, 5, 30);
        Assert.Equal(100 + 5 + 30, Attack);
        player.Pass(5.1);
        Assert.Equal((100 + 5 + 12.5f, "1"), (Attack, Ids));     // the weaker one speaks again
    }

    [Fact]
    public void The_second_hit_ends_what_bears_one()
    {
        player.Kinds(Kind(1, seconds: 60, ends: EnchantRemoveType.Duration | EnchantRemoveType.Damage1 | EnchantRemoveType.Damage3));
        Enchants.Add(1);
        // Enchant number 0 lays nothing on, so this is a bare hit that only counts against what is
        // there.
        Hit(0);
        player.Pass(0.1);
        Assert.Equal("1", Ids);
        Hit(0);
        // An enchant that is used up goes with the next update, not in the hit itself. Laying it
        // on in between keeps it, but the hits already counted stay, so the next single hit ends
        // it.
        Enchants.Add(1);        // it begins anew before it has gone, but bears no more
        player.Pass(0.1);
        Assert.Equal("1", Ids);
        Hit(0);
        player.Pass(0.1);
        Assert.Equal("", Ids);
    }

    [Fact]
    public void The_room_brings_back_what_was_left()
    {
        player.Kinds(Kind(1, seconds: 20), Kind(2, seconds: 20), Kind(3));
        Enchants.Add(1);
        Enchants.AddFieldEnchant(2);
        Enchants.Add(3);
        player.Pass(5);
        // Has to be taken before Clear, and what it returns has to outlive it, since it is played
        // back below.
        var known = Enchants.GetAllEnchants();
        Enchants.Clear(false);
        Enchants.Add(new Enchant { Id = 3, Expires = TimeManager.I.UtcNow().AddSeconds(0.9) });     // as good as over
        Enchants.UpdateCurrentEnchants([.. known, new Enchant { Id = 2, Expires = TimeManager.ExpiredMax }]);
        Assert.Equal("1", Ids);     // places lay theirs on anew
        // 20 seconds less the 5 that passed leave at most 15; the range allows up to 2 to be lost
        // on the way.
        Assert.InRange(Enchants.Find(1)!.RemainingTime, 13, 15);
    }

    [Fact]
    public void The_room_enchants_the_character_that_it_names()
    {
        // The human stands among the characters of MyUser under number 7. The entry for 8 finds no
        // one there and must leave no trace on this character.
        player.Kinds(Kind(1, seconds: 20), Kind(2, seconds: 20));
        UserManager.I.MyUser = new SceneObject("me").Add<MyUser>();
        UserManager.I.MyUser.Charas.Add(player.Human);
        player.Human.DataSet.UserCharacter = new UserCharacter { Id = 7 };
        var until = TimeManager.I.UtcNow().AddSeconds(10);
        var notice = new EnchantNotifyApiParam
        {
            InvokeEnchants =
            [
                new() { CharaId = 7, Enchants = [new() { Id = 1, Expires = until }] },
                new() { CharaId = 8, Enchants = [new() { Id = 2, Expires = until }] },
            ],
        };
        EnchantNotify.OnReceive(MmoManager.I.MainRoom, new TqMsgPackReader(notice.Pack()));
        Assert.Equal("1", Ids);
    }

    /// <summary>
    /// Read right after Add in some tests, without a frame in between, so laying an enchant on must
    /// bring the status up to date at once.
    /// </summary>
    float Attack => player.Human.CurrentStatus.BaseParams.GetRawValue(BaseParamType.Atk);

    /// <summary>
    /// Without seconds the enchant has no way to end and the argument ends is ignored. The longest
    /// time is never below the normal one, so leaving it out means that time can't pile up. All
    /// kinds share effect 1; tests that set no effects look only at presence and time.
    /// </summary>
    static MasterEnchant Kind(
        int id, int group = 0, int priority = 0, int level = 0, int seconds = 0, int longest = 0, EnchantRemoveType ends = EnchantRemoveType.Duration) => new()
    {
        Id = id, Group = group, Priority = priority, Level = level, EffectiveTime = seconds, MaxEffectiveTime = System.Math.Max(seconds, longest),
        RemoveType = seconds > 0 ? (int)ends : 0, EnchantEffectOverrideInfos = [new() { EnchantEffectId = 1 }],
    };

    void Hit(int enchant)
    {
        var damage = new DamageData(0, null, false, false, ElementType.None, 0);
        damage.Enchant.Id = enchant;
        Enchants.OnApplyDamage(damage);
    }
}
