namespace Engine;

/// <summary>How a pass mixes with what stands there already.</summary>
public enum Blend
{
    None,
    Alpha,
    Add,
    Multiply,
    /// <summary>The drawn colour has been multiplied with its alpha.</summary>
    Premultiplied,
}
