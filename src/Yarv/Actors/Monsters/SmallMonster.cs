namespace Yarv;

/// <summary>The rare one glitters.</summary>
public sealed class SmallMonster() : GroundMonsterBase(MonsterKind.Small)
{
    const int RareEffectId = 209;

    EffectController? rareEffect;

    public override void Setup()
    {
        base.Setup();
        RemoveEffect();
        if (IsSpecial)
            PlayAssociatedEffect(RareEffectId, onComplete: Keep);
    }

    public override void SyncDeath()
    {
        base.SyncDeath();
        RemoveEffect();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        RemoveEffect();
    }

    void Keep(EffectController? effect)
    {
        RemoveEffect();
        rareEffect = effect;
        if (effect != null)
            effect.IsLoop = true;
    }

    void RemoveEffect()
    {
        DestroyEffectData(rareEffect);
        rareEffect = null;
    }
}
