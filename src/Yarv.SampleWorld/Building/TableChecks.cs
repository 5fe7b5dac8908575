/*
 * Cross-checks the rows for clients and those for servers before they are used: ids that lead
 * nowhere, values out of range, and rows that need a partner in another table. `Check` hands one
 * RowChecks through all steps; they add their findings to it, and its `End` throws them together,
 * so one run shows many mistakes. `KnowItems` has to run before the steps that refer to items.
 * RowChecks remembers the ids of a list once it has read them, so the tables must not change while
 * the checks run.
 */
using System;
using System.Collections;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Refuses rows that the game or the servers would stumble over.</summary>
static class TableChecks
{
    public static void Check(MasterTables tables, ServerTables rows)
    {
        var check = new RowChecks();
        // Takes the tables by reflection, so a new list property is covered without a change here.
        // Each property has to be enumerable, or the cast fails; rows without an Id property are
        // passed over.
        foreach (var list in typeof(MasterTables).GetProperties().Select(table => (table.Name, table.GetValue(tables)))
                     .Concat(typeof(ServerTables).GetProperties().Select(list => (list.Name, list.GetValue(rows)))))
            check.ExpectOwnIds(list.Name, (IEnumerable)list.Item2!);
        // Fills the set that ReferToItem and ReferToItems look into. If it ran later, they would
        // report every item id they meet.
        KnowItems(check, tables);
        CheckThings(check, tables);
        CheckCharacters(check, tables, rows);
        CheckFighting(check, tables);
        CheckGrowth(check, tables);
        CheckPlaces(check, tables, rows);
        CheckTexts(check, tables);
        CheckQuests(check, tables, rows);
        CheckGifts(check, tables, rows);
        // Nothing has been thrown for a finding up to here. This raises one WorldException with
        // all of them, or returns if there are none.
        check.End();
    }

    /// <summary>
    /// Puts the ids of several tables into one set. A reference to an item therefore passes
    /// whichever of these tables holds the id; a table left out here would have its ids reported as
    /// "no item".
    /// </summary>
    static void KnowItems(RowChecks check, MasterTables tables)
    {
        check.AddItems(tables.Item);
        check.AddItems(tables.Food);
        check.AddItems(tables.Equipment);
        check.AddItems(tables.Recipe);
        check.AddItems(tables.Stamp);
        check.AddItems(tables.Core);
        check.AddItems(tables.HonoraryTitle);
        // Currencies are added by id, so that prizes, gifts and materials can name them just like
        // items.
        check.AddItems(
            Currencies.Money, Currencies.StarEnergy, Currencies.Experience, Currencies.Gold, Currencies.AbilityExperience, Currencies.CapsuleTicket,
            Currencies.GachaTicket);
    }

