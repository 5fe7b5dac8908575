using Engine;

namespace Yarv;

/// <summary>A switch that the player strikes.</summary>
public sealed class AttackHitSwitch : HitSwitch
{
    /// <summary>Seconds in which further blows don't count.</summary>
    const float CoolDownTime = 2;

    static readonly int Struck = Crc32.Of("IsHit");

    float time;

    /// <summary>Nobody turns to a switch that no blow moves any more.</summary>
    public override bool IsTargetable
    {
        get => base.IsTargetable && MyVistrel.Alive() is not { ActiveNode.Transitions: [] };
        set => base.IsTargetable = value;
    }

    protected override bool IsHit => time > 0;

    /// <summary>Each blow of the player moves the switch.</summary>
    public override bool Damage(DamageData damage)
    {
        if (damage.Attacker.Alive() is not { IsOwnCharacter: true })
            return false;
        if (MyAnimator != null)
            MyAnimator.Set(Struck, true);
        if (time > 0)
            return false;
        base.Damage(damage);
        time = CoolDownTime;
        TellGraph();
        return true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (time <= 0)
            return;
        time -= (float)Clock.Delta;
        if (time <= 0)
            TellGraph();
    }

    public override void FinalForCache()
    {
        time = 0;
        base.FinalForCache();
    }
}
