/*
 * Sample message with a nested list for the codec benchmarks; both libraries have a KeyAttribute,
 * so the aliases let each property carry a numeric key for one codec and a text key for the other.
 */
using System;
using System.Collections.Generic;
using MessagePack;
using Sunderbow.ProtoGen;
using Key = Sunderbow.ProtoGen.KeyAttribute;
using TextKey = MessagePack.KeyAttribute;

namespace Benchmarks.Codec;

/// <summary>The answer to a login: the player and everything that they hold.</summary>
[Model, MessagePackObject]
public partial class LoginAnswer
{
    [Key(1), TextKey("1")] public int UserId { get; set; }
    [Key(2), TextKey("2")] public string Name { get; set; }
    [Key(3), TextKey("3")] public long Money { get; set; }
    [Key(4), TextKey("4")] public DateTime LoginAt { get; set; }
    [Key(5), TextKey("5")] public List<LoginItem> Items { get; set; }
}
