using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Makes taps, strokes and flicks of the one finger that plays, and leads pad and character by them. Distances are centimetres on the
/// stage, so that every window needs the same stroke.
/// </summary>
/// <param name="enabledLocker">While it is locked, the finger counts as raised.</param>
public sealed class InputDetectManager(Locker enabledLocker)
{
    const float MoveThreshold = 0.15f;
    const double TapTimeLimit = 0.5;
    const double FlickTimeLimit = 0.3;
    const float MinFlickSqrMag = 0.2f;
    const double OpenActionIconTime = 0.3;

    /// <summary>What is over in fewer frames is a tap or flick, however long they took.</summary>
    const int QuickFrames = 4;

    readonly List<Action> touchDownOnceEvents = [];
    InputDetectorBase[][] inputDetectors = [];
    ITouchController? controller;
    InputState latestInputState;
    Vector2 beginInputPos;
    Vector2 prevInputPos;
    double beginTime;
    int beginFrame;
    int fingerId = -1;

    /// <summary>It went down on the interface or while all was locked. What it did there is over, so it plays only if it moves.</summary>
    int restingFinger = -1;

    /// <summary>When it went down.</summary>
    double restTime;

    /// <summary>It went down while all was locked, on whatever lay there: who begins to run as a talk or lesson ends means the whole stroke.</summary>
    int earlyFinger = -1;

    /// <summary>What it did was broken off. It goes on from where it is, wherever it went down.</summary>
    int brokenOffFinger = -1;

    /// <summary>Up to the last frame.</summary>
    bool wasLocked;

    bool enabledSkillButton;
    bool isOpenedSkillButton;
    bool hasSkillButton;
    bool isLongTouching;

    public event Action? OnTap;

    /// <summary>A tap above the lower edge, where other players may stand, if the player wants to meet them. In stage pixels.</summary>
    public event Action<Vector2>? OnTapOtherPlayer;

    [MemberNotNullWhen(true, nameof(LongTapButtons))]
    bool CanOpenRing => enabledSkillButton && LongTapButtons is not null && controller is { IsOpenableSkillButton: true };

    /// <summary>Stage pixels a centimetre.</summary>
    public static float Cm2Px => Screen.Dpi / 2.54f * Screen.Height / Screen.PlaceInWindow.Height;

    /// <summary>Without a pad, strokes are measured from where the finger went down.</summary>
    public IDabpad? Dabpad { get; set; }

    public ILongTapButtons? LongTapButtons { get; set; }

    /// <summary>Keeps the pad where it is for its next move, which takes this back.</summary>
    public bool InvalidTrackTrigger { get; set; }

    public InputState State => latestInputState;

    /// <summary>Where the finger is, or was last. In stage pixels.</summary>
    public Vector2 FingerPosition => prevInputPos;

    public Vector2 GetBeginInputPos() => beginInputPos;

    /// <summary>Tells the pad, in centimetres, from which stroke on it follows the finger and how far behind it stays.</summary>
    public void SetTrackLength(float trackingStartLength, float trackingSpaceLength) =>
        Dabpad?.SetTracking(trackingStartLength * Cm2Px, trackingSpaceLength * Cm2Px);

    /// <param name="detectors">Groups. In each, the first detector that uses a stroke keeps it from the rest.</param>
    public void SetupDetectors(InputDetectorBase[][] detectors, ITouchController userController) =>
        (inputDetectors, controller) = (detectors, userController);

    /// <summary>Nothing is detected from now on, unless another controller has taken over.</summary>
    public void RemoveDetectors(ITouchController userController)
    {
        if (controller == userController)
            (inputDetectors, controller) = ([], null);
    }

    /// <summary>Runs once, when a finger next goes down on the field, also while all else is locked.</summary>
    public void AddTouchDownOnceEvent(Action action) => touchDownOnceEvents.Add(action);

    public void ClearTouchDownOnceEvent() => touchDownOnceEvents.Clear();

    public void OnEnterBattle() => enabledSkillButton = true;

    public void OnExitBattle()
    {
        CloseSkillButtons(false);
        enabledSkillButton = false;
    }

