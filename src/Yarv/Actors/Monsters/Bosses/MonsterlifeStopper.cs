using Engine;

namespace Yarv;

/// <summary>No blow takes a boss further than here before something has happened.</summary>
public sealed class MonsterlifeStopper
{
    /// <summary>In percent of all hit points.</summary>
    [Stored] public int LifePer;

    /// <summary>Happens once.</summary>
    [Stored] public UiEvent AfterAction = new();

    /// <summary>It has happened.</summary>
    public bool Disable { get; set; }
}
