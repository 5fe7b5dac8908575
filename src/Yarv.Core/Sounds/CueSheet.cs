using Engine;

namespace Yarv;

/// <summary>A sound bank and how many sources play from it.</summary>
public sealed class CueSheet(string name)
{
    public string Name => name;

    /// <summary>Null until its file has come.</summary>
    public SoundBank? Bank { get; internal set; }

    /// <summary>Ships with the program and stays.</summary>
    internal bool IsPreset { get; init; }

    internal int RefCount { get; set; }

    /// <summary>The file couldn't be had or is damaged. Whoever asks for the sheet again makes a new one.</summary>
    public bool Failed
    {
        get => field || Bank is { Failed: true };
        internal set;
    }

    public bool IsLoading => !Failed && Bank is not { Loading: false };
}
