namespace Yarv.WebAPI.Model;

/// <summary>A message on the phone.</summary>
[Model]
public partial class MessageLog
{
    /// <summary>The talk that it plays.</summary>
    [Key(1)] public int MessageId { get; set; }

    /// <summary>0 for a message without a quest.</summary>
    [Key(2)] public int QuestId { get; set; }

    [Key(3)] public QuestState QuestState { get; set; }
    [Key(4)] public bool IsRead { get; set; }
    [Key(5)] public bool IsEnd { get; set; }
    [Key(6)] public int Id { get; set; }
}
