/*
 * Ties each mission's number to the kind of deed it counts and, where needed, to one target.
 */
using System.Collections.Generic;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What the missions of the titles count.</summary>
static class Missions
{
    /// <summary>
    /// What TargetValue means depends on TargetType: a monster's number for Enemy, an item's for
    /// CollectItem. Kinds that count every deed, such as AllCraft or AllEnemy, leave it unset.
    /// </summary>
    public static IReadOnlyList<WorldMission> Rows =>
    [
        new() { MissionId = 1, TargetType = TargetType.AllCraft },
        new() { MissionId = 2, TargetType = TargetType.Enemy, TargetValue = GlueFrog.Number },
        new() { MissionId = 3, TargetType = TargetType.CollectItem, TargetValue = Materials.RedFish },
        new() { MissionId = 4, TargetType = TargetType.ReleaseCore },
        new() { MissionId = 5, TargetType = TargetType.Enemy, TargetValue = Eraser.Number },
        new() { MissionId = 6, TargetType = TargetType.AllEnemy },
        new() { MissionId = 7, TargetType = TargetType.ClearDungeon },
        new() { MissionId = 8, TargetType = TargetType.ClearMultiDungeon },
    ];
}
