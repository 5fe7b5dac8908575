/*
 * Writes a small, fixed set of game data into a folder, where the constants give tests the numbers
 * to ask for. Write puts down the tables first, then the rows for rooms, dungeons, enemies and
 * rewards, and last a few plain files. The rows refer to each other by number, so a number changed
 * in one place must be changed wherever it is named. Spawn, Thing and Placed build the objects
 * that stand in the rooms, and WriteTable and WriteRows let a test write rows of its own.
 */
using System;
using System.IO;
using System.Linq;
using Sunderbow.ProtoGen;
using Yarv;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Support;

/// <summary>The smallest content folder in which a player can live.</summary>
public sealed class TestWorld(string folder)
{
    /// <summary>
    /// Serves as the hash of the first bundle as well.
    /// </summary>
    public const string AssetVersion = "0123456789abcdef0123456789abcdef";

    /// <summary>One lives at 20, and comes back after 12 seconds.</summary>
    public const int EnemyId = 2010;

    /// <summary>At 75, with somebody who sits on him.</summary>
    public const int BossId = 2901, PartId = 2902;

    /// <summary>Goes on where the first field ends, in a room of its own.</summary>
    public const int NextZone = 102;
    /// <summary>
    /// The only zone of room 3, which lies in EventProvince and holds no objects.
    /// </summary>
    public const int EventZone = 301;
    public const int EventProvince = 3;
    /// <summary>
    /// A stop in EventProvince. It has no neighbour, and no WorldTravel row is written for it.
    /// </summary>
    public const int EventStop = 4;

    /// <summary>Has two waves, of one enemy each. A lock area waits for the first.</summary>
    public const int DungeonZone = 901;

    /// <summary>
    /// These are sync ids, by which other rows find an object: the waves of a dungeon name
    /// FirstWave and SecondWave as their spawn points. Stop stands in the first field, the others
    /// in the dungeon.
    /// </summary>
    public const int WaveCall = 1, LockArea = 2, FirstWave = 11, SecondWave = 12, Stop = 21;

    /// <summary>A spot that grows back after a minute, and a door with its key.</summary>
    public const int Spot = 22, Key = 23, Door = 24;

    /// <summary>Lets pass whoever has won the dungeon.</summary>
    public const int Gate = 25;

    /// <summary>Easy fish are worth a find.</summary>
    public const int Shore = 40;

    /// <summary>Can be broken.</summary>
    public const int Wall = 41;

    /// <summary>
    /// Gate names this dungeon in its condition, so the two must keep the same number.
    /// </summary>
    public const int DungeonId = 9011;

    /// <summary>A skill.</summary>
    public const int FinalBlow = 107;

    /// <summary>For up to three, who wait before a door.</summary>
    public const int PartyDungeonId = 9012, PartyDoor = 26, Exit = 27, Chest = 28, Label = 29;

    /// <summary>Shut by <see cref="LockArea"/>.</summary>
    public const int HallDoor = 30;

    /// <summary>Each client lays them out by itself.</summary>
    public const int Planks = 31;

    /// <summary>Takes a ticket from each of two. Everybody has one.</summary>
    public const int PaidDungeonId = 9013, EntryTicket = 202000101;

    /// <summary>Its seasons last a day each, and the first began on the first of 2020.</summary>
    public const int RushDungeonId = 9014;

    /// <summary>Nobody begins with it.</summary>
    public const int WonJob = 12;

    /// <summary>
    /// Finds is the reward group behind the spot, the chest and the easy fish. The door numbers tie
    /// an opener to its door: Key names 7, which Thing gives to doors as their event id, and
    /// LockArea names 4, which only HallDoor has.
    /// </summary>
    const int Finds = 50, DoorNumber = 7, HallDoorNumber = 4;

    /// <summary>Rises to level 2 by 10, and to level 3, its highest, by 20.</summary>
    public const int AbilityId = 11100101;

    /// <summary>A rice ball that costs nothing.</summary>
    public const int Offer = 10;

    /// <summary>Counts only with a sword.</summary>
    public const int SwordAbilityId = 11100201;

    /// <summary>Comes with <see cref="WonJob"/>.</summary>
    public const int JobAbilityId = 15000101;

    readonly WorldFiles files = new(folder);

    /// <summary>
    /// Called without rows it writes an empty table; T must then be given, as there is nothing to
    /// infer it from.
    /// </summary>
    public void WriteTable<T>(string name, params T[] rows) where T : ProtoGenModelBase =>
        WorldFiles.Write(files.Table(name), rows);

