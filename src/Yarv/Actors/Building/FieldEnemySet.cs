using System.Collections.Generic;
using Dravik;

namespace Yarv;

/// <summary>The enemies that have appeared in a field, and what keeps their content in memory.</summary>
public sealed class FieldEnemySet(int fieldId)
{
    readonly HashSet<int> enemyIds = [];
    readonly List<AssetRef> assets = [];

    public int FieldId => fieldId;

    /// <summary>The template of each enemy.</summary>
    public List<int> InstanceIds { get; } = [];

    /// <summary>False when the enemy is known already.</summary>
    public bool Add(int enemyId, int instanceId, CharacterBuilder builder)
    {
        if (!enemyIds.Add(enemyId))
            return false;
        InstanceIds.Add(instanceId);
        builder.CollectAssets(assets);
        return true;
    }

    public void ReleaseAssets()
    {
        foreach (var asset in assets)
            asset.Release();
        assets.Clear();
    }
}