    /// <summary>Breaks off what the finger does.</summary>
    public void Reset()
    {
        if (IsDown(latestInputState))
            brokenOffFinger = fingerId;
        if (latestInputState != InputState.None)
            Dabpad?.OnTouchUp(prevInputPos, false);
        else
            controller?.OnUpdateNone();
        latestInputState = InputState.None;
        beginInputPos = prevInputPos = default;
    }

    public void OnUpdate()
    {
        if (controller is null)
            return;
        if (Dabpad is not null)
            beginInputPos = Dabpad.BasePos;
        var former = latestInputState;
        if (enabledLocker.IsLocked)
        {
            latestInputState = InputState.None;
            if (Input.Touches is [{ Phase: TouchPhase.Began } touch, ..])
            {
                (restingFinger, earlyFinger, brokenOffFinger) = (touch.Id, touch.Id, -1);
                if (!IsOverUI(touch.Id))
                    InvokeTouchDownOnceEvents();
            }
        }
        else
            latestInputState = ReadTouches();

        wasLocked = enabledLocker.IsLocked;
        Act(controller, former, latestInputState);
        if (isOpenedSkillButton)
            LongTapButtons?.OnUpdateTouch(beginInputPos, prevInputPos);
    }

    public void OnFrameEnd() => controller?.ResetEndUpdate();

    /// <param name="withOnTouchupEvent">Chooses the button under the finger.</param>
    public void CloseSkillButtons(bool withOnTouchupEvent)
    {
        if (!isOpenedSkillButton)
            return;
        if (withOnTouchupEvent)
            LongTapButtons?.OnTouchUp(beginInputPos, prevInputPos);
        LongTapButtons?.CloseActionDabpadIcons();
        Dabpad?.EnabledTracking = true;
        EndLongTouch();
        isOpenedSkillButton = hasSkillButton = false;
    }

    static bool IsDown(InputState state) => state is InputState.Stay or InputState.Move;

    /// <summary>A finger on the interface plays as soon as it leaves it, unless it drags something there.</summary>
    static bool IsOverUI(int finger) => Pointer.Get(finger) is { } e && (e.Hit != null || e.DragTarget != null) && !HasLeftButton(e);

    static bool HasLeftButton(PointerEvent e) => e.HasMoved && IsOnFieldButton(e);

    static bool IsOnFieldButton(PointerEvent e) => e.PressTarget != null && e.PressTarget.Get<IFieldButton>(Scope.Parents) is not null;

    InputState ReadTouches()
    {
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
            if (fingerId < 0 || touches[i].Id == fingerId)
            {
                fingerId = touches[i].Id;
                return Follow(touches[i]);
            }

        fingerId = -1;
        return IsDown(latestInputState) ? EndGesture() : InputState.None;
    }

    InputState Follow(Touch touch)
    {
        var isUp = touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled;
        if (!IsDown(latestInputState))
        {
            var isOverUI = IsOverUI(touch.Id);
            if (touch.Phase == TouchPhase.Began)
                (restingFinger, earlyFinger, brokenOffFinger, restTime) =
                    (isOverUI ? touch.Id : -1, wasLocked ? touch.Id : -1, -1, Clock.RealTime);       // what covered the field may still lie there
            if (!isUp && IsHeldOnFieldButton(touch.Id))
                return TakeFromButton(touch);
            if (isUp || isOverUI || touch.Id == restingFinger && Pointer.Get(touch.Id) is { HasMoved: false })
                return InputState.None;
            beginInputPos = prevInputPos = BeginOf(touch);
            (beginTime, beginFrame) = (Clock.RealTime, Clock.Frame);
            return InputState.Stay;
        }

        if (latestInputState == InputState.Stay && !isUp && Vector2.Distance(touch.Position, beginInputPos) < MoveThreshold * Cm2Px)
            return InputState.Stay;
        prevInputPos = touch.Position;
        return isUp ? EndGesture() : InputState.Move;
    }

    Vector2 BeginOf(Touch touch) =>
        touch.Id != brokenOffFinger && Pointer.Get(touch.Id) is { } e && (HasLeftButton(e) || touch.Id == earlyFinger) ? e.PressPosition : touch.Position;

