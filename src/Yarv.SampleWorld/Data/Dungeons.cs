/*
 * Builds each dungeon once, into All, as its master row with the field it is played in, the
 * dungeon to be cleared before, and the levels added to its enemies. Rows hands out the master
 * rows, and Plans turns the same entries into what the servers need, so both always have the same
 * ids. Dungeon makes a bare row, Store, Stage and Duel fill it, and Upper, DailyRoom, Floor and
 * EncoreShow change what they get from these. That is possible because each call makes a new row.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>
/// Each dungeon can be played alone, from its entrance in the field, and together, from the school's list. The tower uses the stage again, with
/// stronger enemies on each floor.
/// </summary>
static class Dungeons
{
    /// <summary>The group that the school lists.</summary>
    const int TogetherId = 20200101;

    /// <summary>
    /// These are group ids. A dungeon's own id is the group times ten plus its number, so the
    /// cellar has 9111 to 9115 and the tower 9121 to 9127.
    /// </summary>
    public const int Cellar = 911;
    public const int Tower = 912;
    public const int Encore = 913;

    /// <summary>The rooms behind the door at the pond, each on its days.</summary>
    public const int Gift = 914, Star = 915;

    const int LargestParty = 4;

    /// <summary>From one floor to the next.</summary>
    const int LevelsOfFloor = 2;

    /// <summary>
    /// Must stand above All, and so must Rush: static fields are set in the order of the text, and
    /// All reads both while it is being built.
    /// </summary>
    static readonly string[] TowerFloors = ["国語の階", "算数の階", "理科の階", "社会の階", "音楽の階", "図工の階", "校長の階"];

    public const string RushName = "ボスラッシュ";
    /// <summary>
    /// Made like the id that Alone gives, from the field.
    /// </summary>
    public static readonly int Rush = Fields.KingsGym * 10 + 1;

    /// <summary>
    /// Before is the id of a dungeon, or 0 if none is needed. Levels is 0 for enemies as they are.
    /// </summary>
    static readonly IReadOnlyList<(MasterDungeon Dungeon, int Field, int Before, int Levels)> All =
    [
        Store(Alone(Fields.LostStore), 1), Store(Together(Fields.LostStore), LargestParty),
        Stage(Alone(Fields.Backstage), 1), Stage(Together(Fields.Backstage), LargestParty, Alone(Fields.Backstage)),
        Gym(), EncoreShow(),
        Upper(0, EraserStreetPlan.Field, Eraser.Mayor, Materials.EraserCrumbs), Upper(1, GlueSwampPlan.Field, GlueFrog.Elder, Materials.Glue),
        Upper(2, PaintWellPlan.Field, BrushTanuki.Master, Materials.Paint),
        PostOffice(), ParcelHill(),
        DailyRoom(Gift, Fields.GiftRoom, "リボンの竜", Beasts.Dragon), DailyRoom(Star, Fields.StarRoom, "落ちてきた星", Beasts.Star),
        .. TowerFloors.Select((name, floor) => Floor(Stage(Tower * 10 + floor + 1, LargestParty), Tower, floor, name)),
    ];

    public static IEnumerable<MasterDungeon> Rows => All.Select(static row => row.Dungeon);

    /// <summary>The room at the pond changes with the day, and there is an encore from Friday to Sunday. All others are always open.</summary>
    public static IEnumerable<MasterDungeonGroupSchedule> Schedules =>
    [
        new() { GroupId = Cellar, DaysOfWeek = [1, 2, 3, 4, 5, 6, 7], FastTravelId = Stops.CellarDoor },
        new() { GroupId = Encore, DaysOfWeek = [5, 6, 7] },
        new() { GroupId = Gift, DaysOfWeek = [1, 3, 5, 7], FastTravelId = Stops.PondDoor },
        new() { GroupId = Star, DaysOfWeek = [2, 4, 6], FastTravelId = Stops.PondDoor },
    ];

    /// <summary>
    /// Each field named in All must have a plan, since its door is looked up there. Only the store
    /// has waves; the other dungeons get an empty list.
    /// </summary>
    public static IEnumerable<WorldDungeon> Plans => All.Select(static row => new WorldDungeon
    {
        DungeonId = row.Dungeon.Id,
        RoomId = row.Field,
        BossEnemyId = row.Dungeon.BossEnemyId,
        DoorId = Placement.PartyDoor(FieldPlans.Find(row.Field)!),
        Waves = row.Field == Fields.LostStore ? Placement.Waves(FieldPlans.Find(Fields.LostStore)!, WaveEvents.Rows[0]) : [],
        ClearedDungeonId = row.Before,
        Levels = row.Levels,
        IsOfEvent = row.Dungeon.GroupId == Encore,
    });

    /// <summary>Whether the item is a prize for whoever gets through one.</summary>
    public static bool Gives(int item) => All.Any(row => row.Dungeon.ClearRewards.Exists(reward => reward.Id == item));

    /// <summary>
    /// A field with the id 123 would have 1231 alone and 1232 together, so the last digit tells the
    /// two apart.
    /// </summary>
    public static int Alone(int field) => field * 10 + 1;

    public static int Together(int field) => field * 10 + 2;

    /// <summary>
    /// Alone, the store forms a group of its own under the id of its field, which is also its
    /// image. Together, it joins the group that the school lists and has no image.
    /// </summary>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) Store(int id, int members)
    {
        var dungeon = Dungeon(id, members, "わすれもの倉庫", 5, "わすれものを三回しずめる", 300, 150, 60);
        dungeon.TargetParams = [new TargetParam { TargetType = TargetType.ClearWaveEvent, TargetValue = WaveEvents.LostThings, TargetNum = 1 }];
        dungeon.ClearRewards = [Amount(Materials.TapeCore, 2)];
        dungeon.PickupItemIds = [Materials.TapeCore, Materials.GoldPin];
        (dungeon.GroupId, dungeon.ImageId) = members > 1 ? (TogetherId, 0) : (Fields.LostStore, Fields.LostStore);
        return (dungeon, Fields.LostStore, 0, 0);
    }

    /// <summary>
    /// The number of members decides on group and rewards. The tower and the encore start from this
    /// row too and then set their own name and group.
    /// </summary>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) Stage(int id, int members, int before = 0)
    {
        var dungeon = Dungeon(id, members, "舞台うら", 11, "ハリボテ大王をたおす", 600, 150, 70);       // a master's weapon and a uniform
        dungeon.TargetParams = [new TargetParam { TargetType = TargetType.Enemy, TargetValue = MaskKing.Number, TargetNum = 1 }];
        // Parties get the ticket among the rewards for clearing. Whoever is alone gets it only
        // among the first rewards, next to the gold that Dungeon has put there.
        dungeon.ClearRewards = members > 1 ? [Amount(Materials.GoldOrigami), Amount(Keepsakes.EncoreTicket)] : [Amount(Materials.GoldOrigami)];
        if (members == 1)
            dungeon.FirstRewards.Add(Amount(Keepsakes.EncoreTicket));
        dungeon.PickupItemIds = [Materials.GoldOrigami];
        dungeon.BossEnemyId = MaskKing.Number;
        dungeon.BossEnemyResistance = new Resistance { ResistAttack = Weaknesses.Of(MaskKing.Number) };
        dungeon.GroupId = members > 1 ? TogetherId : Fields.Backstage;
        return (dungeon, Fields.Backstage, before, 0);
    }

    /// <summary>One of the cellar's floors above the post office.</summary>
    /// <param name="floor">From 0.</param>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) Upper(int floor, Fields.Field field, int boss, int prize)
    {
        // Floors count from 0 but ids from 1, so the first floor is 9111.
        var dungeon = Deep(floor + 1, field.Name, 7, boss, 600, Amount(prize, 3));
        if (prize == Materials.EraserCrumbs)
            dungeon.PickupItemIds = [];     // nobody goes there for them
        (dungeon.Money, dungeon.FitAtk, dungeon.FitDef) = (300, 150, 60);
        // Floor adds to the money and difficulty it finds, so both must be set by now. The three
        // floors come out with 300, 400 and 500 money and a difficulty of 7, 11 and 15; the second
        // needs 9111 and the third 9112.
        return Floor((dungeon, field.Id, 0, 0), Cellar, floor, field.Name);
    }

    /// <summary>Its door opens with the first floor, as the story leads there.</summary>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) PostOffice() =>
        (Deep(4, "地下ゆうびん局", 11, Beasts.Witch, 900, Amount(Materials.Cardboard, 5)), Fields.PostOffice, Cellar * 10 + 1, 0);

    static (MasterDungeon Dungeon, int Field, int Before, int Levels) ParcelHill()
    {
        // Number 5 makes this 9115, which the daily rooms ask for, and the one before it is the
        // post office, 9114.
        var dungeon = Deep(5, "小包の山", 15, Beasts.Golem, 600, Amount(Materials.GoldOrigami, 2));
        dungeon.PickupItemIds.Add(Materials.Cardboard);     // what the golem leaves
        return (dungeon, Fields.ParcelHill, Cellar * 10 + 4, 0);
    }

    /// <summary>For those who have received their parcel.</summary>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) DailyRoom(int group, int field, string name, int boss)
    {
        // Each room is number 1 of its own group, since the schedule goes by group: 9141 for Gift
        // and 9151 for Star. The money that Duel sets is replaced below.
        var dungeon = Duel(group, 1, name, 23, boss, 600, Amount(Materials.GoldOrigami));
        (dungeon.Money, dungeon.ImageId) = (1000, field);
        return (dungeon, field, Cellar * 10 + 5, 0);
    }

    static MasterDungeon Deep(int floor, string name, int difficulty, int boss, int seconds, GeneralItem reward) =>
        Duel(Cellar, floor, name, difficulty, boss, seconds, reward);

    static MasterDungeon Duel(int group, int number, string name, int difficulty, int boss, int seconds, GeneralItem reward)
    {
        // The boss must be among the monsters, or First throws. Its name goes into the target
        // text, and its model, not its id, finds the weaknesses.
        var monster = Monsters.All.First(one => one.Id == boss);
        var dungeon = Dungeon(group * 10 + number, LargestParty, name, difficulty, $"{monster.Name}をたおす", 600, 160, 80);
        // One defeat of the boss is the target. The reward also becomes the one item to pick up,
        // and a caller may add more to that list.
        dungeon.TargetParams = [new TargetParam { TargetType = TargetType.Enemy, TargetValue = boss, TargetNum = 1 }];
        (dungeon.ClearRewards, dungeon.PickupItemIds) = ([reward], [reward.Id]);
        (dungeon.BossEnemyId, dungeon.BossEnemyResistance) = (boss, new Resistance { ResistAttack = Weaknesses.Of(monster.Model) });
        (dungeon.GroupId, dungeon.LimitTime) = (group, seconds);
        return dungeon;
    }

    /// <summary>Nobody wins here: what counts is the points.</summary>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) Gym()
    {
        // Empties what would count as a target or a prize, even the gold that Dungeon gives at
        // first, and allows 180 seconds in place of 600.
        var dungeon = Dungeon(Rush, 1, RushName, 5, "時間いっぱい、点をあつめる", 0, 180, 80);
        (dungeon.TargetParams, dungeon.ClearRewards, dungeon.FirstRewards, dungeon.LimitTime) = ([], [], [], 180);
        return (dungeon, Fields.KingsGym, 0, 0);
    }

    static (MasterDungeon Dungeon, int Field, int Before, int Levels) EncoreShow()
    {
        const int levels = 6;
        // Keeps boss, weaknesses, target and money of the stage. The row is an object, so the
        // changes below reach it through the tuple.
        var show = Stage(Encore * 10 + 1, LargestParty);
        (show.Dungeon.Name, show.Dungeon.Difficulty, show.Dungeon.GroupId, show.Dungeon.TicketNum) = ("アンコール公演", 47, Encore, 2);
        (show.Dungeon.ReqItemId, show.Dungeon.ReqItemNum) = (Keepsakes.EncoreTicket, 1);
        // Replaces the whole list, which for a party held a ticket too. So the show costs one
        // ticket and gives none back.
        show.Dungeon.ClearRewards = [Amount(Materials.GoldOrigami, 3)];
        // It opens once the stage has been cleared together, not alone.
        return show with { Before = Together(Fields.Backstage), Levels = levels };
    }

    /// <param name="floor">From 0.</param>
    static (MasterDungeon Dungeon, int Field, int Before, int Levels) Floor(
        (MasterDungeon Dungeon, int Field, int Before, int Levels) row, int group, int floor, string name)
    {
        (row.Dungeon.Name, row.Dungeon.GroupId) = (name, group);
        // Difficulty rises by two for each level, thus by 4 for each floor. The tower starts from
        // the stage's 11 and 600 money, and its seventh floor, with floor 6, comes to 35 and 1200
        // with 12 levels.
        row.Dungeon.Difficulty += floor * 2 * LevelsOfFloor;
        row.Dungeon.Money += floor * 100;
        row.Dungeon.BattleConstraints = group == Tower ? [3] : [];
        // The floor below has the id just before this one, so the ids of a group must follow each
        // other without a gap. The lowest floor needs nothing cleared.
        return row with { Before = floor == 0 ? 0 : row.Dungeon.Id - 1, Levels = floor * LevelsOfFloor };
    }

    /// <summary>
    /// What the callers don't set stays as it is here: 600 seconds, and 10 gold as the first
    /// reward. The list of first rewards must be there, because Stage adds to it.
    /// </summary>
    static MasterDungeon Dungeon(int id, int members, string name, int difficulty, string target, int money, int attack, int defence) => new()
    {
        Id = id,
        Name = name,
        Difficulty = difficulty,
        TargetText = target,
        MaxMember = members,
        Money = money,
        LimitTime = 600,
        FirstRewards = [Amount(Currencies.Gold, 10)],
        FitAtk = attack,
        FitDef = defence,
    };
}
