namespace Yarv;

/// <summary>How far the camera stands from the player.</summary>
public enum ZoomMode
{
    Zoom,
    Normal,
    Wide,
}
