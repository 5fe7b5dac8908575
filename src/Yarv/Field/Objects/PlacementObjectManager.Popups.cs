/*
 * Asks the server which people are present and how many quests each board offers, then hands the
 * answer to the placed objects. A request hides the balloons of the people concerned, and its
 * answer goes through UpdateAllNpc and UpdateQuestBoards. Badge counts are kept by board id, apart
 * from the list of boards standing in the fields, so a count can be stored for a board that isn't
 * registered. Boards must be added to that list to be refreshed.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who stands in the fields and what their boards offer, as the server says.
public sealed partial class PlacementObjectManager
{
    readonly Dictionary<int, int> questBoardBadgeList = new(2);
    readonly List<LightingQuestSignageObject> questBoards = [];
    int npcUpdates;

    /// <summary>The server is being asked. Nobody talks until it has answered.</summary>
    public bool IsRequestingNpcUpdate => npcUpdates > 0;

    /// <summary>The signs over the people of all fields.</summary>
    public NPCQuestBalloon[] GetNpcQuestBalloonList() =>
    [
        .. from point in GetAllEvents().NPCPoints
           let person = point.AttachCharacter
           where person != null && person.NpcCharaData!.QuestBalloon != null
           select person.NpcCharaData!.QuestBalloon!,
    ];

    public void RequestAllNpcBalloonsUpdate() => RequestPlacementObjectUpdate(
        [.. GetAllEvents().NPCPoints.Select(point => point.NpcId)], [.. questBoards.Select(board => board.BoardId)]);

    /// <summary>Asks who of these people is there and what these boards offer, with those that all places share.</summary>
    public void RequestPlacementObjectUpdate(List<int> npcUpdateIds, List<int>? questBoardIds)
    {
        // Copied because common board ids are added below, which would otherwise change the
        // caller's list.
        List<int> boardIds = [.. questBoardIds ?? []];
        if (npcUpdateIds.Count == 0 && boardIds.Count == 0)
            return;
        // Common boards are asked for only along with some other board; a request for people alone
        // stays without boards.
        if (boardIds.Count > 0)
            ForEachCommonBoard(id =>
            {
                if (!boardIds.Contains(id))
                    boardIds.Add(id);
            });

        var balloons = Array.FindAll(GetNpcQuestBalloonList(), balloon => npcUpdateIds.Contains(balloon.NpcId));
        SetActiveControl(balloons, false);
        // A count, not a flag, as requests may overlap: with two under way, the first to complete
        // leaves 1 and IsRequestingNpcUpdate stays true.
        npcUpdates++;
        var player = LocalPlayer.MainChara() is { } chara ? chara.DataSet.UserCharacterId : 0;
        UIManager.I.Run(NetworkManager.Request(
            new NpcGetPopupListApi { Param = { NpcIds = npcUpdateIds, BoardIds = boardIds, UserCharacterId = player } },
            response =>
            {
                UpdateAllNpc(response.NpcPopups);
                UpdateQuestBoards(response.BoardPopups);
            },
            onComplete: () =>
            {
                npcUpdates--;
                SetActiveControl(balloons, true);
            }));
    }

    public void UpdateAllNpc(List<NpcPopup>? popups)
    {
        // Loops over a copy, since GetAllEvents refills the same set in place when something has
        // come or gone.
        foreach (var popup in popups ?? [])
            foreach (var point in GetAllEvents().NPCPoints.ToArray())
                if (point.NpcId == popup.NpcId)
                    point.UpdateNpc(popup);
    }

    public void UpdateQuestBoards(List<BoardPopup>? boardInfo)
    {
        foreach (var board in boardInfo ?? [])
            UpdateQuestBoardBadgeInfo(board.BoardId, board.AcceptableNum);
        // Runs after all counts are stored, and for every registered board, because a new count
        // for a common board alters the sums of the others.
        if (boardInfo is { Count: > 0 })
            foreach (var board in questBoards)
                board.UpdateBadge();
    }

    /// <summary>Boards whose quests hang on every board.</summary>
    public void ForEachCommonBoard(Action<int> action)
    {
        foreach (var row in MasterDataManager.I.MasterGeneralParamLists.GetList(GeneralParamsGroupId.CommonBoardIds))
            action(row.Val);
    }

    public void UpdateQuestBoardBadgeInfo(int boardId, int badgeNum) => questBoardBadgeList[boardId] = badgeNum;

    public bool IsExistQuestBoardBadgeInfo(int boardId) => questBoardBadgeList.ContainsKey(boardId);

    /// <summary>Quests to be taken there, with those of all boards.</summary>
    public int GetQuestBoardBadgeNum(int boardId)
    {
        var sum = questBoardBadgeList.GetValueOrDefault(boardId);
        // A common board's own count is already in the sum, so it adds 0 here. With 2 quests on
        // board 5 and 3 on common board 9, board 5 gives 5 and board 9 gives 3.
        ForEachCommonBoard(id => sum += id == boardId ? 0 : questBoardBadgeList.GetValueOrDefault(id));
        return sum;
    }

    public void AddQuestBoardList(LightingQuestSignageObject board)
    {
        if (!questBoards.Contains(board))
            questBoards.Add(board);
    }

    public bool RemoveQuestBoardFromList(LightingQuestSignageObject board) => questBoards.Remove(board);

    static void SetActiveControl(NPCQuestBalloon[] balloons, bool value)
    {
        // The array is held while the server is asked, so a balloon may be gone when its turn
        // comes.
        foreach (var balloon in balloons)
            if (balloon != null)
                balloon.SetActiveControl(value);
    }
}
