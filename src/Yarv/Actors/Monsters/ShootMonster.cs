/*
 * Opens the core when the effect asked for by PlayCoreEffect arrives, and closes it in
 * ChargeStamina, which also fills the stamina. Both go through ClearCoreEffect, so that one
 * looping effect at most is held.
 */
using System.Numerics;

namespace Yarv;

/// <summary>Opens its core to shoot. That takes all its stamina, and until it has rested, the core can be hit.</summary>
public sealed class ShootMonster() : GroundMonsterBase(MonsterKind.Shoot)
{
    EffectController? coreEffect;

    public float StaminaCount { get; set; }

    /// <summary>
    /// Half of MaxHp at the time of reading: 200 gives 100. StaminaCount does not follow later
    /// changes.
    /// </summary>
    public float StaminaCountMax => MaxHp * 0.5f;

    public bool IsOpenCore { get; set; }

    public override void Setup()
    {
        base.Setup();
        ChargeStamina();
    }

    public override void Death()
    {
        ChargeStamina();
        base.Death();
    }

    public override void FinalForCache()
    {
        ClearCoreEffect();
        base.FinalForCache();
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["PlayCoreEffect"] = args => PlayCoreEffect((float)args[0], (float)args[1]);
        // Removes only the effect; the core stays open until ChargeStamina.
        OrderingActionDelegates["EndCoreEffect"] = _ => ClearCoreEffect();
        OrderingActionDelegates["ChargeStamina"] = _ => ChargeStamina();
    }

    void PlayCoreEffect(float x, float y)
    {
        ClearCoreEffect();
        PlayEffect(Effects.OpenCore, "", new Vector3(x, y, 0), effect =>
        {
            // Another request may have stored its effect since the call; it would loop on with
            // nobody holding it.
            ClearCoreEffect();
            coreEffect = effect;
            if (effect != null)
                effect.IsLoop = true;
            IsOpenCore = true;
            StaminaCount = 0;
        });
    }

    void ClearCoreEffect()
    {
        DestroyEffectData(coreEffect);
        coreEffect = null;
    }

    void ChargeStamina()
    {
        ClearCoreEffect();
        IsOpenCore = false;
        StaminaCount = StaminaCountMax;
    }
}
