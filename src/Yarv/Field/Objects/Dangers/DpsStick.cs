using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A dummy to train on. From the first blow on it counts what it gets, for some seconds, and shows how much that was.</summary>
public sealed class DpsStick : PlacementObject
{
    const int Endurance = 100_000_000;

    /// <summary>Seconds for which a result stays, and blows don't count.</summary>
    const float EndWaitTime = 2;

    static readonly Vector2 PanelOffset = new(0, 100);
    static readonly Hit2D[] Hits = new Hit2D[1];

    /// <summary>Seconds that are measured.</summary>
    [Stored] public float MaxTime = 10;

    readonly FloatingPanel<PanelDPS> display = new("PanelDPS");
    State state;
    float time;
    float dps;
    int totalDamage;

    enum State
    {
        Wait,
        Playing,
        End,
    }

    /// <summary>Gets the damage a second.</summary>
    public Action<float>? OnComplete { get; set; }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsOverlapValidateRect || LocalPlayer.Hud() is { IsOpened: false })
            display.Close();
        else if (display.Panel != null)
            display.Panel!.Show(state == State.Playing ? time : 0, dps, totalDamage);
        else if (IsWayFree())
            display.Open(static panel => panel.OpenImmediate());
        if (state == State.Wait)
            return;
        time -= (float)Clock.Delta;
        if (time > 0)
            return;
        if (state == State.Playing)
            EndMeasurement();
        else
            state = State.Wait;
    }

    public override bool Damage(DamageData damage)
    {
        base.Damage(damage);
        if (state == State.Wait)
            (state, time, totalDamage) = (State.Playing, MaxTime, 0);
        if (state == State.Playing)
            totalDamage += (int)GetFinalDamageValue(damage);
        return true;
    }

    public override Vector3 GetBalloonPosition() => Transform.Position + new Vector3(0, ColliderHeight, 0);

    public override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        base.OnCameraLateUpdate(cameraManager);
        display.Follow(cameraManager, GetBalloonPosition(), PanelOffset);
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        state = State.Wait;
    }

    public override void FinalForCache()
    {
        display.Close();
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        MaxHp = Endurance;
        base.OnCreated();
    }

    protected override void OnDestroyed()
    {
        display.Release();
        base.OnDestroyed();
    }

    /// <summary>It is no use to whoever stands before a wall that keeps him from it.</summary>
    bool IsWayFree() => LocalPlayer.MainChara() is { } player
        && Physics2D.LineCast(player.GetCenterPosition().AsVector2(), GetCenterPosition().AsVector2(), CommonLayerMask.StageLayerMask, Hits) == 0;

    void EndMeasurement()
    {
        (state, time) = (State.End, EndWaitTime);
        dps = totalDamage / MaxTime;
        OnComplete?.Invoke(dps);
    }
}
