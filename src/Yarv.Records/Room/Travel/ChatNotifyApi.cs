namespace Yarv.Proto.Game2room;

[Call(43)]
public partial class ChatNotifyApi : ProtoGenTqxApi;

[Model(Contained = true)]
public partial class ChatNotifyApiParam
{
    [Key(1)] public ChatType Type { get; set; }
    [Key(3)] public int To { get; set; }
    [Key(4)] public int From { get; set; }

    /// <summary>Counts the sender's messages, which may arrive twice.</summary>
    [Key(5)] public int UniqueId { get; set; }

    [Key(6)] public CommandType Command { get; set; }

    /// <summary>The message, or the number of the stamp or emotion.</summary>
    [Key(7)] public string Text { get; set; }
}
