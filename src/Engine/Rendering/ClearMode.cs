namespace Engine;

/// <summary>What a camera wipes before it draws. The first one on the stage always wipes the last picture.</summary>
public enum ClearMode
{
    Colour,
    Depth,
    Nothing,
}
