/*
 * Asks the web API for a room and moves the player into the one it grants. The public methods
 * differ in the request they build and in the message for an answer without a room; all go through
 * AskForRoom, whose answer goes to Accept and whose error goes to Refuse. A granted room starts
 * TransitionToMatchingRoom, which leaves both current rooms and stores the new room and ticket in
 * MainRoom before the scene changes. onFinish hears true before that move begins, and false once
 * the request has come to nothing.
 */
using System;
using System.Collections;
using Sunderbow.ProtoGen;
using Yarv.MMO.Room.API;
using Yarv.Network.Http.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.MMO;

// Rooms that the player asks for: dungeons with others, and the boss rush.
public sealed partial class MmoManager
{
    const string NoSuchRoom = "該当するルームが存在しません。";

    /// <summary>The player has left it to chance with whom he plays, until the lobby knows.</summary>
    public bool IsFromRandomMatchButton { get; set; }

    /// <param name="onFinish">Gets whether there is a room. The way there has begun then.</param>
    public void CreateMatchingJoin(int dungeonId, Action<bool>? onFinish = null) => AskForRoom(
        new DungeonCreateApi { Param = { DungeonId = dungeonId } },
        answer => Accept(answer.Success, answer.ErrorMessage, answer.Room, answer.Ticket, null, onFinish), onFinish);

    /// <inheritdoc cref="CreateMatchingJoin"/>
    public void CreateJoinEventDungeon(int dungeonId, Action<bool>? onFinish = null) => AskForRoom(
        new DungeonCreateEventApi { Param = { DungeonId = dungeonId } },
        answer => Accept(answer.Success, answer.ErrorMessage, answer.Room, answer.Ticket, null, onFinish), onFinish);

    /// <inheritdoc cref="CreateMatchingJoin"/>
    public void JoinMatchingJoin(int dungeonId, string partyNumber, Action<bool>? onFinish = null) => AskForRoom(
        new DungeonSearchApi { Param = { DungeonId = dungeonId, PartyNumber = partyNumber } },
        answer => Accept(answer.Success, answer.ErrorMessage, answer.Room, answer.Ticket, NoSuchRoom, onFinish), onFinish);

    /// <inheritdoc cref="CreateMatchingJoin"/>
    public void RandomMatchingJoin(int dungeonId, Action<bool>? onFinish = null) => AskForRoom(
        new DungeonRandomMatchingApi { Param = { DungeonId = dungeonId } },
        answer => Accept(answer.Success, answer.ErrorMessage, answer.Room, answer.Ticket, NoSuchRoom, onFinish), onFinish);

    /// <inheritdoc cref="CreateMatchingJoin"/>
    public void BossRushJoin(RushInfo rushInfo, Action<bool>? onFinish = null)
    {
        GlobalDataManager.I.DungeonResumeData.SetDungeon(DungeonType.Normal, 0);
        // The map is left before the answer is known, so a failure has to undo this; End does so
        // and therefore stands in for onFinish on the error path as well as in Accept.
        ExitMap.Send(MainRoom);
        AskForRoom(
            new RushStartApi { Param = { RushId = rushInfo.RushId, Season = rushInfo.Season } },
            answer => Accept(answer.Success, answer.ErrorMessage, answer.Room, answer.Ticket, NoSuchRoom, End), End);

        void End(bool isFound)
        {
            // Only a failure enters the map again: with a room found, the transition leaves the
            // current room anyway.
            if (!isFound && BattleSceneManager.IsValid)     // in the school he is in no map
                EnterMapAndField(null);
            onFinish?.Invoke(isFound);
        }
    }

    /// <summary>
    /// The caller hears false only when the dialog has closed, so after a refused boss rush the map
    /// is entered again no sooner than that.
    /// </summary>
    static void Refuse(string? message, Action<bool>? onFinish) =>
        UIManager.I.OpenDialog(message ?? "", DialogType.Yes, onCompleteClose: _ => onFinish?.Invoke(false));

    void AskForRoom<R>(ProtoGenApi<R> api, Action<R> onAnswer, Action<bool>? onFinish) where R : ProtoGenModelBase, new() =>
        Run(NetworkManager.Request(api, onAnswer, error => Refuse(error.GetErrorMessageForDialog(), onFinish)));

    /// <param name="noRoomMessage">What the player reads if there is no room; null for nothing.</param>
    void Accept(bool success, string? errorMessage, RoomInfo? room, byte[]? ticket, string? noRoomMessage, Action<bool>? onFinish)
    {
        // Success alone doesn't mean a room: with an empty Id, a search shows NoSuchRoom, while a
        // creation, which passes null, just reports false without a dialog.
        if (!success)
            Refuse(errorMessage, onFinish);
        else if (room is { Id.Length: > 0 })
        {
            onFinish?.Invoke(true);
            Run(TransitionToMatchingRoom(room, ticket ?? []));
        }
        else if (noRoomMessage is not null)
            Refuse(noRoomMessage, onFinish);
        else
            onFinish?.Invoke(false);
    }

    IEnumerator TransitionToMatchingRoom(RoomInfo room, byte[] ticket)
    {
        GlobalDataManager.I.DungeonResumeData.ResetRequest();
        yield return FadeOut();
        PanelSceneBase.ClosePanel();
        // MainRoom serves the old room and then the new one, so the old one is left before
        // SetAccessToken overwrites its RoomInfo and Ticket.
        DisconnectFromMainRoom();
        DisconnectFromSubRoom();
        SetAccessToken(true, room, ticket);
        // Out of the school, false skips the new login, since the room to join is already set.
        if (BattleSceneManager.IsValid)
            BattleSceneManager.RefreshStage();
        else
            SchoolSceneManager.I.ExitSchoolScene(() => Run(ReturnMMOFieldRoutine(false)));
    }
}
