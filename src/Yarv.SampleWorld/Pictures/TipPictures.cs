using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>What loading screens show beside their tips: pictures from elsewhere, each as large as the page has room for.</summary>
static class TipPictures
{
    const float Width = 400, Height = 300;

    static readonly string[] Sources = ["title/school", "stamp/stamp_09", "prop/stop", "hub/craft", "icon/onigiri", "icon/capsule_red"];

    public static int Count => Sources.Length;

    public static IEnumerable<Picture> All() => Sources.Select((source, i) => Picture.Sized($"tip/{i + 1}", Width, Height, canvas =>
    {
        var picture = PictureBook.Get(source);
        var scale = MathF.Min(Width / picture.Width, Height / picture.Height);
        canvas.Place(
            Width / 2 - picture.Area.MidX * scale, Height / 2 - picture.Area.MidY * scale, scale, 0, picture.Paint);
    }));
}
