namespace Yarv.SampleWorld;

/// <summary>What a button is for decides its paper.</summary>
public enum ButtonKind
{
    /// <summary>The one main action of a screen, on the right.</summary>
    Main,
    Normal,

    /// <summary>Leads back or out. Stands on the left.</summary>
    Cancel,

    /// <summary>Opens, shows or changes something on the side. White as well, but it doesn't sound like the end of something.</summary>
    Extra,
    Delete,
}
