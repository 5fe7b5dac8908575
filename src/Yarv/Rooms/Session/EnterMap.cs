using System;
using System.Linq;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Enters the maps that a room serves, and learns in which state the player comes there.</summary>
public static class EnterMap
{
    static EnterMap() => World.OnReload(static () => Params = null);

    /// <summary>The last answer; null while the player is in no map.</summary>
    public static EnterMapApiResponse? Params { get; private set; }

    /// <summary>The map's time is over: the player has to log in anew.</summary>
    public static bool IsExpired => Params is { ExpiredAt: var end } && end != default && end < TimeManager.I.UtcNow();

    /// <summary>Calls when the map is entered, at once if it is already. Outside of the field there is nothing to enter.</summary>
    public static void Send(bool isMain, Action? action = null)
    {
        var room = MmoManager.I.GetRoom(isMain);
        if (!room.IsEnterMap && !BattleSceneManager.IsValid)
        {
            if (!isMain)
                room.Close();
            return;
        }

        room.MapEntry.Await(action);
        if (room.IsConnected())
            Ask(room);
        else if (isMain && !room.IsJoining)
            MmoManager.I.ConnectToJoinRoom(() => Ask(room));
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var answer = reader.ReadModel<EnterMapApiResponse>();
        sender.TargetMaps = answer.Maps;
        sender.GroupId = answer.Maps.FirstOrDefault(map => map.ZoneId == answer.Resume?.ZoneId)?.MapGroupId ?? 0;
        Params = answer;
        if (answer.ExpiredAt != default)
            MmoManager.I.StartCountDownMapExpired(answer.ExpiredAt);
        else
            MmoManager.I.StopCountDownMapExpired();

        UserManager.I.MyUser.ReviveRemains = answer.ReviveRemains;
        GlobalDataManager.I.CurrentProvinceID = answer.ProvinceId;
        RecoveryObject.SetStartUsableTime(answer.RecoveryDisabled);
        if (sender.IsMain)
        {
            (MmoManager.I.RespawnTravelId, MmoManager.I.ReviveExpires) = (answer.RespawnTravelId, answer.ReviveExpires);
            InfoNpc.Forget();
        }

        sender.MapEntry.Complete();
        TimeManager.I.Sync();
    }

    /// <summary>The player is in no map any more.</summary>
    internal static void Forget()
    {
        Params = null;
        MmoManager.I.StopCountDownMapExpired();
    }

    static void Ask(Client room) =>
        room.MapEntry.Ask(() => room.SendReliable(new EnterMapApi { Param = { Main = room.IsMain } }), silentTries: 1);
}
