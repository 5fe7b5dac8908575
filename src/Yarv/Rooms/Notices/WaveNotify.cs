/*
 * Reads the notice of a wave and hands it whole to the UI manager to play.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Enemies come in waves.</summary>
public static class WaveNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        UIManager.I.PlayWaveEvent(reader.ReadModel<WaveNotifyApiParam>());
}