    static void CheckThings(RowChecks check, MasterTables tables)
    {
        // Fails both for an effect that doesn't exist and for one whose Param1 isn't 0. A title
        // without effects passes.
        foreach (var title in tables.HonoraryTitle)
            check.Expect(
                title.EnchantEffects.TrueForAll(bonus => tables.EnchantEffect.Exists(effect => effect.Id == bonus.EnchantEffectId && effect.Param1 == 0)),
                $"Title {title.Id}: the status only shows effects that shares refer to (Param1 0).");
        foreach (var piece in tables.Equipment)
        {
            // Relies on the order of ItemSubCategory: all values before Head count as weapons. A
            // piece must have a WeaponType above 0 exactly if it is one, so a Head piece with
            // WeaponType 2 is reported, and so is a weapon with 0.
            var isWeapon = piece.Type < ItemSubCategory.Head;
            check.Expect(isWeapon == piece.WeaponType > 0, $"Equipment {piece.Id}: WeaponType {piece.WeaponType} doesn't fit {piece.Type}.");
            check.Expect(!piece.IsFashion || piece.FashionEquipMatNum > 0, $"Equipment {piece.Id}: FashionEquipMatNum is not set.");
        }

        // BulletId may be 0, as Refer takes that for "none"; Need, used further down, reports a 0
        // as well.
        check.Refer(tables.Equipment, row => row.BulletId, tables.Bullet);
        check.ReferToItem(tables.Equipment, row => row.FashionEquipMatId);
        check.ReferToItem(tables.Recipe, row => row.CraftItemId);
        check.ReferToItems(tables.Recipe, row => row.Materials);
        foreach (var recipe in tables.Recipe)
        {
            // One to five kinds pass; an empty list is reported just like one of six.
            check.Expect(recipe.Materials.Count is > 0 and <= 5, $"Recipe {recipe.Id}: Materials has {recipe.Materials.Count} kinds.");
            check.Expect(
                recipe.Materials.Count(item => item.Category == ItemCategory.Equipment) <= 1, $"Recipe {recipe.Id}: Materials has several pieces of equipment.");
            check.Expect(
                recipe.CraftItemCategory is ItemCategory.Item or ItemCategory.Equipment or ItemCategory.Food,
                $"Recipe {recipe.Id}: CraftItemCategory can't be {recipe.CraftItemCategory}.");
        }

        check.Need(tables.Shop, row => row.BaseCharaId, tables.BaseCharacter);
        check.Need(tables.ShopItem, row => row.ShopId, tables.Shop);
        check.ReferToItem(tables.ShopItem, row => row.ItemId);
        // The range of ShopItemCategory goes by the order of the enum, from Food to Recipe with
        // both included. A price or purchase limit of 0 is refused.
        foreach (var offer in tables.ShopItem)
            check.Expect(
                offer is { Price: > 0, PurchaseLimitOne: > 0, ShopItemCategory: >= ShopItemCategory.Food and <= ShopItemCategory.Recipe },
                $"ShopItem {offer.Id}: Price, PurchaseLimitOne or ShopItemCategory is out of range.");
        check.ReferToItem(tables.ItemRoute, row => row.ItemId);
        // What the arguments of a route mean depends on its TargetType: up to Collect, by the
        // order of the enum, TargetArg1 is a zone, and for EnemyDrop TargetArg2 is an enemy.
        // TargetArg4, a reward group, is looked at in `CheckGifts`.
        check.Need(tables.ItemRoute.Where(row => row.TargetType <= CraftMaterialHintType.Collect), row => row.TargetArg1, tables.Zone);
        check.Need(tables.ItemRoute.Where(row => row.TargetType == CraftMaterialHintType.EnemyDrop), row => row.TargetArg2, tables.Enemy);
    }

    /// <summary>
    /// Need stands where a row is useless without its target, Refer where 0 is a fair answer, as
    /// for a parent enemy, default gear, or an ability bound to no character or job.
    /// </summary>
    static void CheckCharacters(RowChecks check, MasterTables tables, ServerTables rows)
    {
        check.Need(tables.PlayerCharacter, row => row.BaseCharaId, tables.BaseCharacter);
        check.Need(tables.PlayerCharacter, row => row.WeaponType, tables.WeaponType);
        check.Need(tables.PlayerCharacterJob, row => row.PlayerCharaId, tables.PlayerCharacter);
        check.Need(tables.ProfileCharacter, row => row.BaseCharaId, tables.BaseCharacter);
        check.Need(tables.Npc, row => row.BaseCharacterId, tables.BaseCharacter);
        check.Need(tables.Enemy, row => row.BaseCharaId, tables.BaseCharacter);
        check.Need(tables.Enemy, row => row.Category, tables.EnemyCategory);
        check.Refer(tables.Enemy, row => row.ParentId, tables.Enemy);
        check.Refer(tables.BaseCharacter, row => row.DefaultWeaponId, tables.Equipment);
        check.Refer(tables.BaseCharacter, row => row.DefaultHeadId, tables.Equipment);
        check.Refer(tables.BaseCharacter, row => row.DefaultBodyId, tables.Equipment);
        check.Need(rows.Ability, row => row.AbilityId, tables.Ability);
        check.Refer(rows.Ability, row => row.PlayerCharaId, tables.PlayerCharacter);
        check.Refer(rows.Ability, row => row.JobId, tables.PlayerCharacterJob);
        check.Need(rows.Npc, row => row.NpcId, tables.Npc);
        foreach (var enemy in tables.Enemy)
        {
            // Skills hang on the model, not on the enemy: one listed in Monsters.All with Model 5
            // needs skills with CharaId 5, whatever its own id. An enemy that isn't listed there
            // is looked up by its own id.
            var model = Monsters.All.FirstOrDefault(kind => kind.Id == enemy.Id)?.Model ?? enemy.Id;
            var skills = tables.Skill.Where(skill => skill.CharaId == model).ToList();
            check.Expect(skills.Count > 0, $"Enemy {enemy.Id} has no Skill.");
            // TrueForAll holds for an empty list, so an enemy without skills is reported once, by
            // the check above, and not here too.
            check.Expect(
                enemy.DpsHp > 0 || skills.TrueForAll(skill => skill.Type != (int)SkillType.EnemySpecialAttack),
                $"Enemy {enemy.Id}: DpsHp is not set, but it has a charged attack that must be broken.");
            // Each enemy in the client's table needs its counterpart among the server's rows.
            check.Expect(rows.Enemy.Exists(row => row.Enemy.EnemyId == enemy.Id), $"Enemy {enemy.Id} has no WorldEnemy.");
        }
    }

