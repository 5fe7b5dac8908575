/*
 * Lays a row of spike cells and hits the player's own character each time checkTime has passed
 * while it stays inside. SetupSaveData prepares the hit data and the collider, OnTouchEvent fills
 * the timer and adapts a percentage to the character, and OnUpdateToCharacter deals the hits.
 */
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Spikes that always stand out. Whoever stays in them is hurt again and again.</summary>
public sealed class DamagePanel : DamagePlacementObjectBase
{
    /// <summary>What a cell looks like; the first one itself.</summary>
    [Stored] public SceneObject BasePanel;

    readonly PanelRow row = new();
    int damageValue;
    int panelNum;
    float checkTime;
    bool isPer;
    float time;

    public override int IntParamNum => base.IntParamNum + 3;

    public override int FloatParamNum => base.FloatParamNum + 1;

    public override RectInt CalcRect(Rect rect, bool isLocal) => PanelRow.Widen(base.CalcRect(rect, isLocal), panelNum);

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<DamagePanelParams>();
        (damageValue, checkTime, isPer) = (told.Damage, told.CheckTime, told.IsPercent);
        SetDamage(damageValue);
        panelNum = row.Lay(BasePanel, told.Count);
        // The collider is 0.4 narrower than the row, so 3 cells give 2.6; the lower bound keeps an
        // empty row from getting a negative width.
        if (Get<BoxCollider2D>() is { } area)
            area.Size = area.Size with { X = System.Math.Max(panelNum - 0.4f, 0) };
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnTouchEvent(Collider2D coll)
    {
        // The share depends on who has come in, so the hit data is made anew at each touch. 10
        // percent of 255 is 25, as the fraction is cut off.
        if (isPer)
            SetDamage((int)(damageValue / 100f * coll.Get<Character>()!.MaxHp));
        // With a full timer the first hit falls at the next counted moment, not a whole checkTime
        // later.
        time = checkTime;
    }

    /// <summary>A hit that the character has avoided is tried again at once.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (!target.IsOwnCharacter || MyState != PlacementObjectState.Active)
            return;
        time += (float)Clock.Delta;
        if (time > checkTime && DamageToTarget(target))
            time = 0;
    }

    void SetDamage(int value) => CreateHitData(value, 0, 0, [(int)GimmickType.Spike]);
}
