/*
 * Names SearchRange's shapes; the numbers must match those in its models.
 */
namespace Yarv;

public enum ShapeType
{
    Rect = 0,
    Circle = 1,
    Sector = 2,
}
