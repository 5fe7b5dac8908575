using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Brings living characters into the school's screens. Whoever builds bodies puts itself into <see cref="Current"/>.</summary>
public interface IHostStage
{
    static IHostStage() => World.OnReload(static () => Current = null);

    static IHostStage? Current { get; set; }

    /// <summary>Builds a character and lets it stand at the root's origin, with its face ready.</summary>
    /// <param name="characterId">Of the base character.</param>
    IEnumerator Enter(int characterId, Transform root, float scale, int sortingOrder);

    /// <summary>Takes back whoever stands there.</summary>
    void Leave(Transform root);
}
