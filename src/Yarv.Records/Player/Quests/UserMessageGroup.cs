using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The talk with one contact of the phone.</summary>
[Model]
public partial class UserMessageGroup
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int NpcId { get; set; }

    /// <summary>Oldest first.</summary>
    [Key(3)] public List<MessageLog> MessageLogs { get; set; }
}
