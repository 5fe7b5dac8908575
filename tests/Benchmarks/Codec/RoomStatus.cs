/*
 * The small, mostly numeric sample of the codec benchmarks, where the cost per message counts for
 * more than the cost per element.
 */
using System.Collections.Generic;
using MessagePack;
using Sunderbow.ProtoGen;
using Key = Sunderbow.ProtoGen.KeyAttribute;
using TextKey = MessagePack.KeyAttribute;

namespace Benchmarks.Codec;

/// <summary>What a player tells their room many times a second.</summary>
[Model, MessagePackObject]
public partial class RoomStatus
{
    [Key(1), TextKey("1")] public int UserId { get; set; }
    [Key(2), TextKey("2")] public int CharaId { get; set; }
    /// <summary>
    /// The sample fills it with two numbers; as a list it is written with its length before them.
    /// </summary>
    [Key(3), TextKey("3")] public List<float> Position { get; set; }
    [Key(4), TextKey("4")] public float Direction { get; set; }
    [Key(5), TextKey("5")] public int Action { get; set; }
    [Key(6), TextKey("6")] public int Hp { get; set; }
    [Key(7), TextKey("7")] public int MaxHp { get; set; }
    [Key(8), TextKey("8")] public double Time { get; set; }
}
