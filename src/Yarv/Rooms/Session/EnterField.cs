using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Makes the player one of those who are in the field: from now on he sees them, and they see him.</summary>
public static class EnterField
{
    /// <summary>Calls when the field is entered, at once if it is already.</summary>
    public static void Send(bool isMain, Action? action = null)
    {
        var room = MmoManager.I.GetRoom(isMain);
        room.FieldEntry.Await(action);
        room.FieldEntry.Ask(
            () => room.SendReliable(new EnterFieldApi { Param = { View = UserManager.I.MyUser.GetOuterViewRect().ToList() } }),
            silentTries: 0);
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        sender.RelayAreas = reader.ReadModel<EnterFieldApiResponse>().RelayArea;
        sender.FieldEntry.Complete();
    }
}
