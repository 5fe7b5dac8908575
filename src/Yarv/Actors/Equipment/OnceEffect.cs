using Engine;

namespace Yarv;

/// <summary>An effect of a piece of equipment that flashes when something happens. Some wait ready.</summary>
sealed class OnceEffect
{
    readonly int id;
    readonly Transform? bone;
    readonly int limit;
    int playing;

    public OnceEffect(int id, EquipmentEffectTypeFlag type, Transform? bone, int limit)
    {
        (this.id, Type, this.bone, this.limit) = (id, type, bone, limit);
        EffectManager.I.PreInstantiateAsync(id, limit);
    }

    public EquipmentEffectTypeFlag Type { get; }

    /// <param name="target">Null for the place of the piece.</param>
    public void Play(Transform? target)
    {
        if (playing < limit)
            EffectManager.I.Create(id, target == null ? bone : target, Count);
    }

    public void Cleanup()
    {
        if (!EffectManager.IsValid)
            return;
        for (var i = 0; i < limit; i++)
            EffectManager.I.DestroyAtCacheFromId(id);
    }

    /// <summary>While the effect was loading, more may have been asked for.</summary>
    void Count(EffectController effect)
    {
        playing++;
        effect.OnCache = () => playing--;
        if (playing > limit)
            effect.Cleanup();
    }
}
