using Engine;

namespace Dravik;

/// <summary>The sounds of all environments, each found by its exact name.</summary>
public sealed class EnvironmentSoundList : DataAsset
{
    [Stored] public EnvironmentSound[] List = [];
}
