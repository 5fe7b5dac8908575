using System;
using System.Collections.Generic;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The timelines of one character.</summary>
public sealed class ActionObjectAsset
{
    readonly List<ActionObjectInfo> infos = [];

    public IReadOnlyList<ActionObjectInfo> ActionObjectInfos => infos;

    /// <summary>Loads the timelines of skills, in place of those that are there.</summary>
    public Loading Load(IReadOnlyList<MasterSkill> skills, Character character)
    {
        var loading = Begin();
        foreach (var skill in skills)
            loading.Add(Add().Load(character, skill.ActionId));
        return loading;
    }

    /// <inheritdoc cref="Load(IReadOnlyList{MasterSkill}, Character)"/>
    public Loading Load(IReadOnlyList<int> actionIds, Character character)
    {
        var loading = Begin();
        foreach (var actionId in actionIds)
            loading.Add(Add().Load(character, actionId));
        return loading;
    }

    /// <summary>Loads one timeline by its name, and calls it by a number.</summary>
    public Loading Load(int actionId, string actionName, Character character)
    {
        var loading = Begin();
        loading.Add(Add().Load(character, actionId, actionName));
        return loading;
    }

    /// <summary>Gives the timeline away: whoever has it unloads it.</summary>
    public void Remove(int actionId)
    {
        if (infos.FindIndex(info => info.Id == actionId) is >= 0 and var index)
            infos.RemoveAt(index);
    }

    public void Release()
    {
        foreach (var info in infos)
            info.Unload();
        infos.Clear();
    }

    /// <summary>Adds further references to all that has been loaded.</summary>
    public void CollectAssets(List<AssetRef> assetList)
    {
        foreach (var info in infos)
            info.CollectAssets(assetList);
    }

    Loading Begin()
    {
        Release();
        return new Loading(TemporaryListPool<Task>.GetRaw());
    }

    ActionObjectInfo Add()
    {
        var info = new ActionObjectInfo();
        infos.Add(info);
        return info;
    }

    /// <summary>Timelines on their way. To be disposed of when they have arrived.</summary>
    public readonly struct Loading(List<Task> tasks) : IDisposable
    {
        public bool IsLoading => tasks.Exists(static task => task.Waiting);

        public void Dispose() => TemporaryListPool<Task>.Return(tasks);

        internal void Add(Task task) => tasks.Add(task);
    }
}
