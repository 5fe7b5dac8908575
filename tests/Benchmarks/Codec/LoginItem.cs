/*
 * One entry of the login sample's list, of which the benchmark makes 300; each property has the
 * same key as a number and as text, and the two must stay in step and unique within the class.
 */
using System;
using System.Collections.Generic;
using MessagePack;
using Sunderbow.ProtoGen;
using Key = Sunderbow.ProtoGen.KeyAttribute;
using TextKey = MessagePack.KeyAttribute;

namespace Benchmarks.Codec;

[Model, MessagePackObject]
public partial class LoginItem
{
    [Key(1), TextKey("1")] public long Id { get; set; }
    [Key(2), TextKey("2")] public int ItemId { get; set; }
    [Key(3), TextKey("3")] public int Amount { get; set; }
    [Key(4), TextKey("4")] public bool IsNew { get; set; }
    [Key(5), TextKey("5")] public DateTime ExpireAt { get; set; }
    [Key(6), TextKey("6")] public short Level { get; set; }
    [Key(7), TextKey("7")] public List<int> Enchants { get; set; }
}