    /// <summary>
    /// The path depends on the type alone, so each call for the same T goes to the same place. That
    /// is why Write hands over all rows of a type in one call.
    /// </summary>
    public void WriteRows<T>(params T[] rows) where T : ProtoGenModelBase =>
        WorldFiles.Write(files.Rows<T>(), rows);

    public void Write()
    {
        // An end so far off that shops and offers with it stay open.
        var always = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);

        // GroupId says which setting a row holds; Id is a mere row number in no special order. 1
        // to 27 are taken, so the next row gets 28. Several limits are low, such as 5 places for
        // equipment or 2 accepted quests, and a test reaches them in a few calls.
        WriteTable<MasterGeneralParams>("GeneralParams",
            new() { Id = 1, GroupId = (int)GeneralParamsGroupId.MaxMoney, Val = 9_999_999 },
            new() { Id = 2, GroupId = (int)GeneralParamsGroupId.DefaultEquipmentInventoryMax, Val = 5 },
            new() { Id = 3, GroupId = (int)GeneralParamsGroupId.MaxPlayerCharaGrade, Val = 3 },
            new() { Id = 4, GroupId = (int)GeneralParamsGroupId.CoreTicketLifeTime, Val = 60 },
            new() { Id = 5, GroupId = (int)GeneralParamsGroupId.DefaultProvinceId, Val = 1 },
            new() { Id = 6, GroupId = (int)GeneralParamsGroupId.MaxRescueCount, Val = 3 },
            new() { Id = 7, GroupId = (int)GeneralParamsGroupId.ReviveTimeLimit, Val = 120 },
            new() { Id = 8, GroupId = (int)GeneralParamsGroupId.ResucueRangeDistance, Val = 5 },
            new() { Id = 20, GroupId = (int)GeneralParamsGroupId.FollowMax, Val = 100 },
            new() { Id = 9, GroupId = (int)GeneralParamsGroupId.DungeonGoldReviveCount, Val = 1 },
            new() { Id = 10, GroupId = (int)GeneralParamsGroupId.NeedGoldReviveDungeon, Val = 10 },
            new() { Id = 24, GroupId = (int)GeneralParamsGroupId.NeedGoldRevive, Val = 10 },
            new() { Id = 11, GroupId = (int)GeneralParamsGroupId.DungeonEnemyHpCorrect2, Val = 160 },
            new() { Id = 12, GroupId = (int)GeneralParamsGroupId.DungeonEnemyHpCorrect3, Val = 220 },
            new() { Id = 13, GroupId = (int)GeneralParamsGroupId.MaxQuestAccepts, Val = 2 },
            new() { Id = 14, GroupId = (int)GeneralParamsGroupId.MaxCoreNum, Val = 3 },
            new() { Id = 15, GroupId = (int)GeneralParamsGroupId.CoreExchangeMoney, Val = 50 },
            new() { Id = 16, GroupId = (int)GeneralParamsGroupId.NeedGoldRentalMachine, Val = 10 },
            new() { Id = 17, GroupId = (int)GeneralParamsGroupId.DefaultStarPoint, Val = 1 },
            new() { Id = 18, GroupId = (int)GeneralParamsGroupId.StarCoreGaugeMaxPoint, Val = 10 },
            new() { Id = 19, GroupId = (int)GeneralParamsGroupId.StarPointLifeTime, Val = 60 },
            new() { Id = 21, GroupId = (int)GeneralParamsGroupId.RushBasePoint, Val = 100 },
            new() { Id = 22, GroupId = (int)GeneralParamsGroupId.RushComboKeepTime, Val = 8000 },
            new() { Id = 23, GroupId = (int)GeneralParamsGroupId.StarCoreId, Val = 1 },
            new() { Id = 25, GroupId = (int)GeneralParamsGroupId.TicketGaugeMaxPoint, Val = 10 },
            new() { Id = 26, GroupId = (int)GeneralParamsGroupId.TicketGaugeRewardMaxNum, Val = 2 },
            new() { Id = 27, GroupId = (int)GeneralParamsGroupId.RecoveryCoolTime, Val = 300 });
        // BaseCharaId leads to the BaseCharacter table, which has a row for the first character
        // only.
        WriteTable<MasterPlayerCharacter>("PlayerCharacter",
            new() { Id = 1, BaseCharaId = 1000100, WeaponType = 1, BaseParams = new() { Hp = 200, Sp = 100, Atk = 20, Def = 10 } },
            new() { Id = 2, BaseCharaId = 2000100, WeaponType = 4, BaseParams = new() { Hp = 100 } });
        // The groups point into LearnSkill: 1 holds skill 101 at level 1 and 102 at level 2, and
        // 77 holds skill 108. A single row names its type, because a bare new() would be taken for
        // the whole params array.
        WriteTable<MasterBaseCharacter>("BaseCharacter", new MasterBaseCharacter { Id = 1000100, AtkGroup = 1, SkillGroup = 77 });
        // Job 11 belongs to the first character, as does WonJob, which adds weapon type 4. Whoever
        // gets WonJob a second time has two entry tickets in its place.
        WriteTable<MasterPlayerCharacterJob>("PlayerCharacterJob",
            new() { Id = 11, PlayerCharaId = 1, JobType = 1, FirstLevel = 1, WeaponType1 = 1, AtkGroup1 = 1 },
            new()
            {
                Id = WonJob, PlayerCharaId = 1, JobType = 3, FirstLevel = 1, MaxLevel = 2, WeaponType1 = 1, WeaponType2 = 4,
                DuplicateItemId = EntryTicket, DuplicateItemNum = 2,
            });
        WriteTable<MasterLearnSkill>("LearnSkill",
            new() { Id = 1, GroupId = 1, Level = 1, SkillId = 101 },
            new() { Id = 2, GroupId = 1, Level = 2, SkillId = 102 },
            new() { Id = 3, GroupId = 77, Level = 1, SkillId = 108 },
            new() { Id = 4, GroupId = 1001, Level = 1, SkillId = 90001 },
            new() { Id = 5, GroupId = 4, Level = 1, SkillId = 401 });
        // No row of LearnSkill names this skill, so no group there teaches it.
        WriteTable<MasterSkill>("Skill", new MasterSkill { Id = FinalBlow, Type = (int)SkillType.FinalAttack });
        // 601000101 is the weapon with which the first character begins, and its type 1 fits job
        // 11. 604000101 has type 4, which WonJob allows too. The two head pieces let one be
        // changed for the other.
        WriteTable<MasterEquipment>("Equipment",
            new() { Id = 620000001, Type = ItemSubCategory.Head },
            new() { Id = 625000001, Type = ItemSubCategory.Body },
            new() { Id = 601000101, WeaponType = 1 },
            new() { Id = 604000101, WeaponType = 4 },
            new() { Id = 620000101, Type = ItemSubCategory.Head });
        // Only stop 1 has a neighbour, which is stop 2 in another province.
        WriteTable<MasterFastTravel>("FastTravelJoin",
            new() { Id = 1, ProvinceId = 1, RightNeighbour = 2 },
            new() { Id = 2, ProvinceId = 2 },
            new() { Id = EventStop, ProvinceId = EventProvince });
        // One shop without an exchange item, one that takes item 201000101, and one that closed in
        // 2001. Only the first has something on offer.
        WriteTable<MasterShop>("Shop",
            new() { Id = 1, EndAt = always },
            new() { Id = 2, EndAt = always, ExchangeItemId = 201000101 },
            new() { Id = 3, EndAt = new DateTime(2001, 1, 1, 0, 0, 0, DateTimeKind.Utc) });
        WriteTable<MasterShopItem>("ShopItem",
            new MasterShopItem { Id = Offer, ShopId = 1, ItemId = 800000101, EndAt = always, PurchaseLimitDay = 3, PurchaseLimitOne = 1 });
        WriteTable<MasterStamp>("Stamp");
        // The ticket that PaidDungeonId asks for; it can also be sold.
        WriteTable("Item", new MasterItem { Id = EntryTicket, Name = "きっぷ", Type = ItemSubCategory.QuestItem, IsSell = true });
        // All three rise by the same steps, so they differ only in what makes them count: nothing,
        // a sword, or the job named in the WorldAbility row.
        WriteTable<MasterAbility>("Ability",
            new() { Id = AbilityId, MaxLevel = 3, Exp1 = 1, Exp2 = 10, Exp3 = 20 },
            new() { Id = SwordAbilityId, MaxLevel = 3, Exp1 = 1, Exp2 = 10, Exp3 = 20, AbilityEnabledCondId1 = (int)WeaponType.Sword },
            new() { Id = JobAbilityId, MaxLevel = 3, Exp1 = 1, Exp2 = 10, Exp3 = 20 });
        // The first is used up after 3 times, the second lasts.
        WriteTable<MasterRecipe>("Recipe",
            new() { Id = 500000101, UsageCount = 3 },
            new() { Id = 500000201, IsPermanent = true });

