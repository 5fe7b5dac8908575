/*
 * Checks the sample world's tables, both as a whole and for single promises to players.
 * TableChecks.Check must accept the untouched tables and must name each of the prepared Mistakes
 * when it is made in them. The other tests read the static rows directly and join them: messages
 * with their formats, hints with shops, capsules with recipes, equipment with skill levels, and
 * monsters with a new player's strength.
 */
using System;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld.Tests;

public class TableTests
{
    [Fact]
    public void All_rows_hold_together() => TableChecks.Check(new MasterTables(), new ServerTables());

    [Fact]
    public void Every_table_has_the_name_by_which_clients_ask()
    {
        var manager = new MasterDataManager();
        // The names come from the instances that the manager holds, and are compared with the
        // property names of MasterTables. Both are sorted, so a name that is missing, superfluous
        // or doubled on one side fails.
        var asked = typeof(MasterDataManager).GetProperties()
            .Where(property => property.PropertyType.IsAssignableTo(typeof(MasterData)))
            .Select(property => ((MasterData)property.GetValue(manager)!).Name);
        Assert.Equal(asked.Order(), typeof(MasterTables).GetProperties().Select(table => table.Name).Order());
    }

    /// <summary>
    /// Pairs one change with the line that it must bring about. Indexes such as Enemy[0] rely on
    /// the order of the rows: Enemy[1] gets the number 2001 of the row before it, which makes a
    /// duplicate. Reordering the sample rows therefore changes the expected texts.
    /// </summary>
    static readonly (Action<MasterTables, ServerTables> Damage, string Problem)[] Mistakes =
    [
        ((tables, _) => tables.Enemy[0].BaseCharaId = 5, "Enemy 2001: BaseCharaId 5 is no BaseCharacter."),
        ((tables, _) => tables.Npc[0].BaseCharacterId = 0, "Npc 1: BaseCharacterId is not set."),
        ((tables, _) => tables.Enemy[1].Id = 2001, "Enemy 2001 is there twice: as ガビョコ and as フデダヌキ."),
        ((tables, _) => tables.Environment.RemoveAll(row => row is { EnvId: 11, WeatherId: 2 }), "Field 101: there is no Environment for Night and Rain."),
        ((tables, _) => tables.Message.RemoveAt(0), "Message BLANK has no text."),
        ((tables, _) => tables.GrowEquipmentEnchantGroup.Reverse(), "GrowEquipmentTree 1: its levels don't run from 1 to 5."),
        ((tables, _) => tables.Recipe[0].Materials[1].Id = 7, "Recipe 500000101: Materials 7 is no item."),
        ((_, rows) => rows.Quest.Single(static quest => quest.Id == 1001).TargetParams[0].TargetValue = 9, "OpenQuest 1001: there is no Enemy 9."),
        ((_, rows) => rows.EnemyReward[0].RewardGroupId = 9, "EnemyReward 2001: there is no reward group 9."),
    ];

    /// <summary>
    /// Hands out indexes instead of the entries, since xUnit can't serialize delegates to list the
    /// cases one by one.
    /// </summary>
    public static TheoryData<int> Faults => [.. Enumerable.Range(0, Mistakes.Length)];

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_fault_is_named_with_its_row_and_field(int number)
    {
        // The damage is done in place, so a case makes its own pair of tables.
        var (tables, rows) = (new MasterTables(), new ServerTables());
        Mistakes[number].Damage(tables, rows);
        var refused = Assert.Throws<WorldException>(() => TableChecks.Check(tables, rows));
        // One whole line of the message must equal the problem; other lines may stand beside it,
        // as one change can break several rules.
        Assert.Contains(Mistakes[number].Problem, refused.Message.Split(System.Environment.NewLine));
    }

    [Fact]
    public void All_messages_can_be_filled_in()
    {
        // Format throws if a message asks for more than {0} to {4} or has a brace without its
        // partner.
        foreach (var message in Messages.Rows)
            _ = string.Format(message.Japanese!, 1, 2, 3, 4, 5);
        // This text is a format for dates and not for arguments. The hour 9 and the minute 5 show
        // that both are padded to two digits.
        var limit = Messages.Rows.Single(row => row.Id == (int)MessageKey.GACHA_LIMIT_TEXT).Japanese;
        Assert.Equal("2026/04/01 09:05まで", new DateTime(2026, 4, 1, 9, 5, 0).ToString(limit));
    }