    static void CheckFighting(RowChecks check, MasterTables tables)
    {
        // Hit 0 belongs to no skill and is left out here, yet it has to exist, as is checked
        // below.
        check.Need(tables.Hit.Where(row => row.Id != 0), row => row.SkillId, tables.Skill);
        check.Refer(tables.Hit, row => row.Enchant, tables.Enchant);
        check.Refer(tables.Skill, row => row.RangeId, tables.SkillRange);
        check.Need(tables.LearnSkill, row => row.SkillId, tables.Skill);
        check.Refer(tables.Bullet, row => row.LandingBulletId, tables.Bullet);
        check.Expect(tables.Hit.Exists(row => row.Id == 0), "Hit 0 is missing.");
        // A hit without an enchant may leave EnchantValue at 0. With one, any other value passes,
        // a negative one too.
        foreach (var hit in tables.Hit)
            check.Expect(hit.Enchant == 0 || hit.EnchantValue != 0, $"Hit {hit.Id}: without EnchantValue its enchant never takes hold.");
        // Looks at the five ids behind a bullet that changes its element. With bullet 100 of
        // TemplateId 7, ids 101 to 105 may be absent or have TemplateId 7 too; a 103 with
        // TemplateId 8 is reported, while 106 is free.
        foreach (var bullet in tables.Bullet.Where(bullet => bullet.ChangeElement))
            check.Expect(
                !tables.Bullet.Exists(other => other.Id > bullet.Id && other.Id <= bullet.Id + 5 && other.TemplateId != bullet.TemplateId),
                $"Bullet {bullet.Id}: the next five ids belong to its elements.");
    }

    /// <summary>Raises a stat by a part of it.</summary>
    static bool IsShare(MasterTables tables, int enchantId) =>
        tables.Enchant.Find(enchant => enchant.Id == enchantId)?.EnchantEffectOverrideInfos?.Exists(given =>
            tables.EnchantEffect.Exists(effect => effect is { Type: (int)EnchantEffectType.Status, Param4: > 0 } && effect.Id == given.EnchantEffectId)) == true;

