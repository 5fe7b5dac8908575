using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>A field from its request to its deletion, with all that was loaded for it. Who waits for it waits until it stands or is gone.</summary>
public sealed class CacheField(MapGroup mapGroup) : IWaitable
{
    readonly List<Task> taskList = [];
    Action<Field?>? onEnded;

    /// <summary>The field's part of the room.</summary>
    public MapGroup MapGroup => mapGroup;

    public int FieldId => mapGroup.FieldId;

    public AssetHolder<FieldData> FieldDataAsset { get; } = new();

    public AssetHolder<FieldObjectData> FieldObjectDataAsset { get; } = new();

    public AssetHolder<Texture> MiniMapAsset { get; } = new();

    /// <summary>None before its turn to be built, and after its deletion.</summary>
    public Field? Field { get; set; }

    public FieldThumbnailView? LoadingThumbnailView { get; set; }

    /// <summary>The field stands.</summary>
    public bool IsComplete { get; private set; }

    public bool IsDeleted { get; private set; }

    /// <summary>Something is missing without which there is no field.</summary>
    public bool IsFailed { get; set; }

    /// <summary>Somebody is on his way there: the field stays until he has come.</summary>
    public bool IsDestination { get; set; }

    public bool Waiting => !IsComplete && !IsDeleted;

    /// <summary>Calls once, with none when the field will never stand.</summary>
    public void Observe(Action<Field?> callback)
    {
        if (Waiting)
            onEnded += callback;
        else
            callback(Field);
    }

    /// <summary>Starts steps that end with the field.</summary>
    public Task Run(IEnumerator steps)
    {
        var task = StageManager.I.RunTask(steps);
        taskList.Add(task);
        return task;
    }

    public void Complete()
    {
        IsComplete = true;
        taskList.Clear();
        TellEnd();
    }

    /// <summary>Stops whatever still goes on, and gives the assets back.</summary>
    public void Delete()
    {
        IsDeleted = true;
        foreach (var task in taskList)
            task.Abort();
        taskList.Clear();
        FieldDataAsset.Release();
        FieldObjectDataAsset.Release();
        MiniMapAsset.Release();
        EngineUtility.SafeDestroy(Field);
        Field = null;
        TellEnd();
    }

    void TellEnd()
    {
        var callbacks = onEnded;
        onEnded = null;
        callbacks?.Invoke(Field);
    }
}
