using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Turns round its place, at the same angle for all players, and hurts the player's own characters at once and then again and again for as
/// long as they touch it.
/// </summary>
public sealed class RotationBar : PlacementObject
{
    /// <summary>The part that turns, with the area in which it hurts.</summary>
    [Stored] public Transform RotateObject;

    int damageValue;
    int hitEffect;
    float checkTime;
    long cycle;
    long offset;

    /// <summary>Seconds since the last hit.</summary>
    public float TimeCount { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<RotationBarParams>();
        (damageValue, hitEffect, checkTime) = (told.Damage, told.HitEffect, told.CheckTime);
        cycle = SharedClock.ToMilliseconds(told.TurnTime);
        offset = SharedClock.ToMilliseconds(told.Lead);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsNoticed() && SharedClock.TryGetPhase(offset, cycle, out var phase))
            RotateObject.Angles = new Vector3(0, 0, (float)(phase / cycle * 360));
    }

    /// <summary>Somebody sees the bar or is near enough to touch it. Otherwise it needn't turn.</summary>
    bool IsNoticed() => TaskCharas!.TaskCharacters.Count > 0 || IsInView;

    /// <summary>Neither state nor picture change what the bar does.</summary>
    public override void ChangeState(PlacementObjectState state, bool sendParams) => MyState = state;

    protected override void OnCreated()
    {
        base.OnCreated();
        TaskCharas!.OnEnterAction = other =>
        {
            if (other.OwnCharacter() != null)
                TimeCount = checkTime;
        };
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (!target.IsOwnCharacter)
            return;
        TimeCount += (float)Clock.Delta;
        if (TimeCount <= checkTime)
            return;
        TimeCount = 0;
        target.Damage(new DamageData(damageValue, this, true, true, ElementType.None, 0)
        {
            HitEffect = hitEffect, Effect = EffectType.Blow,
        });
    }
}
