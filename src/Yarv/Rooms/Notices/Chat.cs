/*
 * Carries chat text, stamps and emotions between players as one kind of notice that differs in its
 * command and text. The three public send methods go through SendCommon, which numbers the notice
 * and sends it to the main room and, where it can, to the sub room. OnReceive drops a notice whose
 * number isn't above the last one from that player, then shows a balloon, an emotion or a stamp.
 */
using System.Globalization;
using System.Linq;
using Sunderbow.MsgPack;
using Yarv.Network;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>What players say and show to those around them.</summary>
public static class Chat
{
    public static void SendChatMessage(string message) => SendCommon(CommandType.Message, message);

    public static void SendStamp(int stampId) => SendCommon(CommandType.Stamp, stampId.ToString());

    public static void SendEmotion(int emotionId) => SendCommon(CommandType.Emotion, emotionId.ToString());

    /// <summary>What comes through both rooms counts once.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var chat = reader.ReadModel<ChatNotifyApiParam>();
        // With 5 as the last number seen, a second 5 or a late 4 is dropped, and 6 goes on.
        if (!UserManager.I.FindNetWorkUser(chat.From, out var other) || chat.UniqueId <= other.ChatNotifyId)
            return;
        other.ChatNotifyId = chat.UniqueId;

        // Ids must be bare digits: "12" passes, while "-1" or " 7" shows nothing.
        if (chat.Command == CommandType.Message)
            other.MainChara.PopMessageChatBalloon(chat.Text);
        else if (int.TryParse(chat.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var id))
            Show(other.MainChara, chat.Command, id);
    }

    /// <summary>Only stamps that there are: pictures are loaded by their ids.</summary>
    static void Show(Character chara, CommandType command, int id)
    {
        if (command == CommandType.Emotion && chara.Controller is NetworkController controller)
            controller.PlayEmotion(id);
        else if (command == CommandType.Stamp && MasterDataManager.I.MasterDataStamp.Values.Any(stamp => stamp.ImgId == id))
            UIManager.I.MessageBalloons.PopStamp(chara, id);
    }

    static void SendCommon(CommandType type, string text)
    {
        var manager = MmoManager.I;
        if (!MmoManager.IsSendable(manager.MainRoom))
            return;
        var user = UserManager.I.MyUser;
        // Both rooms get the same number, by which the receiver knows the second copy.
        var api = new ChatNotifyApi
        {
            Param = { UniqueId = ++user.ChatNotifyId, Command = type, Text = text, From = user.UserModel!.Id, Type = ChatType.FieldMember },
        };
        manager.MainRoom.SendUnreliable(api);
        if (MmoManager.IsSendable(manager.SubRoom))
            manager.SubRoom.SendUnreliable(api);
    }
}
