/*
 * Holds one x and y pair, as an element of FieldObjectEvent.Vector2Params.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class TqxVector2
{
    [Key(1, Fixed = true)] public float X { get; set; }
    [Key(2, Fixed = true)] public float Y { get; set; }
}