    static void CheckGrowth(RowChecks check, MasterTables tables)
    {
        foreach (var enchant in tables.Enchant)
        {
            // The pattern wants a list with at least one entry, so null and empty are both
            // reported. The next check turns null into an empty list and goes on, so that later
            // enchants are still looked at.
            check.Expect(enchant.EnchantEffectOverrideInfos is [_, ..], $"Enchant {enchant.Id} has no EnchantEffectOverrideInfos: it does nothing.");
            check.Refer(
                enchant.EnchantEffectOverrideInfos ?? [], effect => effect.EnchantEffectId, tables.EnchantEffect, $"Enchant {enchant.Id}.EnchantEffectOverrideInfos");
            // Equal times pass.
            check.Expect(enchant.MaxEffectiveTime >= enchant.EffectiveTime, $"Enchant {enchant.Id}: MaxEffectiveTime is less than EffectiveTime.");
        }

        // `IsShare` is true if one of the enchant's effects is of type Status with Param4 above 0.
        // Such an enchant must leave FoodVal at 0; an enchant id that isn't found counts as no
        // share and passes here.
        foreach (var food in tables.Food)
            foreach (var effect in food.FoodEffects)
                check.Expect(
                    effect.FoodVal == 0 || !IsShare(tables, effect.EnchantId),
                    $"Food {food.Id}: enchant {effect.EnchantId} works by a share of its own. A FoodVal would count as hundreds of percent.");
        check.Refer(tables.EnchantEffect, row => row.InfoId, tables.EnchantEffectInfo);
        // The first effect of an ability is required, the second may be 0.
        check.Need(tables.Ability, row => row.EnchantEffectId1, tables.EnchantEffect);
        check.Refer(tables.Ability, row => row.EnchantEffectId2, tables.EnchantEffect);
        // Looks at the effects only if EnchantEffectArg1 is set. An id without an EnchantEffect
        // row passes here, for the test is on effects that exist and have InfoId 0.
        foreach (var ability in tables.Ability)
            foreach (var id in ability.EnchantEffectArg1 == 0 ? [] : (int[])[ability.EnchantEffectId1, ability.EnchantEffectId2, ability.EnchantEffectId3])
                check.Expect(
                    !tables.EnchantEffect.Exists(effect => effect.Id == id && effect.InfoId == 0),
                    $"Ability {ability.Id}: effect {id} has no InfoId, so its row reads \"+0\" and has no name.");
        // The combo is looked up by the number of ground attacks in the group, compared with
        // AbilityId: three such skills need an AbilityFrequency row with AbilityId 3. Groups with
        // none or one need no row.
        foreach (var group in tables.LearnSkill.GroupBy(row => row.GroupId))
        {
            var attacks = group.Count(row => tables.Skill.Exists(skill => skill is { Type: (int)SkillType.NormalAttackGround } && skill.Id == row.SkillId));
            check.Expect(
                attacks < 2 || tables.AbilityFrequency.Exists(row => row.AbilityId == attacks),
                $"LearnSkill group {group.Key}: AbilityFrequency has no row for {attacks} ground attacks, so its combo has one step.");
        }

        check.Need(tables.EquipmentSkillGroup, row => row.EnchantEffectId, tables.EnchantEffect);
        check.Need(tables.GrowEquipmentEnchantGroup, row => row.EnchantEffectId, tables.EnchantEffect);
        check.Need(tables.GrowEquipmentTree, row => row.EquipmentId, tables.Equipment);
        check.ReferToItem(tables.GrowEquipmentEnergyMaterial, row => row.ItemId);
        foreach (var tree in tables.GrowEquipmentTree)
        {
            // The rows are compared in table order, without sorting. For MaxLevel 3 they must read
            // 1, 2, 3; a gap, a repeat or 1, 3, 2 is reported.
            var levels = tables.GrowEquipmentEnchantGroup.Where(row => row.EnchantGroupId == tree.EnchantGroupId).Select(row => row.Level);
            check.Expect(levels.SequenceEqual(Enumerable.Range(1, tree.MaxLevel)), $"GrowEquipmentTree {tree.Id}: its levels don't run from 1 to {tree.MaxLevel}.");
            // Material ids are computed, one for each level: a first id of 200 with a step of 10
            // and MaxLevel 3 gives 200, 210 and 220. Each must have its row, except a 0, which
            // Refer skips.
            check.Refer(
                Enumerable.Range(0, tree.MaxLevel).Select(step => tree.GrowEnergyMaterialFirstId + step * tree.GrowEnergyMaterialStepVal), id => id,
                tables.GrowEquipmentEnergyMaterial, $"GrowEquipmentTree {tree.Id}.GrowEnergyMaterial");
        }
    }

    static void CheckPlaces(RowChecks check, MasterTables tables, ServerTables rows)
    {
        check.Need(tables.Zone, row => row.ProvinceId, tables.Province);
        // A zone may go without an enchant, and a landmark further down without a fast travel
        // stop; the other links here are required.
        check.Refer(tables.Zone, row => row.EnchantId, tables.Enchant);
        check.Need(tables.Area, row => row.ProvinceId, tables.Province);
        check.Need(tables.FastTravelJoin, row => row.ZoneId, tables.Zone);
        check.Refer(tables.Landmark, row => row.FastTravelId, tables.FastTravelJoin);
        // Neighbours must know each other: if stop 1 has RightNeighbour 2, stop 2 must exist and
        // have LeftNeighbour 1. A RightNeighbour of 0 ends the line.
        foreach (var stop in tables.FastTravelJoin)
            check.Expect(
                stop.RightNeighbour == 0 || tables.FastTravelJoin.Exists(other => other.Id == stop.RightNeighbour && other.LeftNeighbour == stop.Id),
                $"FastTravelJoin {stop.Id}: RightNeighbour {stop.RightNeighbour} doesn't know it.");
        check.Need(rows.Travel, row => row.TravelId, tables.FastTravelJoin);
        check.Need(rows.Travel, row => row.RoomId, rows.Room);
        // Both lists of a map mix two kinds of entries: times stand at the odd positions of
        // TimezoneIds (1, 3, ...), weathers at the even ones of WeatherIds (0, 2, ...). Every pair
        // of them needs an Environment with the map's EnvId, so two times and three weathers ask
        // for six rows.
        foreach (var map in rows.Room.SelectMany(room => room.Maps))
            foreach (var time in map.TimezoneIds.Where((_, index) => index % 2 == 1))
                foreach (var weather in map.WeatherIds.Where((_, index) => index % 2 == 0))
                    check.Expect(
                        tables.Environment.Exists(row => row.EnvId == map.EnvId && row.TimezoneId == time && row.WeatherId == weather),
                        $"Field {map.FieldId}: there is no Environment for {(Timezone)time} and {(Weather)weather}.");
        // A name that is null is looked up as empty text, because a dictionary throws on a null
        // key.
        foreach (var environment in tables.Environment)
            check.Expect(
                Music.Tunes.ContainsKey(environment.DefaultBgmName ?? ""), $"Environment {environment.Id}: there is no music {environment.DefaultBgmName}.");
    }

