using System;
using System.Collections;
using System.Collections.Generic;
using System.Threading;
using Dravik;
using Engine;
using Yarv.MMO.Room;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using RoomInfo = Yarv.WebAPI.Model.RoomInfo;

namespace Yarv.MMO;

/// <summary>
/// The player's way into the rooms that he shares with others: his own, and the neighbouring one while he is close to its border. Behind
/// the border the two change places, so nobody keeps one of them as "the main room".
/// </summary>
[UpdateOrder(UpdateOrders.MmoManager)]
public sealed partial class MmoManager : SingletonComponent<MmoManager>
{
    /// <summary>Seconds of silence after which a link counts as lost.</summary>
    public const double DefaultClientTimeoutTime = 10;

    /// <summary>Gives the link the time to say goodbye, in milliseconds.</summary>
    const int Farewell = 100;

    List<byte[]> untreatedTickets = [];
    Routine? mapExpired;
    double unconfirmedTime;

    /// <summary>Certificates of room servers that are accepted whoever has issued them. The login brings them.</summary>
    public List<string> TrustedThumbprints { get; set; } = [];

    public Client MainRoom { get; private set; } = null!;

    public Client SubRoom { get; private set; } = null!;

    /// <summary>Empty before the player was given a room.</summary>
    public string CurrentRoomID => MainRoom.RoomID;

    public RoomType CurrentRoomType => MainRoom.CurrentRoomType;

    public bool IsEnterMapMain => MainRoom.IsEnterMap;

    public bool IsEnterFieldMain => MainRoom.IsEnterField;

    public bool IsRoomOwner { get; set; }

    /// <summary>Until when the fallen player may be revived; the zero time while he lives.</summary>
    public DateTime ReviveExpires { get; set; }

    /// <summary>Where a fallen player comes back.</summary>
    public int RespawnTravelId { get; set; }

    /// <summary>Enemies that died before they stood here.</summary>
    public List<long> ReservationDeathList { get; } = new(20);

    public SendStatusController SendStatusController { get; } = new();

    public static RoomInfo ConvertRoomInf(Proto.Game2room.RoomInfo room) => new() { Id = room.Id, Address = room.Address };

    public static bool IsSendable(MmoClient room) => room.IsEnter() && room.IsConnected();

    public Client GetRoom(bool isMain) => isMain ? MainRoom : SubRoom;

    public bool IsConnectionRoom(bool isMain) => GetRoom(isMain).IsConnected();

    /// <summary>The room to join next, and the ticket for it.</summary>
    public void SetAccessToken(bool isMain, RoomInfo info, byte[] ticket)
    {
        var room = GetRoom(isMain);
        if (room.RoomID != info.Id)
            room.IsJoinRoom = false;
        (room.RoomInfo, room.Ticket) = (info, ticket);
    }

    /// <summary>Only the main character plays, without the rest of the deck.</summary>
    public bool IsSingleDeckRoom() => CurrentRoomType switch
    {
        RoomType.SchoolYard or RoomType.Tutorial => true,
        RoomType.Dungeon => GlobalDataManager.I.DungeonManager.IsSingleDeckRoom,
        _ => false,
    };

    public IEnumerator WaitSendable()
    {
        while (!IsSendable(MainRoom))
            yield return null;
    }

    public IEnumerator WaitSendableAction(Action action)
    {
        yield return WaitSendable();
        action();
    }

    /// <summary>Tickets that the login has brought, or those that the room was given last.</summary>
    public void SetUntreatedTickets(List<byte[]>? tickets) => untreatedTickets = tickets ?? [];

    /// <summary>Hands them to the room whenever play begins or goes on after a loss. The room counts each of them once.</summary>
    public void RetransmissionUntreatedTickets()
    {
        if (untreatedTickets.Count > 0)
            UseOperationTicket.Send(untreatedTickets);
    }

    public void DisconnectFromMainRoom()
    {
        Leave(MainRoom);
        ReservationDeathList.Clear();
    }

    public void DisconnectFromSubRoom(Action? onComplete = null)
    {
        Leave(SubRoom);
        ForgetNeighbour();
        onComplete?.Invoke();
    }

