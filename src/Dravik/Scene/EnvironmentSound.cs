using Engine;

namespace Dravik;

public sealed class EnvironmentSound
{
    [Stored] public string Name = "";

    /// <summary>The sound bank to load.</summary>
    [Stored] public string AssetName = "";

    /// <summary>Cues of which one, taken by chance, plays all the time.</summary>
    [Stored] public string[] LoopSounds = [];

    [Stored] public string[] OneShotSounds = [];

    /// <summary>Plays once at the start.</summary>
    [Stored] public string LoadedShotSound = "";
}
