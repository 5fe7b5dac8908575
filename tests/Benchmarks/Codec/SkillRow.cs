/*
 * One row of the large table sample, mixing numbers with short texts, so that its thousandfold
 * repetition weighs on string handling as well as on integers.
 */
using MessagePack;
using Sunderbow.ProtoGen;
using Key = Sunderbow.ProtoGen.KeyAttribute;
using TextKey = MessagePack.KeyAttribute;

namespace Benchmarks.Codec;

/// <summary>A row of a master table.</summary>
[Model, MessagePackObject]
public partial class SkillRow
{
    [Key(1), TextKey("1")] public int Id { get; set; }
    [Key(2), TextKey("2")] public string Name { get; set; }
    /// <summary>
    /// The sample gives each row the same Japanese sentence, whose characters take three bytes each
    /// in UTF-8.
    /// </summary>
    [Key(3), TextKey("3")] public string Desc { get; set; }
    [Key(4), TextKey("4")] public int Type { get; set; }
    [Key(5), TextKey("5")] public int Cost { get; set; }
    [Key(6), TextKey("6")] public int CastTime { get; set; }
    [Key(7), TextKey("7")] public int Voice { get; set; }
    [Key(8), TextKey("8")] public int Priority { get; set; }
    [Key(9), TextKey("9")] public int IconId { get; set; }
    [Key(10), TextKey("10")] public string Action { get; set; }
    [Key(11), TextKey("11")] public int GroupId { get; set; }
    [Key(12), TextKey("12")] public int Level { get; set; }
}
