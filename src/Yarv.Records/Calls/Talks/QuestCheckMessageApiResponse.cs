using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestCheckMessageApiResponse
{
    /// <summary>The talks to play, in order.</summary>
    [Key(1)] public List<MessageLog>? MessageLogs { get; set; }
}
