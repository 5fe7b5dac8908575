using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Opens the party's room to others.</summary>
public static class UpdateRoomDisclosureScope
{
    /// <returns>False when nothing was sent.</returns>
    public static bool Send(DisclosureScope scope) => MmoManager.IsSendable(MmoManager.I.MainRoom)
        && MmoManager.I.MainRoom.SendReliable(new UpdateRoomDisclosureScopeApi { Param = { Scope = scope } });

    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        UIManager.I.OpenDialog("ルームの公開範囲が更新されました", DialogType.Yes);
}
