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
            PlayAssociatedEffect(RareEffectId, onComplete: effect => rareEffect = effect);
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

    void RemoveEffect()
    {
        DestroyEffectData(rareEffect);
        rareEffect = null;
    }
}