    /// <summary>
    /// The offer must match in item and shop and have no condition. Routes of other kinds aren't
    /// looked at.
    /// </summary>
    [Fact]
    public void Hints_lead_to_shops_only_for_what_everybody_may_buy() => Assert.All(
        Habitats.Routes.Where(static route => route.TargetType == CraftMaterialHintType.Shop),
        static route => Assert.Contains(Shops.Offers, offer =>
            (offer.ItemId, offer.ShopId, offer.CondType) == (route.ItemId, route.TargetArg1, UnlockTargetType.None)));

    [Fact]
    public void Capsules_teach_what_new_players_do_not_know()
    {
        var known = NewPlayers.Row.Gifts!.Select(static gift => gift.Id);
        // Goes from a capsule by its reward group to the items in it, and keeps those whose number
        // is also a recipe's.
        var taught = CapsulePrizes.Rows.Join(Rewards.Groups, static capsule => capsule.RewardGroupId, static prize => prize.GroupId, static (_, prize) => prize.ItemId)
            .Intersect(Recipes.Rows.Select(static recipe => recipe.Id)).ToList();
        // Without this the next check would pass even if capsules taught nothing.
        Assert.NotEmpty(taught);
        Assert.Empty(taught.Intersect(known));
    }

    [Fact]
    public void No_piece_brings_a_skill_in_vain()
    {
        // Finds the best level of a skill for each place on the body. Weapons share place 0 and
        // clothes go by their Type, because one piece is worn in each place. A group of 0 is an
        // empty slot.
        var best =
            from piece in Weapons.Rows.Concat(Clothes.Rows)
            from skill in new (int Group, int Level)[]
            {
                (piece.EquipmentSkillGroupId1, piece.EquipmentSkillLevel1), (piece.EquipmentSkillGroupId2, piece.EquipmentSkillLevel2),
                (piece.EquipmentSkillGroupId3, piece.EquipmentSkillLevel3),
            }
            where skill.Group > 0
            group skill.Level by (skill.Group, Place: piece.WeaponType > 0 ? 0 : piece.Type) into levels
            select (levels.Key.Group, Level: levels.Max());
        // The best levels of the places add up to the highest that can be worn. With 2 from a
        // weapon and 3 from clothes, the skill needs a row for level 5, or the last piece would
        // bring nothing.
        Assert.All(best.GroupBy(static skill => skill.Group, static skill => skill.Level),
            static worn => Assert.Contains(EquipmentSkills.Rows, row => (row.GroupId, row.Level) == (worn.Key, worn.Sum())));
    }

    [Fact]
    public void A_new_player_fells_monsters_in_a_few_combos()
    {
        const double secondsForCombo = 1.75;         // with the time that it takes to get out of the way
        var hinata = Pupils.All[0];
        // Counts the plain weapon but no clothes.
        var attack = hinata.Atk + Weapons.Rows.Single(piece => piece.Id == Weapons.Plain(hinata.Weapon)).BaseParams!.Atk;
        // The factors are percentages: 100, 110 and 140 would make a combo worth 3.5 plain hits.
        var combo = PupilSkills.Hits.Where(hit => hit.SkillId is >= 101 and <= 103).Sum(hit => hit.AtkFactor) / 100.0;

        foreach (var monster in Monsters.Wild.Where(monster => monster.Boss == 0 && !monster.IsStrong))
        {
            // Reckons without luck: half of what is left of the attack after half the defence,
            // times the combo. Attack 30 against defence 20 gives 10, or 35 with a combo of 3.5,
            // so 105 hit points last 3 combos.
            var combos = monster.Hp / ((attack - monster.Def / 2.0) / 2 * combo);
            // The limits are in combos. For MaskKing they come from 150 to 210 seconds, which are
            // about 86 to 120 combos. PinChick must fall to less than one whole combo.
            var (least, most) = monster.Id switch
            {
                PinChick.Number => (0, 0.95),
                MaskKing.Number => (150 / secondsForCombo, 210 / secondsForCombo),
                _ => (2, 5),
            };
            Assert.InRange(combos, least, most);
        }
    }
}
