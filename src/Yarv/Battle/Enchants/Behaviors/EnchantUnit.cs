namespace Yarv;

/// <summary>How the tables write the strength of an effect, and how it is shown.</summary>
enum EnchantUnit
{
    /// <summary>The effect has none.</summary>
    None,

    /// <summary>As it stands.</summary>
    Whole,

    /// <summary>Hundredths. An effect may say that it means a share instead.</summary>
    Points,

    /// <summary>Hundredths of a percent, counted in percent.</summary>
    Percent,

    /// <summary>Ten-thousandths of what the effect changes.</summary>
    Share,

    /// <summary>Ten-thousandths, counted as they stand.</summary>
    Chance,
}
