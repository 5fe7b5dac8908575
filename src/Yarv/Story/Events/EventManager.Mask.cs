using System;
using System.Collections;
using System.Numerics;
using Engine;
using Vistrel.Conditions;

namespace Yarv;

// What lies over the screen while an event plays: it takes the taps, and points at what the player is to touch.
public sealed partial class EventManager : ISkippableEvent
{
    PanelVisit<PanelEventMask>? mask;
    bool enabledSkip = true;
    bool enabledAuto;

    /// <summary>Hears of each tap that is meant for the event.</summary>
    public event Action? OnClickAction;

    /// <summary>A tap may lead the script on.</summary>
    public bool IsEnabledTouch { get; set; }

    /// <summary>The player has tapped. As long as something is still being written, the tap only ends that.</summary>
    public void OnClickEvent()
    {
        if (playing is null || !IsEnabledTouch)
            return;
        var wasWriting = currentMessage != null && !currentMessage.IsEndDisplayTextAnimation;
        OnClickAction?.Invoke();
        if (!wasWriting)
            ActiveEventTouchTrigger();
    }

    /// <summary>Opens the ways of the script that wait for a tap.</summary>
    public void ActiveEventTouchTrigger()
    {
        if (FindRunner() is not { ActiveNode: { } node })
            return;
        foreach (var way in node.Transitions)
            foreach (var condition in way.Conditions)
                if (condition is EventTouchTrigger { ClickTrigger: false } touch)
                {
                    CleanMessage();
                    touch.ClickTrigger = true;
                    EnabledMask(true);
                }
    }

    /// <summary>Off, taps reach the screens below, and there is nothing to skip.</summary>
    public void EnabledMask(bool enabled)
    {
        if (FindMask() is not { } panel)
            return;
        panel.EnabledSkipButton(enabled && CanSkip);
        panel.EnabledAutoButton(enabled && enabledAuto);
        panel.EnabledMask(enabled);
    }

    public void EnabledSkipButton(bool enabled)
    {
        enabledSkip = enabled;
        UpdateEventButtons();
    }

    public void EnabledAutoButton(bool enabled)
    {
        enabledAuto = enabled;
        UpdateEventButtons();
    }

    /// <inheritdoc cref="PanelEventMask.SetFocusMask"/>
    public void SetUIMask(
        RectTransform rect, Vector3 positionOffset, Vector3 sizeOffset, Vector3 rotationOffset, Vector3 moveOffset, bool isArrow,
        Action? onComplete)
    {
        if (FindMask() is { } panel)
            panel.SetFocusMask(rect, positionOffset, sizeOffset, rotationOffset, moveOffset, isArrow, onComplete);
    }

    /// <inheritdoc cref="PanelEventMask.SetClickEventOnMask"/>
    public void SetClickEventOnMask(bool enable)
    {
        if (FindMask() is { } panel)
            panel.SetClickEventOnMask(enable);
    }

    public void DisableFocusMask()
    {
        if (FindMask() is { } panel)
            panel.DisableFocusMask();
    }

    PanelEventMask? FindMask() => mask?.Panel.Alive();

    void UpdateEventButtons()
    {
        if (FindMask() is not { } panel)
            return;
        panel.EnabledSkipButton(CanSkip);
        panel.EnabledAutoButton(enabledAuto);
    }

    IEnumerator OpenMask()
    {
        mask ??= UIManager.I.ShowPanel<PanelEventMask>(panel =>
        {
            panel.OnClickAction = OnClickEvent;
            panel.OnSkipAction = OnClickSkipButton;
        });
        yield return mask.AttendOpening();
        if (FindMask() is { } opened)
            opened.EnabledMask(true);
        ISkippableEvent.Current = this;
    }

    void CloseMask()
    {
        mask?.Cancel();
        mask = null;
        OnClickAction = null;
        if (ReferenceEquals(ISkippableEvent.Current, this))
            ISkippableEvent.Current = null;
    }
}
