using Engine;

namespace Yarv;

/// <summary>Where the fields of a province lie on its map.</summary>
public sealed class ProvinceMiniMapData : DataAsset
{
    [Stored] public FieldMiniMapData[] FieldMiniMapDatas { get; set; } = [];
}