    /// <summary>Longer than a tap: the player wants the ring, whatever lies over the field there.</summary>
    bool IsHeldOnFieldButton(int finger) =>
        finger == restingFinger && CanOpenRing && Clock.RealTime - restTime > TapTimeLimit
        && Pointer.Get(finger) is { HasMoved: false } e && IsOnFieldButton(e);

    InputState TakeFromButton(Touch touch)
    {
        Pointer.Withdraw(touch.Id);
        restingFinger = -1;
        beginInputPos = prevInputPos = touch.Position;
        (beginTime, beginFrame) = (restTime, Clock.Frame - QuickFrames);
        return InputState.Stay;
    }

    InputState EndGesture()
    {
        var isQuick = Clock.Frame - beginFrame < QuickFrames;
        var seconds = Clock.RealTime - beginTime;
        if (latestInputState == InputState.Stay)
            return isQuick || seconds < TapTimeLimit ? InputState.Tap : InputState.None;
        return (isQuick || seconds <= FlickTimeLimit) && Stroke().LengthSquared() > MinFlickSqrMag ? InputState.Flick : InputState.None;
    }

    void Act(ITouchController player, InputState former, InputState state)
    {
        switch (state)
        {
            case InputState.None when former == InputState.None:
                player.OnUpdateNone();
                return;
            case InputState.Tap:
                OnTap?.Invoke();
                TapOtherPlayer(prevInputPos);
                Dabpad?.OnTouchUp(prevInputPos, true);
                OnTouchUpReset(player);
                return;
            case InputState.None or InputState.Flick:
                Dabpad?.OnTouchUp(prevInputPos, false);
                Detect(player, state);
                OnTouchUpReset(player);
                return;
            case var _ when !IsDown(former):
                Dabpad?.OnTouchDown(prevInputPos);
                InvokeTouchDownOnceEvents();
                player.OnDown();
                break;
            case InputState.Stay:
                OpenSkillButtons();
                break;
            default:
                Dabpad?.OnTouch(prevInputPos);
                EndLongTouch();
                break;
        }

        Detect(player, state);
    }

    void Detect(ITouchController player, InputState state)
    {
        var stroke = Stroke();
        var delta = player.IsFlipXInput ? stroke with { X = -stroke.X } : stroke;
        if (state == InputState.Move)
            player.OnUpdateMoveAlways(delta, hasSkillButton);
        foreach (var group in inputDetectors)
            foreach (var detector in group)
                if (detector.Take(stroke, delta, state, hasSkillButton))
                    break;
    }

    /// <summary>From the pad's middle to the finger, in centimetres.</summary>
    Vector2 Stroke() => (prevInputPos - beginInputPos) / Cm2Px;

    void OnTouchUpReset(ITouchController player)
    {
        CloseSkillButtons(true);
        player.OnUpReset();
        player.OnUpdateNone();
        fingerId = -1;
    }

    void OpenSkillButtons()
    {
        if (isOpenedSkillButton || !CanOpenRing || Clock.RealTime - beginTime <= OpenActionIconTime)
            return;
        LongTapButtons.OpenActionDabpadIcons(beginInputPos);
        hasSkillButton = LongTapButtons.HasAnyButton;
        isOpenedSkillButton = isLongTouching = true;
        Dabpad?.EnabledTracking = false;
    }

    void EndLongTouch()
    {
        if (isLongTouching)
            controller?.OnEndLongTouch();
        isLongTouching = false;
    }

    /// <summary>The last one first. What they add themselves waits for the next touch.</summary>
    void InvokeTouchDownOnceEvents()
    {
        if (touchDownOnceEvents.Count == 0)
            return;
        var events = touchDownOnceEvents.ToArray();
        touchDownOnceEvents.Clear();
        for (var i = events.Length - 1; i >= 0; i--)
            events[i]();
    }

    void TapOtherPlayer(Vector2 position)
    {
        if (SettingManager.Current is { EnabledTapOtherUser: true } && position.Y >= 0.3f * Screen.Height)
            OnTapOtherPlayer?.Invoke(position);
    }
}
