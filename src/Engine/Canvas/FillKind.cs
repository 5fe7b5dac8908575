namespace Engine;

/// <summary>Which way a picture fills up.</summary>
public enum FillKind
{
    /// <summary>From the left, or reversed from the right.</summary>
    Horizontal,
    /// <summary>From below, or reversed from above.</summary>
    Vertical,
    /// <summary>Clockwise from the top, or reversed.</summary>
    Radial,
}
