using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>Each dungeon can be played alone, from its entrance in the field, and together, from the hub's list.</summary>
static class Dungeons
{
    /// <summary>The group that the hub lists.</summary>
    const int TogetherId = 20200101;

    const int LargestParty = 4;

    public static readonly int Rush = Fields.Backstage * 10 + 3;

    public static IEnumerable<MasterDungeon> Rows =>
    [
        Store(Alone(Fields.LostStore), 1), Store(Together(Fields.LostStore), LargestParty),
        Stage(Alone(Fields.Backstage), 1), Stage(Together(Fields.Backstage), LargestParty),
        Stage(Rush, 1),
    ];

    public static IEnumerable<MasterDungeonGroupSchedule> Schedules =>
        new[] { Fields.LostStore, Fields.Backstage, TogetherId }.Select(group => new MasterDungeonGroupSchedule
        {
            GroupId = group, StartAt = Calendar.Start, EndAt = Calendar.End,
        });

    public static IEnumerable<WorldDungeon> Plans => Rows.Select(dungeon => new WorldDungeon
    {
        DungeonId = dungeon.Id,
        RoomId = FieldOf(dungeon.Id),
        BossEnemyId = dungeon.BossEnemyId,
        DoorId = Placement.PartyDoor(FieldPlans.Find(FieldOf(dungeon.Id))!),
        Waves = FieldOf(dungeon.Id) == Fields.LostStore ? Placement.Waves(FieldPlans.Find(Fields.LostStore)!, WaveEvents.Rows[0]) : [],
        ClearedDungeonId = dungeon.Id == Together(Fields.Backstage) ? Alone(Fields.Backstage) : 0,
    });

    public static int Alone(int field) => field * 10 + 1;

    public static int Together(int field) => field * 10 + 2;

    static int FieldOf(int dungeon) => dungeon / 10;

    static MasterDungeon Store(int id, int members)
    {
        var dungeon = Dungeon(id, members, "わすれもの倉庫", 1, "わすれものを三回しずめる", 300, 150, 60);
        dungeon.TargetParams = [new TargetParam { TargetType = TargetType.ClearWaveEvent, TargetValue = WaveEvents.LostThings, TargetNum = 1 }];
        dungeon.ClearRewards = [Amount(Materials.TapeCore, 2)];
        dungeon.PickupItemIds = [Materials.TapeCore, Materials.GoldPin];
        return dungeon;
    }

    static MasterDungeon Stage(int id, int members)
    {
        var dungeon = Dungeon(id, members, "舞台うら", 2, "ハリボテ大王をたおす", 600, 180, 80);
        dungeon.TargetParams = [new TargetParam { TargetType = TargetType.Enemy, TargetValue = Monsters.MaskKing, TargetNum = 1 }];
        dungeon.ClearRewards = [Amount(Materials.GoldOrigami)];
        dungeon.PickupItemIds = [Materials.GoldOrigami];
        dungeon.BossEnemyId = Monsters.MaskKing;
        return dungeon;
    }

    static MasterDungeon Dungeon(int id, int members, string name, int difficulty, string target, int money, int attack, int defence) => new()
    {
        Id = id,
        Name = name,
        ImageId = FieldOf(id),
        Difficulty = difficulty,
        TargetText = target,
        MaxMember = members,
        Money = money,
        LimitTime = 600,
        FirstRewards = [Amount(Currencies.Gold, 10)],
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        GroupId = members > 1 ? TogetherId : id == Rush ? 0 : FieldOf(id),
        FitAtk = attack,
        FitDef = defence,
    };
}
