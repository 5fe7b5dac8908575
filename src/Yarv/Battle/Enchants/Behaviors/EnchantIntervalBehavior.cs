using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Gives or takes points again and again. Parameter 0 is the time between, in milliseconds; 5 how hit points make one react.</summary>
sealed class EnchantIntervalBehavior(EnchantEffectData data) : EnchantPointsBehavior(data)
{
    double last;

    /// <summary>In seconds.</summary>
    public float Span => this[0] / 1000f;

    /// <summary>The first time comes at once.</summary>
    public override void OnAdd(Character owner, double time) => last = time - Span;

    public override void OnWait(double time) => last = time;

    public override void OnUpdate(Character owner, double time)
    {
        var isHp = Type == EnchantEffectType.Hp;
        if (time - last < Span || owner.IsDead() || !EnchantUtils.IsOwner(owner) || (isHp ? owner.Hp == BaseObject.InvulnerableHp : owner is not Human))
            return;
        last = time;
        Apply(owner);
        if (isHp)
            owner.SetReaction((ReactionType)this[5]);
    }

    public override void Overwrite(int strength) => Strength = strength;
}
