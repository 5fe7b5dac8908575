using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace Yarv;

/// <summary>Keeps the content of enemies in memory as long as a loaded field may bring them again.</summary>
public sealed class EnemyPopManager
{
    /// <summary>Stands for the boss of a dungeon.</summary>
    const int DUNGEON_DUMMY_FIELD_ID = -1;

    readonly List<FieldEnemySet> fieldEnemies = [];

    /// <summary>By template: how many fields have use for it.</summary>
    readonly Dictionary<int, int> instanceCount = new(8);

    /// <param name="enemyId">Any number that stands for the kind.</param>
    public void Pop(int enemyId, CharacterBuilder builder) => Pop(StageManager.CurrentFieldId, enemyId, builder);

    public void PopDungeonBoss(int enemyId, CharacterBuilder builder) => Pop(DUNGEON_DUMMY_FIELD_ID, enemyId, builder);

    public void RemoveDungeonBoss() => RemoveField(DUNGEON_DUMMY_FIELD_ID);

    /// <summary>The field is gone. Parked models that no other field needs go too.</summary>
    public void RemoveField(int fieldId)
    {
        var index = fieldEnemies.FindIndex(set => set.FieldId == fieldId);
        if (index < 0)
            return;
        var field = fieldEnemies[index];
        fieldEnemies.RemoveAt(index);
        foreach (var instanceId in field.InstanceIds)
            Forget(instanceId);
        field.ReleaseAssets();
    }

    public void Cleanup()
    {
        foreach (var field in fieldEnemies)
            field.ReleaseAssets();
        fieldEnemies.Clear();
        instanceCount.Clear();
    }

    void Pop(int fieldId, int enemyId, CharacterBuilder builder)
    {
        var field = fieldEnemies.Find(set => set.FieldId == fieldId);
        if (field is null)
            fieldEnemies.Add(field = new FieldEnemySet(fieldId));
        var instanceId = builder.CharacterInstance!.BaseInstanceId;
        if (field.Add(enemyId, instanceId, builder))
            CollectionsMarshal.GetValueRefOrAddDefault(instanceCount, instanceId, out _)++;
    }

    void Forget(int instanceId)
    {
        if (--CollectionsMarshal.GetValueRefOrAddDefault(instanceCount, instanceId, out _) > 0)
            return;
        instanceCount.Remove(instanceId);
        CharacterManager.I.DestroyEnemyCache(instanceId);
    }
}
