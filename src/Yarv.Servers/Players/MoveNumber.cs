using System;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>With its password, it takes the account over to another device.</summary>
[Model]
partial class MoveNumber
{
    [Key(1)] public string Digits { get; set; }
    [Key(2, Secret = true)] public string PasswordHash { get; set; }
    [Key(3)] public DateTime ExpireAt { get; set; }

    /// <summary>Wrong passwords within an hour from the first of them.</summary>
    [Key(4)] public int WrongEntries { get; set; }

    [Key(5)] public DateTime FirstWrongAt { get; set; }
}
