namespace Engine;

/// <summary>How a canvas follows a screen of another shape than its reference size.</summary>
public enum ScreenMatch
{
    /// <summary>Between width and height.</summary>
    Blend,
    /// <summary>All of the reference size stays in view.</summary>
    Expand,
    /// <summary>The reference size covers the screen.</summary>
    Shrink,
}
