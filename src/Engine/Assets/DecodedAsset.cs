using System;

namespace Engine;

/// <summary>
/// An asset halfway: its data are read, the object is made on the main thread. What refers to others in a circle is filled after all are made.
/// </summary>
sealed record DecodedAsset(StoreReader Reader, Func<EngineObject> Make, Action<EngineObject>? Fill = null);
