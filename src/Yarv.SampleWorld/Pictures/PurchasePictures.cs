using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Gems for sale, by the handful, the bag and the box.</summary>
static class PurchasePictures
{
    public const float Width = 152;
    public const float Height = 104;

    /// <summary>Middle, size and turn of each gem, the farthest first.</summary>
    static readonly Dictionary<string, (float X, float Y, float Size, float Turn)[]> Heaps = new()
    {
        ["gold_060"] = [(76, 56, 1.1f, -6)],
        ["gold_300"] = [(76, 34, 0.85f, 8), (48, 66, 0.85f, -14), (104, 66, 0.9f, 12)],
        ["gold_900"] =
        [
            (76, 24, 0.72f, 4), (46, 36, 0.7f, -20), (106, 36, 0.7f, 20), (32, 70, 0.68f, -26), (120, 70, 0.68f, 26), (60, 66, 0.8f, -8),
            (94, 68, 0.86f, 10),
        ],
    };

    public static IEnumerable<Picture> All() => Heaps.Select(static heap => Picture.Sized($"purchase/{heap.Key}", Width, Height, canvas =>
    {
        foreach (var (x, y, size, turn) in heap.Value)
            canvas.Place(x, y, size, turn, PictureBook.Get("icon/gem").Paint);
    }));
}
