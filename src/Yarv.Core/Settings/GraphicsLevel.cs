/*
 * Grades graphics options; saved as numbers 0 to 3, so order matters.
 */
namespace Yarv;

public enum GraphicsLevel
{
    Low,
    Middle,
    High,
    Max,
}