    /// <summary>
    /// Takes the player out of the map while something moves him, or brings him back. Outside of the field nothing happens and nobody is
    /// called.
    /// </summary>
    public void LockedSendStatus(bool isLock, Action? onAction = null)
    {
        if (!BattleSceneManager.IsValid)
            return;
        if (!isLock)
        {
            EnterMapAndField(() => SetPlaying(true, onAction));
            return;
        }

        ExitMap.Send(MainRoom);
        SendStatusController.OwnerEnemyReset();
        SetPlaying(false, onAction);
    }

    public void SetOwnerEnemyData(Character character) => SendStatusController.SetOwnerEnemyData(character);

    public void RemoveOwnerEnemyData(long syncId) => SendStatusController.RemoveOwnerEnemyData(syncId);

    /// <inheritdoc cref="SendStatusController.AddChangeStateData"/>
    public void AddChangeStateData(long syncId, long attackerSyncId, bool isDown, bool isHitBack, bool isStagg, EnchantEntity? enchant) =>
        SendStatusController.AddChangeStateData(syncId, attackerSyncId, isDown, isHitBack, isStagg, enchant);

    /// <summary>When the map's time is over, the player is asked to log in anew.</summary>
    public void StartCountDownMapExpired(DateTime expiredAt)
    {
        StopCountDownMapExpired();
        mapExpired = Run(CountDownMapExpired(expiredAt));
    }

    public void StopCountDownMapExpired() => mapExpired?.Stop();

    protected override void OnCreated()
    {
        base.OnCreated();
        (MainRoom, SubRoom) = (Add<Client>(), Add<Client>());
        MainRoom.IsMain = true;
        TimeManager.RoomTime = SyncTime.Send;
    }

    protected override void OnFirstFrame() => UIManager.I.DisconnectFromRooms = () =>
    {
        DisconnectFromMainRoom();
        DisconnectFromSubRoom();
    };

    protected override void OnTick()
    {
        if (!IsSendable(MainRoom))
            return;
        FollowBorders();
        SendStatusController.OnPhysicsStep();
    }

    protected override void OnFrame()
    {
        SendStatusController.OnFrameStep();
        MainRoom.CheckActivity();
        SubRoom.CheckActivity();
    }

    protected override void OnLateFrame()
    {
        MainRoom.ReceiveAll();
        SubRoom.ReceiveAll();
        CheckLoss();
    }

    protected override void OnResumed()
    {
        MainRoom.Lose();
        SubRoom.Lose();
    }

    protected override void OnQuit()
    {
        var isConnected = MainRoom.IsConnected() || SubRoom.IsConnected();
        DisconnectFromMainRoom();
        DisconnectFromSubRoom();
        MainRoom.DestroyConnection();
        SubRoom.DestroyConnection();
        if (isConnected)
            Thread.Sleep(Farewell);
    }

    protected override void OnDestroyed()
    {
        TimeManager.RoomTime = null;
        base.OnDestroyed();
    }

    static void SetPlaying(bool isPlaying, Action? onAction)
    {
        if (!BattleSceneManager.IsValid)
            return;
        BattleSceneManager.I.IsPlaying = isPlaying;
        onAction?.Invoke();
    }

    static void Leave(Client room)
    {
        room.Joining?.Stop();
        ExitMap.Send(room);
        room.MapEntry.Forget();
        room.FieldEntry.Forget();
        room.Close();
    }

    void EnterMapAndField(Action? onEntered) => EnterMap.Send(true, () => EnterField.Send(true, onEntered));

    IEnumerator CountDownMapExpired(DateTime expiredAt)
    {
        while (TimeManager.I.UtcNow() < expiredAt)
            yield return null;
        while (UserManager.I.MyUser == null || UserManager.I.MyUser.IsEvent || InputManager.I.IsLocked)
            yield return null;

        var user = UserManager.I.MyUser;
        user.StartEvent(false, null);
        var input = InputManager.I.Lock(this);
        ResourceVersion.I.ShowRecommendDialog(() =>
        {
            user.EndEvent();
            input.Dispose();
        });
    }
}
