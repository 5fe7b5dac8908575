namespace Yarv.SampleWorld;

/// <summary>What a button is for decides its paper.</summary>
public enum ButtonKind
{
    /// <summary>The one main action of a screen, on the right.</summary>
    Main,
    Normal,

    /// <summary>Stands on the left.</summary>
    Cancel,
    Delete,
}
