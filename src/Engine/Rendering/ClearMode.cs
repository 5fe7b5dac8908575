namespace Engine;

/// <summary>What a camera wipes before it draws.</summary>
public enum ClearMode
{
    Colour,
    Depth,
    Nothing,
}
