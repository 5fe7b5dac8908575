namespace Yarv;

/// <summary>Where a fade leads.</summary>
public enum TransitionType
{
    /// <summary>Uncovers the screen.</summary>
    In = 0,

    /// <summary>Covers the screen.</summary>
    Out = 1,

    /// <summary>Covers it as much as the colour's alpha says.</summary>
    Custom = 2,
}
