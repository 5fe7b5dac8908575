/*
 * Lays a row of spike cells and hurts the player's own character while they are out. The spikes
 * are out only if both the shared clock's phase (isActive) and the object's state (Active) allow
 * it; IsOut joins the two for the damage and for the animators. OnUpdate follows the clock,
 * ChangeState and SwitchCallAction follow the switch, and each calls Show after a change.
 */
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Spikes that come out and go in again, at the same moment for all players, or as a switch wants it.</summary>
public sealed class ActiveDamagePanel : PlacementObject
{
    /// <inheritdoc cref="DamagePanel.BasePanel"/>
    /// <remarks>Its animator shows by <see cref="AnimationID.IsActive"/> whether the spikes are out.</remarks>
    [Stored] public SceneObject BasePanel;

    readonly PanelRow row = new();
    int damageValue;
    int effectId;
    int panelNum;
    float checkTime;
    /// <summary>
    /// Half a cycle in milliseconds. With 2000 the cycle is 4000: the spikes are out while the
    /// phase is below 2000 and in for the rest.
    /// </summary>
    long tickTime;
    long tickOffset;
    /// <summary>
    /// Seconds gathered towards the next hit, counted only while the spikes are out.
    /// </summary>
    float time;
    bool isActive = true;

    public override int IntParamNum => base.IntParamNum + 3;

    public override int FloatParamNum => base.FloatParamNum + 3;

    bool IsOut => isActive && MyState == PlacementObjectState.Active;

    public override RectInt CalcRect(Rect rect, bool isLocal) => PanelRow.Widen(base.CalcRect(rect, isLocal), panelNum);

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<ActiveDamagePanelParams>();
        (damageValue, effectId, checkTime) = (told.Damage, told.HitEffect, told.CheckTime);
        (tickTime, tickOffset) = (SharedClock.ToMilliseconds(told.Phase), SharedClock.ToMilliseconds(told.Lead));
        panelNum = row.Lay(BasePanel, told.Count);
        if (Get<BoxCollider2D>() is { } area)
            area.Size = area.Size with { X = panelNum };
        // Has to be known before Show, so that the animators begin in the phase the clock is in
        // now.
        isActive = IsDangerousNow();
        Show();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsDangerousNow() == isActive)
            return;
        isActive = !isActive;
        Show();
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        // Show must follow the assignment, because IsOut reads MyState. Nothing is sent here,
        // whatever sendParams says.
        MyState = state;
        Show();
    }

    public override void SwitchCallAction(bool switchTask) =>
        ChangeState(MyState == PlacementObjectState.Active ? PlacementObjectState.Wait : PlacementObjectState.Active, false);

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() != null;

    /// <summary>
    /// A full timer makes the first hit fall at the next counted moment instead of after a whole
    /// checkTime. If the spikes are in, it stays full and the hit comes when they are out.
    /// </summary>
    protected override void OnTouchEvent(Collider2D coll) => time = checkTime;

    protected override void OnUpdateToCharacter(Character target)
    {
        if (!target.IsOwnCharacter || !IsOut)
            return;
        time += (float)Clock.Delta;
        if (time <= checkTime)
            return;
        time = 0;
        target.Damage(new DamageData(damageValue, this, true, true, ElementType.None, 0)
        {
            HitEffect = effectId, Effect = EffectType.Blow,
        });
    }

    /// <summary>Without a cycle the spikes stay out.</summary>
    bool IsDangerousNow() => !SharedClock.TryGetPhase(tickOffset, 2 * tickTime, out var phase) || phase < tickTime;

    /// <summary>Each cell has an animator of its own.</summary>
    void Show()
    {
        foreach (var cell in row.Cells)
            if (cell.Get<Animator>() is { } animator)
                animator.Set(AnimationID.IsActive, IsOut);
    }
}
