using Engine;

namespace Dravik;

/// <summary>Passes something that the game has made itself, such as a blank picture, to whoever expects a loaded asset.</summary>
public sealed class Asset<T>(T asset, IHasReferenceCounter? referenceManager = null) : AssetRef<T>(asset, referenceManager)
    where T : EngineObject;
