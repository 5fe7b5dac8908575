using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Base of every screen, window, dialog and layer of the interface. It stands on one of the two canvases of the <see cref="UIManager"/>,
/// opens and closes, with a transition if the subclass has one, and can answer the back key. Closing neither hides nor destroys it.
/// </summary>
public abstract class PanelBase : CacheableObject
{
    /// <summary>Panels of greater depth lie above. A change counts from the next sorting by the <see cref="UIManager"/>.</summary>
    [Stored] public int Depth;

    /// <summary>Runs each time an opening ends.</summary>
    public Action? OnCompleteOpen;

    /// <summary>Runs each time a closing begins, together with its transition.</summary>
    public Action? OnBeginClose;

    /// <summary>Runs each time a closing ends.</summary>
    public Action? OnCompleteClose;

    Tween? openCloseTween;

    /// <summary>While it is locked, the panel's buttons refuse clicks and the back key passes the panel by.</summary>
    public Locker InputLocker { get; } = new();

    public OpenCloseState OpenCloseState { get; private set; }

    public bool IsOpened => OpenCloseState == OpenCloseState.CompleteOpend;

    public bool IsClosed => OpenCloseState == OpenCloseState.CompleteClosed;

    public bool IsOpeningOrClosing => OpenCloseState is OpenCloseState.Opening or OpenCloseState.Closing;

    /// <summary>Closes along with this panel when all are to close.</summary>
    public PanelBase? ParentPanel { get; set; }

    public RectTransform MyRectTransform => Object.MakeRect();

    /// <summary>Fades the whole panel.</summary>
    public AlphaGroup MyCanvasGroup { get; private set; } = null!;

    internal bool IsClosedOrClosing => OpenCloseState is OpenCloseState.Closing or OpenCloseState.CompleteClosed;

    protected bool IsClosing => OpenCloseState == OpenCloseState.Closing;

    bool IsOpenOrOpening => OpenCloseState is OpenCloseState.Opening or OpenCloseState.CompleteOpend;

    /// <summary>Does nothing for a panel that is open or opening; one that is closing gets to its end first.</summary>
    public void Open(PanelBase? parent = null)
    {
        if (IsOpenOrOpening)
            return;
        CompleteCurrentTween();
        if (!IsOpenOrOpening)       // its end may have opened it
            StartOpen(parent);
    }

    /// <summary>As <see cref="Open"/>, without a visible transition.</summary>
    public void OpenImmediate(PanelBase? parent = null)
    {
        Open(parent);
        if (OpenCloseState == OpenCloseState.Opening)
            CompleteCurrentTween();
    }

    /// <summary>Does nothing for a panel that is closed or closing; one that is opening gets to its end first.</summary>
    /// <param name="isAllClose">The parent closes too, and its parent.</param>
    public void Close(bool isAllClose = false)
    {
        if (IsClosedOrClosing)
            return;
        CompleteCurrentTween();
        if (!IsClosedOrClosing)
            StartClose(isAllClose);
    }

    /// <summary>As <see cref="Close"/>, without a visible transition.</summary>
    public void CloseImmediate(bool isAllClose = false)
    {
        Close(isAllClose);
        if (OpenCloseState == OpenCloseState.Closing)
            CompleteCurrentTween();
    }

    /// <summary>Whether the panel takes the back key; otherwise the next one below is asked.</summary>
    public virtual bool CheckBackKeyReact() => !InputLocker.IsLocked;

    public virtual void OnPressBackKey()
    {
        if (IsOpened)
            Close();
    }

    /// <summary>Closes the panel at once and removes it for good.</summary>
    public virtual void DestroyPanel()
    {
        if (UIManager.IsValid)
            UIManager.I.DestroyPanel(this);
    }

    /// <summary>
    /// Loads another panel and opens it. This one takes no input until the other has opened, or couldn't be had. Once closed, the other is
    /// destroyed.
    /// </summary>
    /// <param name="onSetup">Gets the panel before it opens.</param>
    public PanelVisit<T> OpenPanel<T>(Action<T>? onSetup = null) where T : PanelBase =>
        UIManager.I.ShowPanel(onSetup, this).HoldUntilOpened(InputLocker.Hold(this));

    /// <summary>
    /// Loads another panel and opens it. This one takes no input until the other has closed and is destroyed, or couldn't be had.
    /// </summary>
    /// <inheritdoc cref="OpenPanel"/>
    public PanelVisit<T> ShowPanel<T>(Action<T>? onSetup = null) where T : PanelBase =>
        UIManager.I.ShowPanel(onSetup, this).Hold(InputLocker.Hold(this));

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.MakeRect();
        MyCanvasGroup = Get<AlphaGroup>() is { } present ? present : Add<AlphaGroup>();
    }

    /// <summary>Runs when an opening begins, the object being active already.</summary>
    protected virtual void OnStartOpen()
    {
    }

    /// <summary>The panel's transition; without one it opens at once. Its completion callback is taken.</summary>
    protected virtual Tween? CreateOpenTween() => null;

    protected virtual void OnCompleteOpenTween()
    {
    }

    protected virtual void OnStartClose(bool isAllClose)
    {
    }

    /// <summary>The panel's transition; without one it closes at once. Its start and completion callbacks are taken.</summary>
    protected virtual Tween? CreateCloseTween() => null;

    protected virtual void OnCompleteCloseTween()
    {
    }

    protected override void OnDestroyed()
    {
        if (UIManager.IsValid)
            UIManager.I.RemoveManageList(this);
        base.OnDestroyed();
    }

    /// <summary>Takes a running transition to its end, callbacks included.</summary>
    protected void CompleteCurrentTween()
    {
        var tween = openCloseTween;
        openCloseTween = null;
        tween?.Complete();
    }

    /// <summary>A listener that fails doesn't keep the panel from opening or closing.</summary>
    void Tell(Action? listeners)
    {
        if (listeners is not null)
            Guard(listeners);
    }

    void StartOpen(PanelBase? parent)
    {
        OpenCloseState = OpenCloseState.Opening;
        ParentPanel = parent;
        Object.Active = true;
        OnStartOpen();
        if (CreateOpenTween() is { } tween)
            openCloseTween = tween.OnComplete(CompleteOpen);
        else
            CompleteOpen();
    }

    void CompleteOpen()
    {
        OpenCloseState = OpenCloseState.CompleteOpend;
        openCloseTween = null;
        Log.Info($"{GetType().Name} has opened");
        OnCompleteOpenTween();
        Tell(OnCompleteOpen);
    }

    void StartClose(bool isAllClose)
    {
        OpenCloseState = OpenCloseState.Closing;
        OnStartClose(isAllClose);
        if (isAllClose && ParentPanel != null)
        {
            ParentPanel.Close(true);
            ParentPanel = null;
        }

        if (CreateCloseTween() is { } tween)
            openCloseTween = tween.OnStart(() => Tell(OnBeginClose)).OnComplete(CompleteClose);
        else
        {
            Tell(OnBeginClose);
            CompleteClose();
        }
    }

    void CompleteClose()
    {
        OpenCloseState = OpenCloseState.CompleteClosed;
        openCloseTween = null;
        Log.Info($"{GetType().Name} has closed");
        OnCompleteCloseTween();
        Tell(OnCompleteClose);
    }
}
