using Engine;

namespace Yarv;

/// <summary>The place of one field, in the stage.</summary>
public sealed class FieldMiniMapData
{
    [Stored] public int FieldId { get; set; }
    [Stored] public Rect FieldRect { get; set; }
}
