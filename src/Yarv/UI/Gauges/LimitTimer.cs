using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells how long something goes on, in its largest unit. It is hidden for what never ends.</summary>
public sealed class LimitTimer : BehaviourBase
{
    [Stored] public Label TargetText;

    /// <summary>Size of the word before the time.</summary>
    [Stored] public int PrefixSize = 15;

    /// <summary>Runs once, when the time is over.</summary>
    public Action? OnLimit;

    DateTime expiredAt;
    (int Time, string Unit) shown;

    public void Setup(DateTime expiredAt)
    {
        this.expiredAt = expiredAt;
        shown = default;
        Object.Active = TimeManager.HasLimit(expiredAt);
        if (Object.Active)
        {
            TimeManager.I.AddUpdatePerSec(Object, OnUpdatePerSec);
            OnUpdatePerSec();
        }
        else
            TimeManager.I.RemoveUpdatePerSec(Object);
    }

    void OnUpdatePerSec()
    {
        var rest = expiredAt - TimeManager.I.UtcNow();
        if (rest < TimeSpan.Zero)
        {
            TimeManager.I.RemoveUpdatePerSec(Object);
            TargetText.Text = "期限切れ";
            OnLimit?.Invoke();
        }
        else if (rest.Days > 0)
            SetText(rest.Days, "日");
        else if (rest.Hours > 0)
            SetText(rest.Hours, "時間");
        else if (rest.Minutes > 0)
            SetText(rest.Minutes, "分");
        else
            SetText(1, "分以内");
    }

    void SetText(int time, string unit)
    {
        if (shown == (time, unit))
            return;
        shown = (time, unit);
        TargetText.Text = $"<size={PrefixSize}>あと </size>{time}{unit}";
    }
}
