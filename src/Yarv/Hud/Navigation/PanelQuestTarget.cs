/*
 * Keeps pooled marks for objects that quests want. Creating one takes a cursor from the pool,
 * binds it to its target and lists it; removing one takes it off the list and gives it back. In
 * between, each frame shows or hides the listed marks and reports wanted characters to the quest
 * manager.
 */
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The layer of the marks over what quests want.</summary>
public sealed class PanelQuestTarget : PanelBase
{
    [Stored] public SceneObject QuestTargetCursor;

    readonly CachedObjectPool<QuestTargetCursor> questTargetPool = new(1, 20);
    readonly List<QuestTargetCursor> questTargetCursors = new(20);

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Does nothing for what has a mark.</summary>
    public void CreateQuestTargetCursor(BaseObject target)
    {
        if (target.QuestTargetCursor != null)
            return;
        var cursor = CacheableObject.InstantiateOrDequeue<QuestTargetCursor>(questTargetPool, QuestTargetCursor, Transform)!;
        cursor.Setup(target);
        questTargetCursors.Add(cursor);
    }

    public void RemoveQuestTargetCursor(BaseObject target)
    {
        // Only a cursor still in the list is cached, so a repeated call can't return it twice.
        if (target.QuestTargetCursor.Alive() is { } cursor && questTargetCursors.Remove(cursor))
            cursor.Cache();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        foreach (var cursor in questTargetCursors)
        {
            // Unwanted marks are only hidden and stay listed, so they reappear once wanted again.
            cursor.Object.Active = cursor.IsWanted;
            if (cursor is { IsWanted: true, Target: Character enemy })
                GlobalDataManager.I.QuestManager.Sight(enemy);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        questTargetPool.CreateHangingRootObject(Transform);
        // The template itself must not show as a mark.
        QuestTargetCursor.Active = false;
    }
}
