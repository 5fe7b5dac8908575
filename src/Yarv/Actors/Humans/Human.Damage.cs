/*
 * Decides who may declare a human dead and what follows from a hit. For the enemy team PreDeath
 * does nothing and SyncDeath carries the death out; for other teams it is the other way round.
 * Damage from attacks is applied here only to enemy-controlled humans, else by the base.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How a human is hurt and falls.</summary>
public sealed partial class Human
{
    public override void UpdateParameterEffect()
    {
        var wasDead = IsDead();
        base.UpdateParameterEffect();
        // Knocks back only at the moment of dying, and not while another knock-back or forced
        // movement is under way.
        if (!wasDead && IsDead() && !MoveController.IsForceVelocityX && CurrentKnockBackRoutine is null or { Ended: true })
            CurrentKnockBackRoutine = CharacterManager.I.Run(KnockBackRoutine(HitBackAttackX > GetCenterPosition().X));
    }

    public override void PlayDamageFlash(Color col)
    {
        if (!(IsUser && LocalPlayer.IsInEvent))
            base.PlayDamageFlash(col);
    }

    /// <summary>An enemy dies by the room's word.</summary>
    public override void PreDeath()
    {
        if (TeamId != TeamID.Enemy)
            base.PreDeath();
    }

    public override void SyncDeath()
    {
        if (TeamId != TeamID.Enemy)
            return;
        Hp = 0;
        // Calls the base directly, since the override above would turn an enemy away.
        base.PreDeath();
    }

    public override void SetDownAction() => SetState(CharacterStateType.Down);

    protected override DamageData? SetObjectDamageData(AttackCollision attack)
    {
        if (CharacterType != CharacterControlType.Enemy)
            return base.SetObjectDamageData(attack);
        var damage = attack.CreateDamageData(this);
        Damage(damage);
        CheckDamageReaction(damage);
        return damage;
    }
}
