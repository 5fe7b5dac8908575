using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Darkens the screen around one part of it, and points there. It waits for that part to appear.</summary>
public sealed class MaskForceUIButton : EventStateAction
{
    /// <summary>Name or path of the part; empty to end an earlier mask.</summary>
    [Stored] public string ObjectButtonAddress = "";

    /// <summary>A tap presses the button there, if there is one, and ends the action. Otherwise the player touches the part itself.</summary>
    [Stored] public bool IsForceButtonAction;

    /// <summary>Also a tap on the dark counts.</summary>
    [Stored] public bool FireClickEventOnMask;

    [Stored] public FsmBool EndBool = new();
    [Stored] public Vector3 PositionOffset;
    [Stored] public Vector3 SizeOffset;
    [Stored] public Vector3 RotationOffset;

    /// <summary>The finger shows a drag of that length instead of a tap.</summary>
    [Stored] public Vector3 MoveOffset;

    [Stored] public bool IsArrow;

    RectTransform? target;
    YarvButton? button;

    public override void OnSkip()
    {
        EventManager.I.DisableFocusMask();
        Finish();
    }

    public override void OnUpdate()
    {
        if (target == null)
            Point();
    }

    protected override void OnEnter()
    {
        (target, button) = (null, null);
        EventManager.I.SetClickEventOnMask(FireClickEventOnMask);
        if (ObjectButtonAddress.Length > 0)
            return;
        EventManager.I.EnabledMask(true);
        EventManager.I.DisableFocusMask();
        EventManager.I.IsEnabledTouch = true;
        Finish();
    }

    protected override void OnExit() => EventManager.I.OnClickAction -= Press;

    void Point()
    {
        if (World.Find(ObjectButtonAddress) is not { } found || found == null)
            return;
        target = found.MakeRect();
        EventManager.I.SetUIMask(target, PositionOffset, SizeOffset, RotationOffset, MoveOffset, IsArrow, static () => EventManager.I.IsEnabledTouch = true);
        EventManager.I.EnabledMask(IsForceButtonAction);
        if (!IsForceButtonAction)
            return;
        button = found.Get<YarvButton>(Scope.Children);
        EventManager.I.OnClickAction -= Press;
        EventManager.I.OnClickAction += Press;
    }

    /// <summary>Only if the button takes it: the script would go on to a screen that never opens.</summary>
    void Press()
    {
        if (IsFinished || target == null || button != null && !button.TryClick())
            return;
        EventManager.I.OnClickAction -= Press;
        EventManager.I.DisableFocusMask();
        EndBool.Value = true;
        Finish();
    }
}
