using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>How a text looks that stories put at a fixed place of the screen.</summary>
public struct CustomBalloonData()
{
    /// <summary>In canvas units from the middle.</summary>
    public Vector2 position;

    public EventMessageCustomBalloon.DisplayMode displayMode;

    /// <summary>In seconds.</summary>
    public float fadeDuration;

    public Color textColor = Color.White;
    public int textSize;

    /// <summary>Seconds for each character; 0 shows all at once.</summary>
    public float sendCharSpeed;

    /// <summary>Null for the balloon's own.</summary>
    public Font? font;

    public bool isDisplayBalloon;
    public bool isDisplayEdge;

    /// <summary>Where the tail sits: 0 is the left end, 1 the right; beyond them it points out of the screen.</summary>
    public Vector2 edge01Position;

    /// <summary>Zero for none.</summary>
    public Vector2 outlineSize;

    public Color outlineColor;

    /// <summary>Nothing tells that a tap leads on.</summary>
    public bool isNotNextCursor;

    public TextAlignment textAnchor = TextAlignment.UpperLeft;
    public float kerning;

    /// <summary>0 for the balloon's own.</summary>
    public float lineSpacing;
}
