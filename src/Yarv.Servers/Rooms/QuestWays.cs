using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Walls that a quest opens, and pieces of the field that it changes. They look different to each player.</summary>
static class QuestWays
{
    const int Questing = 1, QuestCleared = 2;

    /// <summary>What has opened or changed for the player.</summary>
    public static IEnumerable<FieldObjectEvent> OpenTo(Player player, IReadOnlyCollection<FieldObjectEvent> things)
    {
        var changed = things.Where(static thing => thing.TypeName == ThingKind.FieldSwitchTrigger).Select(static gate => gate.Read<FieldSwitchTriggerParams>())
            .Where(gate => HasCome(gate, player)).SelectMany(static gate => gate.Targets).ToHashSet();
        return things.Where(thing => thing.TypeName switch
        {
            ThingKind.QuestOpenWall => player.State.ClearedQuestIds.Contains(thing.Read<QuestOpenWallParams>().Quest),
            ThingKind.FieldSwitchingObject => changed.Contains(thing.Read<FieldSwitchingObjectParams>().Gimmick),
            _ => false,
        });
    }

    static bool HasCome(FieldSwitchTriggerParams gate, Player player) => gate.AppearType switch
    {
        Questing => player.Quests.Find(gate.AppearValue) is { } quest && player.Quests.IsTaken(quest),
        QuestCleared => player.State.ClearedQuestIds.Contains(gate.AppearValue),
        _ => false,
    };
}
