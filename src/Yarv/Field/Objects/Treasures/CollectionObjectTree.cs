using Engine;

namespace Yarv;

/// <summary>Something grown: what is picked leaves it, and nobody can touch it until it has grown again.</summary>
public sealed class CollectionObjectTree : CollectionObjectBase
{
    /// <summary>What is picked.</summary>
    [Stored] public SceneObject[] DeativeOnCompletedAllObjects = [];

    public override void FinalForCache()
    {
        base.FinalForCache();
        OnStateActive();
    }

    protected override void OnStateActive()
    {
        base.OnStateActive();
        SetWhole(true);
    }

    protected override void DeactivateOnStateCompleted() => SetWhole(false);

    void SetWhole(bool isWhole)
    {
        Show(DeativeOnCompletedAllObjects, isWhole);
        SetEnabledColliders(isWhole);
    }
}
