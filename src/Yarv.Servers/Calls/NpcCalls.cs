/*
 * Tells which signs belong to people and boards, and what someone says when talked to. Talk first
 * counts the talk through Game.Rooms and then picks the answer: a quest, else an event, else a
 * line.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Who stands in the fields, and what they say.</summary>
static class NpcCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((NpcGetPopupListApi call, Player player) => new NpcGetPopupListApiResponse
        {
            NpcPopups = [.. (call.Param.NpcIds ?? []).Distinct().Select(player.People.SignOf)],
            BoardPopups = player.People.Boards((call.Param.BoardIds ?? []).Distinct()),
        });
        calls.Add((NpcTalkApi call, Player player) => Talk(player, call.Param.NpcId, call.Param.UserCharacterId));
    }

    /// <summary>Quests go before all else that the person could say.</summary>
    static NpcTalkApiResponse Talk(Player player, int npcId, long characterId)
    {
        // Nobody there: the answer is empty, and nothing is counted.
        if (!player.People.IsPresent(npcId))
            return new() { Tickets = [] };
        // Asked before the counting, which may change it; NextLine needs it as it was when the
        // talk began.
        var isAwaited = player.People.IsAwaited(npcId);
        player.Game.Rooms.Count(player, TargetType.TalkNpc, npcId);
        // Counted once for each piece worn, on top of the plain talk: two such pieces make three
        // counts.
        foreach (var piece in player.People.ClothesFor(npcId).Where(piece => player.Wardrobe.Wears(characterId, piece)))
            player.Game.Rooms.Count(player, TargetType.EquippedTalkNpc, piece);
        if (player.People.QuestOf(npcId) is not { } quest)
            return player.People.EventOf(npcId) is { } eventId
                ? new() { EventId = eventId, Message = player.Game.World.Npcs[npcId].Lines[0], Tickets = [] }     // clients play it only beside a line
                : new() { Message = player.People.NextLine(npcId, isAwaited), Tickets = [] };
        return new()
        {
            UserOpenQuest = player.Quests.Describe(quest),
            MasterScenario = player.Quests.StoryOf(quest),
            MasterOpenQuest = quest,
            Tickets = [],
        };
    }
}
