/*
 * Counts down the time before an enemy's skill and then switches to the attack. OnEnter fixes the
 * skill and its time, and for a special attack shows the effects and makes the enemy ignore blows.
 * OnUpdate runs the clock, but starts the attack only once the break gauge has been set up. OnExit
 * clears the effects and the armour, and either hands the skill on to the attack or drops it. The
 * visit counter ties effects that are created late to the charge that asked for them.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// An enemy winds up for its special attack. Whoever breaks its armour in time prevents it. Only the client that runs the enemy decides
/// that the time is up.
/// </summary>
public class CharacterStateCharge : CharacterStateBase<Character>
{
    static readonly Color RestingGauge = new(0.5f, 0.5f, 0.5f);

    MasterSkill? skill;
    int skillId;
    float castTime;
    /// <summary>
    /// Means that the gauge was due, even if the owner has none to show. Until it is set, the end
    /// of the time starts no attack.
    /// </summary>
    bool isBreakGauge;
    int visit;
    EffectController? chargeEffect;
    ChargeCircle? circle;

    public override CharacterStateType Type => CharacterStateType.Charge;

    /// <summary>Where the circle of the charge closes in.</summary>
    protected virtual Vector3 CirclePosition => EffectPosition;

    Vector3 EffectPosition => Owner.GetCenterPosition();

    bool IsSpecialAttack => skill?.Type == (int)SkillType.EnemySpecialAttack;

    /// <summary>
    /// True on the client that itself controls the enemy's AI.
    /// </summary>
    bool IsRunHere => Owner.Controller is AIController ai && ai.NowOwnerType == OwnerType.Myself;

    public override void OnEnter()
    {
        visit++;
        base.OnEnter();
        // Kept apart from Param, so that OnExit can restore the id for the attack if it was
        // cleared during the charge.
        skillId = Param.SkillId;
        skill = Owner.GetSkillModel(skillId);
        // A time already set on the owner wins. Otherwise 2500 in the skill gives 2.5 seconds, and
        // a missing skill gives 0.
        castTime = Owner.SkillCastTime > 0 ? Owner.SkillCastTime : (skill?.CastTime ?? 0) / 1000f;
        isBreakGauge = false;
        if (IsSpecialAttack)
        {
            Owner.DefenseStateController.SetStateForce(DefenseState.NoReaction);
            // Without armour nothing is shown yet and isBreakGauge stays false, so the attack
            // waits until OnUpdate sees armour above 1.
            if (IsRunHere && Owner.ChargeArmor == 0)
                return;
            if (castTime > 0)
                WindUp();
        }

        if (IsRunHere || Owner.ChargeArmor > 1)
            ShowBreakGauge();
        if (Owner.HpGauge != null)
            Owner.HpGauge!.SetGaugeBarColor(RestingGauge);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Without skill data there is nothing to attack with, so the charge is given up.
        if (skill is null)
        {
            Owner.SetState(CharacterStateType.Idle);
            return;
        }

        // The armour may have come later than the charge.
        if (!isBreakGauge && Owner.ChargeArmor > 1)
            ShowBreakGauge();
        if (Owner.IsArmorCheck && Owner.ChargeArmorMax > 0)
            circle?.ShowArmor((float)Owner.ChargeArmor / Owner.ChargeArmorMax);

        // Runs on while the gauge is still missing, so a gauge that comes late starts with the
        // time that is really left.
        castTime -= (float)Clock.Delta;
        if (!isBreakGauge)
            return;
        if (Owner.BreakGauge != null)
            Owner.BreakGauge!.UpdateCastTimeSec(castTime);
        if (castTime <= 0)
            Owner.SetState(CharacterStateType.SkillAttack);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        visit++;
        base.OnExit(nextStateType);
        if (IsSpecialAttack && BattleSceneManager.IsValid)
            EffectManager.I.Create(Effects.Released, EffectPosition, Quaternion.Identity);
        RemoveEffects();
        Owner.ChargeArmor = 0;
        Owner.IsArmorCheck = false;
        // The attack takes over the skill id, the cast time and the defence state. With any other
        // successor the charge was broken off, and all three are reset.
        if (nextStateType != CharacterStateType.SkillAttack)
        {
            Param.SkillId = 0;
            Owner.SkillCastTime = 0;        // or the next attack would wait as long
            Owner.DefenseStateController.SetStateForce(DefenseState.None);
        }
        else if (Param.SkillId == 0)
            Param.SkillId = skillId;

        if (Owner.BreakGauge != null)
            Owner.BreakGauge!.SetVisible(false);
        if (Owner.HpGauge != null)
            Owner.HpGauge!.SetGaugeBarColor(new Color(1, 0, 0));
    }

    /// <summary>It is entered where the skill is chosen.</summary>
    public override bool CheckTransition() => false;

    /// <summary>What is seen and heard of the charge.</summary>
    protected virtual void SetUpDpsActionSet()
    {
        Attach(Effects.Gathering, EffectPosition, effect => chargeEffect = effect);
        Attach(Effects.Circle, CirclePosition, effect =>
        {
            // The effect may arrive some frames later; the circle then gets the time left at that
            // moment, not the full one.
            circle = new ChargeCircle(effect, castTime);
            Owner.SESoundSource?.Play(Cues.CircleAppears);
        });
        Animation.PlayAnime(AnimationID.Charge, false);
    }

    protected virtual void RemoveEffects()
    {
        EffectManager.I.Destroy(chargeEffect);
        EffectManager.I.Destroy(circle?.Effect);
        chargeEffect = null;
        circle = null;
    }

    /// <summary>Shows an effect in the owner's size. One that comes when the charge is over goes back at once.</summary>
    protected void Attach(int id, Vector3 place, Action<EffectController> onCreated)
    {
        // Remembered now and compared when the effect arrives, since leaving or entering changes
        // the counter.
        var asked = visit;
        EffectManager.I.Create(id, place, Quaternion.Identity, effect =>
        {
            if (asked != visit)
            {
                EffectManager.I.Destroy(effect);
                return;
            }

            (effect.LocalScale, effect.IsLoop) = (Owner.Transform.LocalScale, true);
            onCreated(effect);
        });
    }

    void WindUp()
    {
        // An armour of 1 is still below what ShowBreakGauge is called for, so the other clients
        // wait for a larger value.
        if (!IsRunHere && Owner.ChargeArmor == 0)
            Owner.ChargeArmor = 1;
        SetUpDpsActionSet();
        if (Owner is Human)
            Owner.CurrentSkill = skill;
        // Sent from one client only, or each one that shows the charge would report it again.
        if (IsRunHere)
            AttackNpc.Send(Owner);
    }

    void ShowBreakGauge()
    {
        // Set before the test for a gauge, so that an owner without one can still finish its
        // charge.
        isBreakGauge = true;
        if (Owner.BreakGauge == null)
            return;
        var gauge = Owner.BreakGauge;
        gauge.SetNeverVisible(true);
        gauge.SetUpGaugeData(Owner.ChargeArmor, Owner.ChargeArmorMax);
        if (skill is not null)
            gauge.SetSkillNameData(skill.Desc, castTime);
    }
}
