using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Items below each other, one for each model, at fixed distances. They may arrive in any order.</summary>
public abstract class UIList<T> : BehaviourBase
{
    [Stored] public Transform Root;

    readonly List<AssetBundleLoading> loads = [];
    readonly List<AssetRef> releaseList = [];

    /// <summary>From one item to the next.</summary>
    public int ItemSpace { get; set; }

    /// <summary>Fills the list anew.</summary>
    /// <param name="template">Name of a built-in template.</param>
    public virtual void Init(T[] models, int itemSpace, string template, Action<SceneObject, T> callback)
    {
        Release();
        foreach (var child in Root.Children)
            Destroy(child.Object);
        ItemSpace = itemSpace;
        for (var i = 0; i < models.Length; i++)
            SetData(models[i], i, template, callback);
    }

    /// <summary>Adds an item at a place counted from 0.</summary>
    public virtual void SetData(T model, int number, string template, Action<SceneObject, T> callback) =>
        loads.Add(AssetManager.LoadAsyncResource<SceneObject>(template, arrived =>
        {
            if (arrived is null)
                return;
            releaseList.Add(arrived);
            var item = Instantiate(arrived.Asset, Root);
            item.Transform.LocalPosition = GetPlace(number);
            callback(item, model);
        }));

    /// <summary>Gives the templates back; items that haven't arrived yet never will.</summary>
    public void Release()
    {
        foreach (var load in loads)
            load.Cancel();
        loads.Clear();
        foreach (var asset in releaseList)
            asset.Release();
        releaseList.Clear();
    }

    protected virtual Vector3 GetPlace(int number) => Root.LocalPosition with { Y = -number * ItemSpace };

    protected override void OnDestroyed() => Release();
}
