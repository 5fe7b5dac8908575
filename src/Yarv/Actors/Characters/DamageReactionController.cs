using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Draws whether a hit staggers a character or throws it back. Each time it does, the next becomes less likely.</summary>
public sealed class DamageReactionController(Character owner)
{
    readonly ReactionLottery staggerLottery = ReactionLottery.CreateStaggerLottery();
    readonly ReactionLottery hitBackLottery = ReactionLottery.CreateHitBackLottery();

    /// <summary>Off, nobody who has staggered once does so again.</summary>
    public bool IsAutoRecovery { get; set; } = true;

    /// <summary>Forgets all former reactions.</summary>
    public void Initialize()
    {
        staggerLottery.OnInitializeOwner();
        hitBackLottery.OnInitializeOwner();
    }

    public void OnUpdate()
    {
        if (!IsAutoRecovery)
            return;
        staggerLottery.OnUpdate();
        hitBackLottery.OnUpdate();
    }

    public void OnDamage(DamageData damage)
    {
        var (stagger, hitBack, _) =
            owner.CharacterType == CharacterControlType.User ? owner.EnchantController.GetResistReactionParam() : default;
        var resistances = owner.CurrentStatus.ResReactions;
        staggerLottery.Lottery(damage.Stagger, resistances.GetValue(ReactionType.Stagger), stagger);
        hitBackLottery.Lottery(damage.HitBack, resistances.GetValue(ReactionType.HitBack), hitBack);
    }

    public bool IsStagger() => Counts(staggerLottery);

    public bool IsHitBack() => Counts(hitBackLottery);

    /// <summary>Takes back what the last blow would do.</summary>
    public void Reset(bool stagger, bool hitBack)
    {
        if (stagger)
            staggerLottery.Reset();
        if (hitBack)
            hitBackLottery.Reset();
    }

    /// <summary>The character reacts now.</summary>
    public void OnDamageReaction()
    {
        if (IsHitBack())
        {
            hitBackLottery.OnAction();
            staggerLottery.Reset();
        }
        else if (IsStagger())
            staggerLottery.OnAction();
    }

    /// <summary>The player's own characters react to the effects of hits instead.</summary>
    bool Counts(ReactionLottery lottery) =>
        lottery.IsSucceed && owner.CharacterType != CharacterControlType.User && !owner.DefenseStateController.IsNoReaction;
}
