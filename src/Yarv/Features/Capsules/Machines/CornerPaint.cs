using Engine;

namespace Yarv;

/// <summary>Gives the corners of an image colours that change in every frame, without making anything new.</summary>
sealed class CornerPaint(Image image)
{
    Color[] shown = new Color[4];
    Color[] next = new Color[4];

    public void SetColor(Color colour) => SetColors(colour, colour, colour, colour);

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void SetColors(Color c1, Color c2, Color c3, Color c4)
    {
        (next[0], next[1], next[2], next[3]) = (c1, c2, c3, c4);
        image.CornerColours = next;
        (shown, next) = (next, shown);
    }
}
