/*
 * Four directions, numbered from 0 in this order, so Up is the default value.
 */
namespace Dravik;

public enum Direction
{
    Up,
    Down,
    Left,
    Right,
}
