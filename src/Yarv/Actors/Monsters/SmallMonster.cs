/*
 * Plays a looping effect on a special monster and holds on to its controller, so that it can be
 * destroyed on death, on return to the cache and before the next setup.
 */
namespace Yarv;

/// <summary>The rare one glitters.</summary>
public sealed class SmallMonster() : GroundMonsterBase(MonsterKind.Small)
{
    EffectController? rareEffect;

    public override void Setup()
    {
        base.Setup();
        RemoveEffect();
        if (IsSpecial)
            PlayAssociatedEffect(Effects.Rare, onComplete: Keep);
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
        // Clears any controller still held, since overwriting it would leave a loop that nothing
        // ends.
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
