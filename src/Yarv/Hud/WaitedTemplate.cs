using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A template of the interface that is loaded when it is first wanted. All who ask meanwhile get it, in their order.</summary>
sealed class WaitedTemplate(string name)
{
    readonly AssetHolder<SceneObject> holder = new();
    Action<SceneObject>? waiting;
    Action? failed;

    /// <param name="onFailed">Runs instead if it can't be had.</param>
    public void Get(Action<SceneObject> onArrived, Action? onFailed = null)
    {
        if (holder.Asset != null)
        {
            onArrived(holder.Asset);
            return;
        }

        waiting += onArrived;
        failed += onFailed;
        if (!holder.IsLoading)
            holder.LoadUITemplate(name, template => Tell()?.Invoke(template), _ => Fail());
    }

    /// <summary>Nobody who still waits is told.</summary>
    public void Release()
    {
        (waiting, failed) = (null, null);
        holder.Release();
    }

    Action<SceneObject>? Tell()
    {
        var told = waiting;
        (waiting, failed) = (null, null);
        return told;
    }

    void Fail()
    {
        var told = failed;
        (waiting, failed) = (null, null);
        told?.Invoke();
    }
}
