using System;
using Engine;

namespace Yarv;

static class ShopTimes
{
    /// <summary>A shop that closes in this year never does.</summary>
    const int Never = 3000;

    const int JapanTime = 9;

    /// <summary>Shows until when something can be had, if there is an end.</summary>
    public static void ShowLimit(this Label label, DateTime end, Color colour)
    {
        label.Text = end.Year < Never ? end.AddHours(JapanTime).ToString("MM/dd HH:mm") + "まで" : "";
        label.Colour = colour;
    }
}
