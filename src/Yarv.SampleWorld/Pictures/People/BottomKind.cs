/*
 * Chooses the lower garment, which decides trunk piece and leg cloth.
 */
namespace Yarv.SampleWorld;

public enum BottomKind
{
    Skirt,
    Shorts,
    Trousers,
}
