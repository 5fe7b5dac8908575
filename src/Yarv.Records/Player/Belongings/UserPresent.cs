using System;

namespace Yarv.WebAPI.Model;

/// <summary>A present waiting in the present box.</summary>
[Model]
public partial class UserPresent
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int UserId { get; set; }

    /// <summary>The title. "\n" in it stands for a line break.</summary>
    [Key(3)] public string Info { get; set; }

    [Key(4)] public GeneralItem Item { get; set; }

    /// <summary>For a present that is a capsule.</summary>
    [Key(5)] public CoreRare CoreRare { get; set; }

    [Key(6)] public bool IsExpire { get; set; }
    [Key(7)] public DateTime ExpireAt { get; set; }
    [Key(8)] public bool OnlyFashion { get; set; }
}
