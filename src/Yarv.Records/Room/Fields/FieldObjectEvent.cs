using System.Collections;
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>A placed object. What the parameters mean depends on its kind.</summary>
[Model]
public partial class FieldObjectEvent
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int EventType { get; set; }
    [Key(3)] public string TypeName { get; set; }
    [Key(4, Fixed = true)] public List<float> Pos { get; set; }

    /// <summary>A quaternion.</summary>
    [Key(5)] public List<float> Rot { get; set; }

    [Key(6)] public List<float> Scale { get; set; }

    /// <summary>Names the object in the whole room; -1 for one that isn't shared.</summary>
    [Key(7)] public long SyncId { get; set; }

    /// <summary>Scripts find the object by it.</summary>
    [Key(8)] public int EventId { get; set; }

    [Key(9)] public int LandmarkId { get; set; }
    [Key(10)] public List<int>? IntParams { get; set; }
    [Key(11)] public List<float>? FloatParams { get; set; }
    [Key(12)] public List<string>? StringParams { get; set; }
    [Key(13)] public BitArray BoolParams { get; set; }
    [Key(14)] public List<TqxVector2> Vector2Params { get; set; }

    /// <summary>Older clients leave the object out.</summary>
    [Key(15)] public int VersionId { get; set; }
}
