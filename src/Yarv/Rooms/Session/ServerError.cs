using Dravik;
using Dravik.Http;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The room can't go on with the player. He reads why and returns to the title.</summary>
public static class ServerError
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var error = reader.ReadModel<ServerErrorApiParam>();
        sender.Close();
        UIManager.I.OpenTqxErrorDialog(new HttpError(error.StatusCode, error.Message, ErrorBase.PriorityType.Error));
    }
}
