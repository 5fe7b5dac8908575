using System;
using Engine;

namespace Yarv;

static class ShopTimes
{
    const int JapanTime = 9;

    /// <summary>A shop that closes in the year 3000 of Japan never does.</summary>
    static readonly DateTime Never = new DateTime(3000, 1, 1).AddHours(-JapanTime);

    /// <summary>Shows until when something can be had, if there is an end.</summary>
    public static void ShowLimit(this Label label, DateTime end, Color colour)
    {
        label.Text = end < Never ? end.AddHours(JapanTime).ToString("MM/dd HH:mm") + "まで" : "";
        label.Colour = colour;
    }
}