        WriteRows(new WorldAbility { JobId = WonJob, AbilityId = JobAbilityId, Grade = 1 });
        // Bundles and hashes belong together by position, so "ui/title.bundle" has the hash "1".
        // Of the three, Write creates a file for that one alone.
        WriteRows(new WorldContent { AssetVersion = AssetVersion, Bundles = ["originalmanifest.bundle", "ui/title.bundle", "gone.bundle"], Hashes = [AssetVersion, "1", "2"] });
        // The second character begins without a weapon. 300 gold pays for 30 things at the 10 that
        // the settings ask, and the one ticket is enough for a single visit to the paid dungeon.
        WriteRows(new WorldNewPlayer
        {
            Characters = [new() { PlayerCharaId = 1, WeaponId = 601000101 }, new() { PlayerCharaId = 2 }],
            Gifts =
            [
                new() { Type = ItemSubCategory.Money, Id = 100000001, Amount = 1000 },
                new() { Type = ItemSubCategory.Gold, Id = 103000001, Amount = 300 },
                new() { Type = ItemSubCategory.RiceNoodle, Id = 800000101, Amount = 5 },
                new() { Type = ItemSubCategory.QuestItem, Id = EntryTicket, Amount = 1 },
            ],
        });

        // A Rect is x, y, width and height. The first field runs from 0 to 80 and the next from 80
        // to 160, so they meet at 80. The border covers the last 10 units, from 70 to 80, and the
        // boss at 75 stands within it. Objects made by Thing all stand at x 0, while the start is
        // at 10 and the enemy at 20.
        WriteRows(new WorldRoom
        {
            Id = 1,
            ProvinceId = 1,
            RoomType = (int)RoomType.Field,
            Maps = [new() { FieldId = 101, ZoneId = 101, MapGroupId = 101, WeatherIds = [], TimezoneIds = [], FieldObjects =
            [
                Spawn(20), Thing(ThingKind.FastTravelObject, Stop, new FastTravelObjectParams { Stop = 1 }),
                Thing(ThingKind.CollectionObject, Spot, Finding(60)), Thing(ThingKind.KeyObject, Key, new KeyObjectParams { Doors = DoorNumber }),
                Thing(ThingKind.Door, Door, new()), Thing(ThingKind.FishingArea, Shore, new FishingAreaParams { Catches = [new() { Easy = Finds }] }),
                Thing(ThingKind.BreakWall, Wall, new() { State = PlacementObjectState.Active }), Spawn(75, enemy: BossId), Spawn(75, enemy: PartId),
                Thing(ThingKind.FieldSwitchTrigger, Gate, new FieldSwitchTriggerParams
                {
                    State = PlacementObjectState.Active,
                    Conditions = [new() { Type = FieldSwitchTriggerParams.ConditionType.WaveEvent, Value = DungeonId }],
                }),
            ] }],
            Fields = [new() { FieldId = 101, Rect = [0, 0, 80, 40] }],
            StartZoneId = 101,
            StartPos = [10, 5],
            Borders = [new() { FieldId = 101, Rect = [70, 0, 10, 40], MapGroupId = NextZone, ZoneId = NextZone, ConnectDir = 1 }],
        }, new WorldRoom
        {
            Id = 2,
            ProvinceId = 1,
            RoomType = (int)RoomType.Field,
            Maps =
            [
                new() { FieldId = NextZone, ZoneId = NextZone, MapGroupId = NextZone, WeatherIds = [], TimezoneIds = [], FieldObjects = [] },
            ],
            Fields = [new() { FieldId = NextZone, Rect = [80, 0, 80, 40] }],
            StartZoneId = NextZone,
            StartPos = [90, 5],
            Borders = [],
        }, new WorldRoom
        {
            Id = 3,
            ProvinceId = EventProvince,
            RoomType = (int)RoomType.Field,
            Maps = [new() { FieldId = EventZone, ZoneId = EventZone, MapGroupId = EventZone, WeatherIds = [], TimezoneIds = [], FieldObjects = [] }],
            Fields = [new() { FieldId = EventZone, Rect = [0, 0, 80, 40] }],
            StartZoneId = EventZone,
            StartPos = [10, 5],
            Borders = [],
        }, new WorldRoom
        {
            Id = DungeonZone,
            ProvinceId = 1,
            RoomType = (int)RoomType.Dungeon,
            Maps =
            [
                new()
                {
                    // The first wave's spawn point has event id 5, the number that LockArea names
                    // under Enemies; the second has 6 and is not waited for. HallDoor goes through
                    // Placed directly, because Thing would give it the number 7 of the other doors
                    // and the lock area would not find it by its 4.
                    FieldId = DungeonZone, ZoneId = DungeonZone, MapGroupId = DungeonZone, WeatherIds = [], TimezoneIds = [], FieldObjects =
                    [
                        Spawn(20, FirstWave, 5), Spawn(15, SecondWave, 6),
                        Thing(ThingKind.WaveEventObject, WaveCall, new WaveEventObjectParams { Waves = 3 }),
                        Thing(ThingKind.LockArea, LockArea, new LockAreaParams { Doors = HallDoorNumber, Enemies = 5 }),
                        Thing(ThingKind.Door, PartyDoor, new()), Placed(ThingKind.Door, 4, 0, HallDoor, HallDoorNumber, new PlacementObjectParams()),
                        Thing(ThingKind.EscapeHatch, Exit, new() { State = PlacementObjectState.Active }), Thing(ThingKind.ChestObjectBase, Chest, Finding(0)),
                        Thing(ThingKind.QuestTargetObject, Label, new QuestTargetObjectParams { State = PlacementObjectState.Active }),
                        Thing(ThingKind.FieldSwitchingObject, Planks, new FieldSwitchingObjectParams()),
                    ],
                },
            ],
            Fields = [new() { FieldId = DungeonZone, Rect = [0, 0, 80, 40] }],
            StartZoneId = DungeonZone,
            StartPos = [10, 5],
            Borders = [],
        });
        WriteRows(new ProvinceSchedule { ProvinceId = EventProvince });
        // Arrival for stop 1: x 30 in the first field, beyond the enemy at 20.
        WriteRows(new WorldTravel { TravelId = 1, RoomId = 1, ZoneId = 101, Pos = [30, 5] });
        // All four dungeons share one room, one door and the same two waves, the second being the
        // boss's. What sets them apart is in the MasterDungeon rows, which must list the same ids.
        WriteRows([.. new[] { DungeonId, PartyDungeonId, PaidDungeonId, RushDungeonId }.Select(id => new WorldDungeon
        {
            DungeonId = id, RoomId = DungeonZone, DoorId = PartyDoor,
            Waves = [new() { SpawnPoints = [FirstWave] }, new() { SpawnPoints = [SecondWave], IsBoss = true }],
        })]);
        // The numbers are the most members: two, three, two with a ticket each, and one for the
        // rush.
        WriteRows(Dungeon(DungeonId, 2), Dungeon(PartyDungeonId, 3), Dungeon(PaidDungeonId, 2, EntryTicket), Dungeon(RushDungeonId, 1));
        var firstSeason = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        // The amounts written out all differ (9, 5, 2, 3, 4), so a test can tell from the amount
        // which reward was given. Rank 3 has no row of its own, and only rank 1 brings an emblem.
        // The first point reward lies at 100, which is also the value of RushBasePoint.
        WriteRows(new WorldRush
        {
            RushId = 1, Season = 1, DungeonId = RushDungeonId, StartAt = firstSeason, EndAt = firstSeason.AddDays(1),
            RankRewards =
            [
                new() { Rank = 1, Rewards = [ItemIds.Amount(800000101, 9)], Emblem = new() { Id = 1, Season = 1, IconId = 1, Description = "" } },
                new() { Rank = 2, Rewards = [ItemIds.Amount(800000101, 5)] }, new() { Rank = 4, Rewards = [ItemIds.Amount(800000101)] },
            ],
            PointRewards = [new() { Point = 100, Reward = ItemIds.Amount(800000101, 2) }, new() { Point = 500, Reward = ItemIds.Amount(800000101, 3) }],
            TotalPointRewards = [new() { Point = 300, Reward = ItemIds.Amount(800000101, 4) }],
        });
        // All are equally strong. ParentId ties the part to the boss; each has its own spawn point
        // at 75.
        WriteRows(
            new WorldEnemy { Enemy = new() { EnemyId = EnemyId, Name = "" }, Hp = 100, Atk = 10, Def = 1 },
            new WorldEnemy { Enemy = new() { EnemyId = BossId, Name = "" }, Hp = 100, Atk = 10, Def = 1 },
            new WorldEnemy { Enemy = new() { EnemyId = PartId, ParentId = BossId, Name = "" }, Hp = 100, Atk = 10, Def = 1 });
        // The only entry of its group, so a draw always gives two of the same food.
        WriteRows(new MasterRewardGroup
        {
            GroupId = Finds, Weight = 1, Category = (int)ItemCategory.Food, Type = (int)ItemSubCategory.RiceNoodle, ItemId = 800000101, Num = 2,
        });
        // Least and most are equal, so the money for this enemy is exactly 7. The boss and his
        // part have no such row.
        WriteRows(new MasterEnemyReward { EnemyId = EnemyId, LevelMax = 99, MoneyMin = 7, MoneyMax = 7 });

