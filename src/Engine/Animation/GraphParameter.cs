namespace Engine;

/// <summary>A value that the game sets and transitions look at. Switches are 0 or 1.</summary>
public sealed class GraphParameter
{
    GraphParameter()
    {
    }

    internal GraphParameter(string name, ParameterKind kind, float value)
    {
        Name = name;
        Kind = kind;
        Default = value;
    }

    [Stored] public string Name { get; private set; } = "";

    [Stored] public ParameterKind Kind { get; private set; }

    [Stored] public float Default { get; private set; }

    /// <summary>By which <see cref="Animator"/> knows it.</summary>
    public int Id => field != 0 ? field : field = Crc32.Of(Name);
}
