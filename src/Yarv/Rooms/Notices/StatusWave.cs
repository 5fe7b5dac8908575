using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>How much of the wave is left.</summary>
public static class StatusWave
{
    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        UIManager.I.UpdateWaveEvent(reader.ReadModel<StatusWaveApiParam>().RemainNum);
}
