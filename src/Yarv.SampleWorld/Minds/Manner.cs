namespace Yarv.SampleWorld;

/// <summary>How a monster fights. Distances are in units, times in seconds.</summary>
sealed record Manner
{
    public static readonly Manner Plain = new();

    /// <summary>Between two attacks, drawn from these.</summary>
    public (int Min, int Max) Rest { get; init; } = (1, 2);

    /// <summary>After a blow it runs off until it is so far from its target. 0: it stays, and can be struck.</summary>
    public float Distance { get; init; }

    /// <summary>In percent, how often it first comes near only to skip back again.</summary>
    public int Feints { get; init; }

    /// <summary>It covers itself for a moment after a blow.</summary>
    public bool Covers { get; init; }

    /// <summary>It wanders up and down, too.</summary>
    public bool Flies { get; init; }
}
