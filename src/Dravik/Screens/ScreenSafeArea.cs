using System;
using Engine;

namespace Dravik;

/// <summary>The part of the screen that nothing covers.</summary>
public static class ScreenSafeArea
{
    public static EdgeInsets GetSafeArea()
    {
        var area = Device.SafeArea;
        return new EdgeInsets(Screen.Height - area.Top, area.X, area.Y, Screen.Width - area.Right);
    }

    /// <summary>Reads top, left, bottom and right, with commas between and maybe in braces.</summary>
    public static bool TryGetEdgeInsetsFromString(string text, out EdgeInsets edgeInsets)
    {
        edgeInsets = default;
        var parts = text.Replace("{", "").Replace("}", "").Split(',');
        Span<float> values = stackalloc float[4];
        if (parts.Length != 4)
            return false;
        for (var i = 0; i < 4; i++)
            if (!float.TryParse(parts[i], out values[i]))
                return false;
        edgeInsets = new EdgeInsets(values[0], values[1], values[2], values[3]);
        return true;
    }
}
