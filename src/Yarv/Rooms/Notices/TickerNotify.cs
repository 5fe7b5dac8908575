/*
 * Plays the room's text in the battle panel with the notice's own type and duration: 2500 ms
 * becomes 2.5 seconds.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>A line of news.</summary>
public static class TickerNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var news = reader.ReadModel<TickerNotifyApiParam>();
        PanelBattle.InformationManager.Play(news.Text, (InformationType)news.Type, news.Msec / 1000f);
    }
}
