using Engine;

namespace Yarv;

/// <summary>Groups the parts of a human body, so that clothes and hair can show and hide them.</summary>
public sealed class CharacterActiveListenerPresetIDsData : DataAsset
{
    [Stored] public ActiveListenerPresetIDs PresetIDs = new();
}
