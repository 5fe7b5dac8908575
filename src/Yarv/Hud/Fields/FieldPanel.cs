using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The place of one panel of the field. Scenes make it when they begin and give it back with its template when they end.</summary>
public sealed class FieldPanel<T>(string templateName) : IFieldPlace where T : PanelBase
{
    readonly AssetHolder<SceneObject> template = new();
    AssetBundleLoading? loading;
    Action<T>? waiting;

    /// <summary>Null before it was loaded and after its end.</summary>
    public T? Panel
    {
        get => field == null ? null : field;
        private set;
    }

    /// <param name="onComplete">Gets the panel, which isn't open yet.</param>
    /// <returns>The load of its template, which all who ask meanwhile share.</returns>
    public AssetBundleLoading Create(Action<T>? onComplete = null)
    {
        if (loading is { Waiting: true })
        {
            waiting += onComplete;
            return loading;
        }

        waiting = onComplete;       // first, as a template that is there already arrives inside the call
        return loading = template.LoadUITemplate(templateName, Make);
    }

    public void Close()
    {
        if (Panel != null)
            Panel.Close();
    }

    /// <summary>Also gives up a load. Without a panel it does nothing.</summary>
    public void Release()
    {
        if (Panel != null)
            UIManager.I.DestroyPanel(Panel);
        Panel = null;
        template.Release();
    }

    void IFieldPlace.ReleaseTemplate() => template.Release();

    void Make(SceneObject asset)
    {
        if (Panel == null)
            Panel = UIManager.I.CreatePanelToMain<T>(asset);
        var told = waiting;
        waiting = null;
        if (Panel != null)
            told?.Invoke(Panel);
    }
}
