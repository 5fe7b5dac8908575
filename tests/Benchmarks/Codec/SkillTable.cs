/*
 * Wraps the rows in a single root object, since the benchmark packs and unpacks one model at a
 * time.
 */
using System.Collections.Generic;
using MessagePack;
using Sunderbow.ProtoGen;
using Key = Sunderbow.ProtoGen.KeyAttribute;
using TextKey = MessagePack.KeyAttribute;

namespace Benchmarks.Codec;

[Model, MessagePackObject]
public partial class SkillTable
{
    [Key(1), TextKey("1")] public List<SkillRow> Rows { get; set; }
}
