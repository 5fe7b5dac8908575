using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A panel that comes for one showing: its template is loaded, the panel is made, set up and opened, and once it has closed it is destroyed
/// and all that was taken for it is given back. Whoever waits for the visit goes on then. A visit that can't take place ends the same way.
/// </summary>
public sealed class PanelVisit<T> : IWaitable where T : PanelBase
{
    readonly List<IDisposable> holds = [];
    readonly List<IDisposable> holdsUntilOpened = [];
    readonly Routine routine;
    Action? onEnded;

    internal PanelVisit(UIManager manager, string templateName, Func<T, IEnumerator?>? prepare, Component host)
    {
        routine = manager.Run(Steps(manager, templateName, prepare, host));
        if (routine.Ended)
            End();
    }

    public bool Waiting { get; private set; } = true;

    /// <summary>Null until it was loaded, and after the end.</summary>
    public T? Panel { get; private set; }

    /// <summary>Gives that back at the end of the visit.</summary>
    public PanelVisit<T> Hold(IDisposable taken) => Keep(taken, holds, Waiting);

    /// <summary>Gives that back once the panel is open, or at the end if it never opens.</summary>
    public PanelVisit<T> HoldUntilOpened(IDisposable taken) => Keep(taken, holdsUntilOpened, Waiting && Panel.Alive() is not { IsOpened: true });

    /// <summary>Runs at the end, whichever it is, or at once when that has been.</summary>
    public PanelVisit<T> OnEnded(Action callback)
    {
        if (Waiting)
            onEnded += callback;
        else
            callback();
        return this;
    }

    /// <summary>Waits until the panel is open, or for the end if it never opens.</summary>
    public IEnumerator AttendOpening()
    {
        while (Waiting && Panel.Alive() is not { IsOpened: true })
            yield return null;
    }

    /// <summary>Waits for the end. Whoever can't wait any longer ends the visit.</summary>
    public IEnumerator Attend()
    {
        try
        {
            yield return this;
        }
        finally
        {
            Cancel();
        }
    }

    /// <summary>Gives the load up, or closes the panel at once.</summary>
    public void Cancel() => routine.Stop();

    static void GiveBack(List<IDisposable> taken)
    {
        foreach (var one in taken)
            one.Dispose();
        taken.Clear();
    }

    PanelVisit<T> Keep(IDisposable taken, List<IDisposable> list, bool isNeeded)
    {
        if (isNeeded)
            list.Add(taken);
        else
            taken.Dispose();
        return this;
    }

    IEnumerator Steps(UIManager manager, string templateName, Func<T, IEnumerator?>? prepare, Component host)
    {
        var template = new AssetHolder<SceneObject>();
        try
        {
            yield return template.LoadUITemplate(templateName);
            if (!template.HasAsset || host == null)
                yield break;
            Panel = manager.CreatePanelToMain<T>(template);
            if (Panel == null)
                yield break;
            var group = Panel.MyCanvasGroup;
            group.Hidden = true;        // a touch is still for what lies below
            if (prepare?.Invoke(Panel) is { } steps)
                yield return steps;
            group.Hidden = false;
            if (Panel == null || Panel.IsClosedOrClosing)       // somebody has thought better of it meanwhile
                yield break;
            Panel.Open();
            while (Panel != null && Panel.OpenCloseState == OpenCloseState.Opening)
                yield return null;
            GiveBack(holdsUntilOpened);
            while (Panel != null && !Panel.IsClosed)
                yield return null;
        }
        finally
        {
            if (Panel != null)
                manager.DestroyPanel(Panel);
            template.Release();
            End();
        }
    }

    void End()
    {
        if (!Waiting)
            return;
        (Waiting, Panel) = (false, null);
        GiveBack(holdsUntilOpened);
        GiveBack(holds);
        onEnded?.Invoke();
    }
}
