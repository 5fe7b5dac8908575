using System.Numerics;
using Engine;
using Yarv.MMO.Room;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using RoomInfo = Yarv.WebAPI.Model.RoomInfo;

namespace Yarv.MMO;

// The neighbouring room, which is joined while the player is close to its border and becomes his own behind it.
public sealed partial class MmoManager
{
    /// <summary>Seconds between two questions for the same neighbour.</summary>
    const double AskInterval = 1;

    RelayArea? strip;
    double nextAsk;
    int neighbourFieldId;
    bool isRetrySubRoom;

    /// <summary>The map group behind the border; 0 without a neighbouring room.</summary>
    public int CurrentSubMapGroupId { get; private set; }

    bool HasNeighbour => SubRoom.IsJoining || SubRoom.IsConnected();

    /// <summary>A taxi may carry the player over a border. The room behind it is none of his then.</summary>
    static bool IsCarriedOff => BattleSceneManager.IsValid && BattleSceneManager.I.IsFastTravel;

    /// <summary>
    /// The room has told which one lies behind the border. Its field loads while the player walks on. If it tells so twice, only the second
    /// ticket is good.
    /// </summary>
    public void JoinNeighbour(RoomInfo room, byte[] ticket, int mapGroupId, int fieldId)
    {
        if (IsCarriedOff || room.Id == MainRoom.RoomID || SubRoom.IsJoinRoom && SubRoom.IsConnected())
            return;
        (CurrentSubMapGroupId, neighbourFieldId) = (mapGroupId, fieldId);
        SetAccessToken(false, room, ticket);
        ConnectToJoinRoom(SubRoom, OnJoinedNeighbour, OnNeighbourRefused);
    }

    /// <summary>Goes by the player's place alone, so it doesn't matter how he got there or how often he turns back.</summary>
    void FollowBorders()
    {
        var player = UserManager.I.MyUser.MainChara;
        if (player == null || MainRoom.RelayAreas.Count == 0 || IsCarriedOff)
            return;

        var place = player.MyTransform.Position.AsVector2();
        var fieldId = StageManager.I.GetFieldId(place);
        var isAtHome = Serves(MainRoom, fieldId);
        var here = FindStrip(place);
        strip = here ?? strip;
        if (!HasNeighbour)
        {
            if (here is not null || !isAtHome)
                AskForNeighbour(place);
        }
        else if (isAtHome)
        {
            if (here?.MapGroupId != CurrentSubMapGroupId)
                DisconnectFromSubRoom();
        }
        else if (strip is { ConnectDir: not 0 } && IsSendable(SubRoom) && Serves(SubRoom, fieldId))
            SwitchPlayingRoom();
    }

    static bool Serves(MmoClient room, int fieldId)
    {
        foreach (var map in room.TargetMaps)
            if (map.FieldId == fieldId)
                return true;
        return false;
    }

    RelayArea? FindStrip(Vector2 place)
    {
        foreach (var area in MainRoom.RelayAreas)
            if (area.Rect is [var x, var y, var width, var height] && new Rect(x, y, width, height).Contains(place))
                return area;
        return null;
    }

    void AskForNeighbour(Vector2 place)
    {
        if (strip is null || Clock.Time < nextAsk)
            return;
        nextAsk = Clock.Time + AskInterval;
        GetNextRoom.Send(place, strip.ZoneId);
    }

    void OnJoinedNeighbour()
    {
        SubRoom.OnConnectionLostAction = () => DisconnectFromSubRoom();       // who is still close to the border asks anew
        EnterMap.Send(false, () =>
        {
            if (BattleSceneManager.IsValid && EnterMap.Params is { } answer)
                BattleSceneManager.I.CurrentBattleData?.AddBattleData(answer);
            StageManager.I.BackgroundLoadingField(neighbourFieldId, null);
            EnterField.Send(false, null);
        });
        InfoPc.SendMainCharaParam(UserManager.I.MyUser.MainChara);
    }

    /// <summary>The first time he is just asked for again.</summary>
    void OnNeighbourRefused()
    {
        DisconnectFromSubRoom();
        if (isRetrySubRoom)
            UIManager.I.OpenTqxErrorDialog("", true);
        isRetrySubRoom = !isRetrySubRoom;
    }

    void SwitchPlayingRoom()
    {
        Promote(MainRoom, false);
        Promote(SubRoom, true);
        (MainRoom, SubRoom) = (SubRoom, MainRoom);
        (MainRoom.OnConnectionLostAction, SubRoom.OnConnectionLostAction) = (OnConnectionLostFromBattlePlayingMain, null);
        foreach (var user in UserManager.I.Users)
            if (user is NetworkUser other)
                (other.IsReceiveMainRoom, other.IsReceiveSubRoom) = (other.IsReceiveSubRoom, other.IsReceiveMainRoom);
        DisconnectFromSubRoom();
        CharacterManager.I.InvalidAllCharacter(TeamID.Enemy, false);        // of the room that was left: nobody tells of them any more
        InfoNpc.Forget();
    }

    static void Promote(Client room, bool isMain)
    {
        room.IsMain = isMain;
        room.SendReliable(new PromoteConnectionApi { Param = { Main = isMain } });
    }

    void ForgetNeighbour()
    {
        (CurrentSubMapGroupId, strip) = (0, null);
        foreach (var user in UserManager.I.Users)
            if (user is NetworkUser { IsReceiveSubRoom: true } other)
                LeaveRoom.Forget(other, isMainRoom: false);
    }
}
