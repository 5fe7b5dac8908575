using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.GeneralParamsGroupId;

namespace Yarv.SampleWorld;

/// <summary>The numbers by which client and servers play.</summary>
static class GeneralParams
{
    const int Day = 24 * 60 * 60;

    static readonly (GeneralParamsGroupId Group, int Value)[] All =
    [
        // Money and gold
        (MaxMoney, 9_999_999),
        (NeedGoldRentalMachine, 10),
        (NeedGoldRevive, 10),
        (NeedGoldReviveDungeon, 10),
        (TaxiBaseFare, 0),
        (ReviveBaseFare, 0),

        // Characters
        (DefaultPlayerCharaGrade, 1),
        (MaxPlayerCharaGrade, 50),
        (MaxHp, 9999),
        (MaxSp, 9999),
        (MaxAtk, 9999),
        (MaxDef, 9999),
        (NeedTimeDecreaseHunger, 12_000), // milliseconds for a hundredth, so that another おにぎり goes in after four minutes

        // Capsules; times in seconds
        (MaxCoreNum, 100),
        (MaxCoreOpenLimit, 10),
        (CoreTicketLifeTime, 7 * Day),
        (CoreExchangeMoney, 50),
        (StarCoreGaugeMaxPoint, 10),
        (StarCoreId, Capsules.Star),
        (StarPointLifeTime, 7 * Day),
        (DefaultStarPoint, 1),
        (TicketGaugeMaxPoint, 10),
        (TicketGaugeRewardMaxNum, 10),

        // Quests and places
        (MaxQuestAccepts, 20),
        (CommonBoardIds, 1),
        (DefaultProvinceId, Fields.Plain),
        (DefaultFieldId, Fields.SchoolYard),
        (DefaultZoneId, Fields.SchoolYard),
        (InitFastTravel, Stops.QuestBoard),
        (RelayAreaWidth, Rooms.BorderWidth),
        (FallRecoveryPositionReturnTime, 15),

        // Fighting; times in seconds
        (MaxRescueCount, 3),
        (ReviveTimeLimit, 120),
        (ResucueRangeDistance, 5),
        (FieldGoldReviveCount, -1), // no limit
        (DungeonGoldReviveCount, 1),
        (RecoveryCoolTime, 300),
        (DungeonEnemyHpCorrect2, 160),
        (DungeonEnemyHpCorrect3, 220),
        (DungeonEnemyHpCorrect4, 280),

        // Boss rush
        (RushBasePoint, 100),
        (RushComboKeepTime, 8000), // milliseconds

        // Belongings and friends
        (DefaultEquipmentInventoryMax, 300),
        (FollowMax, 100),
        (FollowerMax, 100),
    ];

    /// <summary>Some rows are found by their id, which is that of the group.</summary>
    public static IEnumerable<MasterGeneralParams> Rows =>
        All.Select(param => new MasterGeneralParams { Id = (int)param.Group, GroupId = (int)param.Group, Val = param.Value });
}
