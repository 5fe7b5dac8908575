using System.Collections.Generic;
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
            NpcPopups = [.. (call.Param.NpcIds ?? []).Select(id => new NpcPopup
            {
                NpcId = id, PopupState = IsPresent(player, id) ? PopupState.Talk : PopupState.None,
            })],
            BoardPopups = [.. (call.Param.BoardIds ?? []).Select(id => new BoardPopup
            {
                BoardId = id, AcceptableNum = player.Game.World.StoriesOfBoards.GetValueOrDefault(id),
            })],
        });

        calls.Add((NpcTalkApi call, Player player) =>
            new NpcTalkApiResponse { Message = NextLine(player, call.Param.NpcId), Tickets = [] });
    }

    static bool IsPresent(Player player, int npcId) =>
        player.Game.World.Npcs.TryGetValue(npcId, out var npc) && npc.TutorialStatus <= player.State.TutorialStatus;

    /// <summary>Everybody goes through his lines, for each player alone. Null for somebody who isn't there.</summary>
    static string? NextLine(Player player, int npcId)
    {
        if (!IsPresent(player, npcId) || player.Game.World.Npcs[npcId].Lines is not { Count: > 0 } lines)
            return null;
        var said = player.Talks.GetValueOrDefault(npcId);
        player.Talks[npcId] = said + 1;
        return lines[said % lines.Count];
    }
}