    static void CheckTexts(RowChecks check, MasterTables tables)
    {
        // Goes through the enum and not the table, so a new MessageKey is reported until it has a
        // row with Japanese text.
        foreach (var key in Enum.GetValues<MessageKey>())
            check.Expect(tables.Message.Exists(row => row.Id == (int)key && row.Japanese is { Length: > 0 }), $"Message {key} has no text.");
        // What a gallery row plays depends on its Type: a voice is looked up by the line that
        // GalleryVoiceContent makes of the row, a Bgm directly by its FileName.
        foreach (var line in tables.Gallery.Where(row => row.Type == (int)GalleryType.Voice))
            check.Expect(Voices.Has(GalleryVoiceContent.LineOf(line)), $"Gallery {line.Id}: nobody says line {line.FileName}.");
        foreach (var song in tables.Gallery.Where(row => row.Type == (int)GalleryType.Bgm))
            check.Expect(Music.Tunes.ContainsKey(song.FileName), $"Gallery {song.Id}: there is no music {song.FileName}.");
        check.Need(tables.InnerPushMessage, row => row.PlayerCharaId, tables.PlayerCharacter);
    }

    static void CheckQuests(RowChecks check, MasterTables tables, ServerTables rows)
    {
        // Scenarios and quests point at each other, and both directions are required. NextQuestId
        // may be 0, where no quest follows.
        check.Need(rows.Scenario, row => row.StartQuestId, rows.Quest);
        check.Need(rows.Scenario, row => row.AreaId, tables.Area);
        check.ReferToItems(rows.Scenario, row => row.FirstRewards);
        check.Need(rows.Quest, row => row.ScenarioId, rows.Scenario);
        check.Refer(rows.Quest, row => row.NextQuestId, rows.Quest);
        check.Need(rows.Quest, row => row.StartNpcId, tables.Npc);
        check.Need(rows.Quest, row => row.FinishNpcId, tables.Npc);
        // The value of a target is an id whose table depends on its type; `Exists` picks the
        // table.
        foreach (var quest in rows.Quest)
            foreach (var target in quest.TargetParams)
                check.Expect(Exists(target, tables, rows), $"OpenQuest {quest.Id}: there is no {target.TargetType} {target.TargetValue}.");
        check.Need(rows.Message, row => row.NpcId, tables.Npc);
        check.Need(rows.Message, row => row.QuestId, rows.Quest);
        check.Need(rows.DungeonPlan, row => row.DungeonId, rows.Dungeon);
        check.Need(rows.DungeonPlan, row => row.RoomId, rows.Room);
        // A dungeon may have no boss, so 0 passes.
        check.Refer(rows.Dungeon, row => row.BossEnemyId, tables.Enemy);
        check.ReferToItems(rows.Dungeon, row => row.ClearRewards);
        check.Need(rows.Rush, row => row.DungeonId, rows.Dungeon);
        // Missions of titles are client rows that need a server row with the same MissionId; the
        // achievements below need one as well.
        foreach (var mission in tables.HonoraryTitle.SelectMany(title => title.MasterMissions))
            check.Expect(rows.Mission.Exists(row => row.MissionId == mission.Id), $"Mission {mission.Id} has no WorldMission.");
        foreach (var deed in rows.Achievement)
            check.Expect(rows.Mission.Exists(row => row.MissionId == deed.MissionId), $"{deed.Achievement} has no WorldMission.");
    }

