using System;
using Engine;

namespace Dravik;

/// <summary>Lines around letters on coloured ground.</summary>
public static class OutlineColor
{
    public static readonly Color Red = Color.Hex("#820020");
    public static readonly Color Green = Color.Hex("#235500");
    public static readonly Color Yellow = Color.Hex("#502800");

    /// <summary>White for a text that is no colour.</summary>
    public static Color GetColor(string html)
    {
        try
        {
            return Color.Hex(html);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return Color.White;
        }
    }
}
