using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A quest that is offered to the player or taken.</summary>
[Model]
public partial class UserOpenQuest
{
    [Key(1)] public long Id { get; set; }

    /// <summary>A <see cref="MasterOpenQuest"/>.</summary>
    [Key(2)] public int QuestId { get; set; }

    [Key(3)] public bool IsNew { get; set; }
    [Key(4)] public bool IsQuesting { get; set; }
    [Key(5)] public bool IsCleared { get; set; }
    [Key(6)] public QuestState QuestState { get; set; }

    /// <summary>How much is left of each target, in the order of the quest's targets.</summary>
    [Key(7)] public List<int> QuestProgress { get; set; }

    [Key(8)] public DateTime ExpireAt { get; set; }
}
