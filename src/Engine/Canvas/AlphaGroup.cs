namespace Engine;

/// <summary>Fades its object with all below it, and decides whether pointers reach them.</summary>
public sealed class AlphaGroup : Component
{
    [Stored] public float Alpha = 1;

    /// <summary>Off, controls below take no input, but pointers still meet them.</summary>
    [Stored] public bool Interactable = true;

    /// <summary>Off, pointers pass through everything below.</summary>
    [Stored] public bool BlocksPointer = true;

    /// <summary>On, nothing below is seen or met by pointers, whatever the rest says.</summary>
    public bool Hidden { get; set; }

    /// <summary>The group around this one; canvases find it.</summary>
    internal AlphaGroup? Above { get; set; }

    /// <summary>With the alpha of all groups above.</summary>
    internal float TotalAlpha => (Hidden ? 0 : Live ? System.Math.Clamp(Alpha, 0, 1) : 1) * (Above?.TotalAlpha ?? 1);

    internal bool TotalInteractable => (!Live || Interactable) && (Above?.TotalInteractable ?? true);

    internal bool TotalBlocksPointer => !Hidden && (!Live || BlocksPointer) && (Above?.TotalBlocksPointer ?? true);
}