        WriteRows(new WorldNpc { NpcId = 1, Lines = ["one", "two"] }, new WorldNpc { NpcId = 2, Lines = ["later"], TutorialStatus = int.MaxValue });

        var bundle = files.Bundle("ui/title.bundle");
        // The bundle's name has a folder in it, and WriteAllText doesn't create folders. One that
        // exists already does no harm.
        Directory.CreateDirectory(Path.GetDirectoryName(bundle)!);
        File.WriteAllText(bundle, "a bundle");

        // Made once, from the path of the news page; the loop below counts on the other pages
        // lying in the same folder. It goes over the enum, so a new type gets its page by itself.
        Directory.CreateDirectory(Path.GetDirectoryName(files.Page(WebviewType.News))!);
        foreach (var type in Enum.GetValues<WebviewType>())
            File.WriteAllText(files.Page(type), "a page");
    }

    /// <summary>Where a ticket is asked for, nobody may be helped up.</summary>
    static MasterDungeon Dungeon(int id, int members, int ticket = 0) => new()
    {
        Id = id, Name = $"{id}", MaxMember = members, LimitTime = 600, Money = 50, ClearRewards = [], FirstRewards = [], ReqItemId = ticket,
        ReqItemNum = ticket == 0 ? 0 : 1, BattleConstraints = ticket == 0 ? [] : [3],
    };

    /// <summary>
    /// The time is 60 for Spot and 0 for Chest; what they give is the same.
    /// </summary>
    static CollectionObjectBaseParams Finding(float growTime) => new() { State = PlacementObjectState.Active, Rewards = Finds, GrowTime = growTime };

    /// <summary>
    /// Only doors get a number as event id, and the rest get -1. A door that needs another number
    /// is made with Placed.
    /// </summary>
    static FieldObject Thing(string kind, int syncId, PlacementObjectParams told) =>
        Placed(kind, 4, 0, syncId, kind == ThingKind.Door ? DoorNumber : -1, told);

    /// <summary>
    /// Without ids it is a plain enemy of the field, with -1 for both. The waves pass a sync id, by
    /// which the dungeon finds the spawn point, and an event id for the lock area.
    /// </summary>
    static FieldObject Spawn(float x, int syncId = -1, int eventId = -1, int enemy = EnemyId) =>
        Placed(ThingKind.SpawnPoint, 2, x, syncId, eventId, new SpawnPointParams
        {
            Enemy = enemy, Level = 1, Comebacks = SpawnPointParams.Always, Territory = new(10, 4), Centre = new(0, 2),
        });

    /// <summary>
    /// The height is 5 throughout, the same as in the start positions of the rooms and in what
    /// RoomClient tells.
    /// </summary>
    static FieldObject Placed(string kind, int type, float x, int syncId, int eventId, PlacementObjectParams told)
    {
        var placed = new FieldObjectEvent
        {
            Name = "", EventType = type, TypeName = kind, Pos = [x, 5, 0], Rot = [0, 0, 0, 1], Scale = [1, 1, 1], SyncId = syncId, EventId = eventId,
            IntParams = [], FloatParams = [], BoolParams = new(0), Vector2Params = [],
        };
        // The ParamLists object is dropped at once, so the values reach the event only through the
        // two lists it shares with it. The three empty lists are thrown away with it; just whole
        // numbers and floats are kept.
        new ParamLists(placed.IntParams, placed.FloatParams, [], [], []).Write(told);
        return new() { LayerName = "Objects", Events = [placed] };
    }
}
