namespace Engine;

/// <summary>Where a text stands in its rectangle. The numbers are stored.</summary>
public enum TextAlignment
{
    UpperLeft = 0,
    UpperCentre = 1,
    UpperRight = 2,
    MiddleLeft = 3,
    MiddleCentre = 4,
    MiddleRight = 5,
    LowerLeft = 6,
    LowerCentre = 7,
    LowerRight = 8,
}
