/*
 * Keeps one number, health, from which Change works out the gauges, the counters, the blinking and
 * the warning, so that they can't drift apart. Gain and Lose are called by the buttons. The first
 * frame calls Change with 0 to bring the displays to the starting value, and sets clock, timers
 * and profile, which don't follow health.
 */
using System;
using Yarv;

namespace Viewer;

/// <summary>Values that the player can change.</summary>
sealed class ValuePanel : Component
{
    const int Most = 1000;

    [Stored] public StoredValueDisplay Coins = null!;
    [Stored] public StoredValueDisplay Gems = null!;
    [Stored] public Gauge Health = null!;
    [Stored] public Gauge Skill = null!;
    [Stored] public GradationImage Bar = null!;
    [Stored] public ClockWindow DayClock = null!;
    [Stored] public LimitTimer[] Timers = [];
    [Stored] public LabelAndText Profile = null!;
    [Stored] public TweenAction Blinking = null!;
    [Stored] public WarningLine Warning = null!;

    int health = 864;

    public void Gain() => Change(200);

    public void Lose() => Change(-200);

    protected override void OnFirstFrame()
    {
        // Lies below the highest count, 1000 * 24 = 24,000. The starting health of 864 gives
        // 20,736 and is already past it.
        Coins.SetLimitValue(20_000);
        Change(0);
        DayClock.SetTime(9, 45);
        Profile.SetCharasPram("自己紹介", "紙の町で生まれた「ものさし剣士」。\\n好きな食べものは、購買部の焼きそばパンです。");
        Span<double> hours = [30, 3.5, 0.1, 0.005];
        for (var i = 0; i < Timers.Length; i++)
            Timers[i].Setup(TimeManager.I.UtcNow().AddHours(hours[i]));
    }

    void Change(int by)
    {
        health = Math.Clamp(health + by, 0, Most);
        Health.SetValue(health, Most);
        Skill.SetValue(health / 10, Most / 10);
        Bar.FillAmount = (float)health / Most;
        Coins.StartCount(health * 24, 0.5);
        Gems.StartCount(health / 3, 0.5);
        // Four losses from 864 lead to 664, 464, 264 and 64. The blinking starts at 464, below
        // 500, and the warning opens at 64, below 250.
        Blinking.SetActionTiween(health < Most / 2);
        if (health < Most / 4)
            Warning.Open();
        else
            Warning.Close();
    }
}
