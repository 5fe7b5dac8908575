using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Owns all that is seen before the world: two canvases with panels, ordered by their depth alone. It makes panels, finds them, and hands
/// the back key to the topmost one that wants it.
/// </summary>
[UpdateOrder(UpdateOrders.UIManager)]
public sealed class UIManager : SingletonComponent<UIManager>, IHasTaskGroup
{
    /// <summary>For screens, windows and what lies over the field.</summary>
    [Stored] public Canvas MainCanvas;

    /// <summary>Above all of the main canvas: loading, transitions, dialogs.</summary>
    [Stored] public Canvas SystemCanvas;

    [Stored] public Camera UICamera;

    readonly TaskGroup taskGroup = new();
    readonly List<PanelBase> panels = new(64);
    readonly List<UIPart> parts = [];

    public IReadOnlyList<PanelBase> Panels => panels;

    public RectTransform MainCanvasTransform => MainCanvas.Object.MakeRect();

    /// <summary>A panel has taken over the screen.</summary>
    public bool IsCovered => panels.Exists(static panel =>
        panel is PanelDisableInput && panel != null && panel.OpenCloseState is not (OpenCloseState.None or OpenCloseState.CompleteClosed));

    /// <summary>In canvas units, without their fractions.</summary>
    public int ScreenWidth => (int)MainCanvasTransform.Size.X;

    public int ScreenHeight => (int)MainCanvasTransform.Size.Y;

    public float PixelsPerScreenUnitHeight => (float)UICamera.PixelHeight / ScreenHeight;

    /// <summary>What the back key does when no panel takes it. Each scene sets its own.</summary>
    public Action? SceneBackKey { get; set; }

    /// <summary>For work that ends with this manager and not with a panel.</summary>
    public TaskGroup GetTaskGroup() => taskGroup;

    /// <summary>Makes a panel on the main canvas and doesn't open it. Null if the template is none of such a panel.</summary>
    public T? CreatePanelToMain<T>(SceneObject template) where T : PanelBase
    {
        if (Create<T>(template, MainCanvasTransform) is not { } panel)
            return null;
        panel.Name = EngineUtility.GetNameWithoutClone(panel.Name);
        panel.Transform.LocalScale = Vector3.One;
        panel.MyRectTransform.SizeDelta = Vector2.Zero;
        return Manage(panel);
    }

    public T? CreatePanelToMain<T>(AssetRef<SceneObject> template) where T : PanelBase => CreatePanelToMain<T>(template.Asset);

    public T? CreatePanelToMain<T>(AssetHolder<SceneObject> template) where T : PanelBase => CreatePanelToMain<T>(template.Asset!);

    /// <summary>Makes a panel on the system canvas, with the size that its template gives it, and doesn't open it.</summary>
    public T? CreatePanelToSystem<T>(SceneObject template) where T : PanelBase =>
        Create<T>(template, SystemCanvas.Transform) is { } panel ? Manage(panel) : null;

    /// <summary>Loads a panel for one showing. It is destroyed once it has closed.</summary>
    /// <param name="onSetup">Gets the panel before it opens.</param>
    /// <param name="host">Nothing opens if this was destroyed before the panel has been loaded.</param>
    public PanelVisit<T> ShowPanel<T>(Action<T>? onSetup = null, Component? host = null) where T : PanelBase =>
        PreparePanel<T>(panel =>
        {
            onSetup?.Invoke(panel);
            return null;
        }, host);

    /// <summary>As <see cref="ShowPanel"/>, for panels that need a while before they can open.</summary>
    /// <param name="prepare">Steps that the opening waits for, or null.</param>
    /// <param name="template">Null for that of the class.</param>
    public PanelVisit<T> PreparePanel<T>(Func<T, IEnumerator?> prepare, Component? host = null, string? template = null) where T : PanelBase =>
        new(this, template ?? TemplateAttribute.PathOf<T>(), prepare, host == null ? this : host!);

    public PanelBase? FindPanel(string panelName) => panels.Find(p => p != null && p.Name == panelName);

    public T? FindPanel<T>() where T : PanelBase => panels.OfType<T>().FirstOrDefault(p => p != null);

    /// <summary>Closes a panel at once and destroys it. What isn't managed here stays.</summary>
    public void DestroyPanel(PanelBase panel)
    {
        if (!panels.Remove(panel))
            return;
        try
        {
            panel.CloseImmediate();
        }
        finally
        {
            Destroy(panel.Object);
        }
    }

    /// <summary>To be called after a change of depths; new panels are sorted in at once.</summary>
    public void UpdatePanelPriorityByDepth()
    {
        var index = 0;
        foreach (var panel in panels.Where(p => p != null).OrderBy(p => p.Depth))
            panel.Transform.SiblingIndex = index++;
    }

    /// <summary>Whoever writes has ended with it. Otherwise the topmost panel that reacts takes the key, or else the scene.</summary>
    public void OnBackKey()
    {
        if (InputField.EndWriting())
            return;
        if (TopDown().FirstOrDefault(p => p.Object.Active && p.CheckBackKeyReact()) is { } panel)
            panel.OnPressBackKey();
        else
            SceneBackKey?.Invoke();
    }

    /// <summary>A point of the stage in canvas units from its middle.</summary>
    public Vector2 ScreenToUIPos(Vector2 screenPosition) =>
        (screenPosition / new Vector2(Screen.Width, Screen.Height) - new Vector2(0.5f)) * new Vector2(ScreenWidth, ScreenHeight);

    /// <summary>The point of the main canvas that its camera shows at that point of the stage.</summary>
    public Vector2 GetUIPos(Vector2 screenPosition) => MainCanvas.ToLocal(screenPosition);

    /// <summary>The manager's only one of this kind.</summary>
    internal T Part<T>() where T : UIPart, new()
    {
        foreach (var part in parts)
            if (part is T known)
                return known;
        var made = new T { UI = this };
        parts.Add(made);
        return made;
    }

    /// <summary>Called by panels when they are destroyed.</summary>
    internal void RemoveManageList(PanelBase target) => panels.Remove(target);

    protected override void OnCreated()
    {
        base.OnCreated();
        taskGroup.Register();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < parts.Count; i++)
            parts[i].OnLateFrame();
    }

    protected override void OnDestroyed()
    {
        parts.ForEach(static part => part.Release());
        taskGroup.Unregister();
        base.OnDestroyed();
    }

    static T? Create<T>(SceneObject template, Transform canvas) where T : PanelBase
    {
        var copy = Instantiate(template, canvas);
        if (copy.Get<T>() is { } panel)
            return panel;
        Log.Error($"{template.Name} has no {typeof(T).Name}.");
        Destroy(copy);
        return null;
    }

    /// <summary>For panels that are made without a template: it goes to its place among the others.</summary>
    internal T Manage<T>(T panel) where T : PanelBase
    {
        panels.Add(panel);
        UpdatePanelPriorityByDepth();
        return panel;
    }

    IEnumerable<PanelBase> TopDown() => panels.Where(p => p != null).OrderBy(p => p.Depth).Reverse();
}
