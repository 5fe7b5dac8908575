using System;

namespace Yarv.WebAPI.Model;

/// <summary>Rents a capsule machine.</summary>
[Model]
public partial class CoreTicket
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public DateTime ExpireAt { get; set; }

    /// <summary>"\n" in it stands for a line break.</summary>
    [Key(3)] public string Memo { get; set; }
}
