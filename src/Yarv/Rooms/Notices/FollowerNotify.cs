/*
 * Shows the new follower's name through the battle panel's information manager for two seconds,
 * together with the positive jingle.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Somebody follows the player from now on.</summary>
public static class FollowerNotify
{
    const float Duration = 2;

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var name = reader.ReadModel<FollowerNotifyApiParam>().Name;
        PanelBattle.InformationManager.Play($"{name}がフォロワーになりました。", InformationType.Follower, Duration, JingleType.Positive);
    }
}
