namespace Engine;

/// <summary>What a pass does with the stencil, whose reference comes from the item drawn.</summary>
public enum StencilUse
{
    None,
    /// <summary>Draws only where the stencil equals the reference.</summary>
    Test,
    /// <summary>Raises the stencil by one where it equals the reference.</summary>
    Raise,
    /// <summary>Lowers it again.</summary>
    Lower,
}
