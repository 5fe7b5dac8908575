using Engine;

namespace Yarv;

/// <summary>What is placed in a field. One field may have several of them.</summary>
public sealed class FieldObjectData : DataAsset
{
    [Stored] public FieldLayerData[] ObjectData { get; set; } = [];
}
