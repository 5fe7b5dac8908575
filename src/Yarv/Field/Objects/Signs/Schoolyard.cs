using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The front of the school, with a clock that tells the player's own time, and a door of two wings.</summary>
public sealed class Schoolyard : SpaceBase
{
    /// <summary>Set once the door has opened for the first time, which takes longer.</summary>
    const string OpenedKey = "[PRODUCTION_CLOSE_KEY]";

    const double FirstTime = 2.5;
    const double UsualTime = 0.5;
    const double GlowTime = 1;

    /// <summary>Degrees; at a right angle nothing of a wing would be seen.</summary>
    const float Open = 75;

    /// <summary>Hour, minute, second. Any may be missing.</summary>
    [Stored] public Transform?[] ClockHand = [];

    [Stored] public Transform RightDoor;
    [Stored] public Transform LeftDoor;

    /// <summary>Glows where the party is put together.</summary>
    [Stored] public SpriteRenderer? PartyEditLamp;

    /// <summary>Glows where quests for teams are chosen.</summary>
    [Stored] public SpriteRenderer? KyouryokuLamp;

    [Stored] public SchoolQuestDoor? QuestDoor;

    /// <summary>The school has been presented.</summary>
    public bool IsProductionEnd { get; private set; }

    public override float BaseLeft => -15.5f;

    public override float BaseRight => 15.5f;

    /// <summary>There is no limit upwards and downwards.</summary>
    public override float BaseBottom => int.MinValue;

    public override float BaseTop => -BaseBottom;

    public override float CameraSize => 8;

    /// <summary>Clockwise from twelve, in degrees.</summary>
    public static (float Hour, float Minute, float Second) GetClockAngles(TimeSpan time) =>
        ((float)(time.TotalHours / 12 * 360), (float)(time.Minutes + time.Seconds / 60.0) * 6, time.Seconds * 6);

    public override void Cleanup()
    {
    }

    public void ProductionEnd()
    {
        IsProductionEnd = true;
        if (QuestDoor != null)
            QuestDoor.ProdactionEnd();
    }

    /// <summary>Opens the door or closes it.</summary>
    public void DoorLight(bool active)
    {
        var isFirst = active && Settings.Int(OpenedKey) == 0;
        if (isFirst)
            Settings.Set(OpenedKey, 1);
        var (angle, time) = (active ? Open : 0, isFirst ? FirstTime : UsualTime);
        Turn(RightDoor, angle, time);
        Turn(LeftDoor, -angle, time);
    }

    public void PlayPartyEditLight(bool active) => Glow(PartyEditLamp, active);

    public void KyouryokuLight(bool active) => Glow(KyouryokuLamp, active);

    protected override void OnFirstFrame() => Every(0, 1, SetClock);

    static void Glow(SpriteRenderer? lamp, bool active)
    {
        if (lamp == null)
            return;
        Tween.Kill(lamp);
        lamp.FadeTo(active ? 1 : 0, GlowTime);
    }

    static void Turn(Transform wing, float angle, double time)
    {
        Tween.Kill(wing);
        wing.LocalTurnTo(new Vector3(0, angle, 0), time).Ease(Ease.InOutQuint);
    }

    void SetClock()
    {
        var (hour, minute, second) = GetClockAngles(DateTime.Now.TimeOfDay);
        SetHand(0, hour);
        SetHand(1, minute);
        SetHand(2, second);
    }

    void SetHand(int index, float angle)
    {
        if (index < ClockHand.Length && ClockHand[index] is { } hand)
            hand.LocalAngles = new Vector3(0, 0, -angle);
    }
}
