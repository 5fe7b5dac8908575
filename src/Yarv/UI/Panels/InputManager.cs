using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Decides whether the player may act on the world, and reads the finger that does. Screens and buttons work all the same.
/// </summary>
[UpdateOrder(UpdateOrders.InputManager)]
public sealed class InputManager : SingletonComponent<InputManager>
{
    /// <summary>Seconds in which taps may still be meant for the scene that has just ended.</summary>
    const double SceneEcho = 0.7;

    readonly Locker enabledLocker = new();
    double echoEnd = double.NegativeInfinity;
    bool isShowingTaps;

    public bool IsLocked => enabledLocker.IsLocked;

    /// <summary>Not locked, and for long enough that a tap means what lies under the finger now.</summary>
    public bool IsSettled => !IsLocked && Clock.Time >= echoEnd;

    /// <summary>Null before the first frame.</summary>
    public InputDetectManager? Detector { get; private set; }

    /// <summary>Locks the world until the handle is given back.</summary>
    public LockingContext Lock(object holder)
    {
        var hold = enabledLocker.Hold(holder);
        Detector?.CloseSkillButtons(false);
        return hold;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        enabledLocker.OnStateChanged += OnLockChanged;
        Add<InputBackkey>();
    }

    protected override void OnFirstFrame() => Detector = new InputDetectManager(enabledLocker);

    protected override void OnEnabled() => Reset();

    protected override void OnDisabled() => Reset();

    protected override void OnFrame() => Detector?.OnUpdate();

    protected override void OnLateFrame() => Detector?.OnFrameEnd();

    void Reset()
    {
        Detector?.Reset();
        ShowTaps();
    }

    void OnLockChanged()
    {
        if (!IsLocked)
            echoEnd = Clock.Time + SceneEcho;
        ShowTaps();
    }

    /// <summary>A finger that moves nothing leaves a trail instead.</summary>
    void ShowTaps()
    {
        var needed = IsLocked || !Working;
        if (needed == isShowingTaps || !UIManager.IsValid)
            return;
        isShowingTaps = needed;
        if (needed)
            UIManager.I.OpenTapReaction();
        else
            UIManager.I.CloseTapReaction();
    }
}