    /// <summary>
    /// TargetValue isn't always what the type's name suggests: for EquippedTalkNpc it is a piece of
    /// equipment, and for ClearDungeonGroup it is matched with GroupId, not Id. Types not listed
    /// must leave it at 0, so a new type that carries an id needs a line here.
    /// </summary>
    static bool Exists(TargetParam target, MasterTables tables, ServerTables rows) => target.TargetType switch
    {
        TargetType.Enemy => tables.Enemy.Exists(row => row.Id == target.TargetValue),
        TargetType.DeliverItem or TargetType.CollectItem or TargetType.OwnItem => tables.Item.Exists(row => row.Id == target.TargetValue),
        TargetType.TalkNpc => tables.Npc.Exists(row => row.Id == target.TargetValue),
        TargetType.EquippedTalkNpc => tables.Equipment.Exists(row => row.Id == target.TargetValue),
        TargetType.CraftRecipe => tables.Recipe.Exists(row => row.Id == target.TargetValue),
        TargetType.ClearDungeon => rows.Dungeon.Exists(row => row.Id == target.TargetValue),
        TargetType.ClearDungeonGroup => rows.Dungeon.Exists(row => row.GroupId == target.TargetValue),
        TargetType.ClearWaveEvent => tables.WaveEvent.Exists(row => row.Id == target.TargetValue),
        _ => target.TargetValue == 0,
    };

    static void CheckGifts(RowChecks check, MasterTables tables, ServerTables rows)
    {
        // Several rows can share a GroupId, so the groups are gathered into a set and not looked
        // up by row id.
        var groups = rows.RewardGroup.Select(row => row.GroupId).ToHashSet();
        check.ReferToItem(rows.RewardGroup, row => row.ItemId);
        check.Need(rows.EnemyReward, row => row.EnemyId, tables.Enemy);
        // Brings three kinds of owners into one list of description and group. An item route with
        // TargetArg4 0 names no group and is left out; an enemy reward or a core has no such
        // exemption, so its group must exist.
        foreach (var (owner, group) in rows.EnemyReward.Select(row => (RowChecks.Describe(row), row.RewardGroupId))
                     .Concat(rows.Core.Select(row => (RowChecks.Describe(row), row.RewardGroupId)))
                     .Concat(tables.ItemRoute.Where(row => row.TargetArg4 != 0).Select(row => (RowChecks.Describe(row), row.TargetArg4))))
            check.Expect(groups.Contains(group), $"{owner}: there is no reward group {group}.");
        check.Need(rows.Core, row => row.CoreId, tables.Core);
        check.ReferToItems(rows.NewPlayer, row => row.Gifts);
        // Galleries may be null, which counts as an empty list.
        check.Refer(rows.NewPlayer.SelectMany(row => row.Galleries ?? []), id => id, tables.Gallery, "NewPlayer.Galleries");
        check.ReferToItems(rows.LoginBonusPresent, row => row.Presents);
        check.ReferToItems(rows.Lottery, row => row.Prizes);
        // Characters of new players and of residents get the same checks.
        foreach (var newcomer in rows.NewPlayer.SelectMany(row => row.Characters).Concat(rows.Resident.SelectMany(row => row.Characters)))
        {
            check.Expect(tables.PlayerCharacter.Exists(row => row.Id == newcomer.PlayerCharaId), $"There is no PlayerCharacter {newcomer.PlayerCharaId}.");
            // The newcomer is wrapped into a list of one because ReferToItem takes rows. Gear of 0
            // passes as "none"; any other id has to be known from `KnowItems`.
            check.ReferToItem([newcomer], row => row.WeaponId);
            check.ReferToItem([newcomer], row => row.HeadId);
            check.ReferToItem([newcomer], row => row.BodyId);
        }

        // Each entry holds a Gacha or, failing that, a MedalGacha; with neither, this throws
        // instead of reporting. Weights must be as many as the items of the one that is there:
        // five prizes, five weights.
        foreach (var gacha in rows.Gacha)
            check.Expect(
                gacha.Weights.Count == (gacha.Gacha?.ItemList.Count ?? gacha.MedalGacha!.ItemList.Count),
                $"Gacha {gacha.Gacha?.Name ?? gacha.MedalGacha!.Name}: Weights has not one for each prize.");
    }
}
