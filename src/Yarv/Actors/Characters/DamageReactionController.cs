using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Draws whether a hit staggers a character or throws it back. Each time it does, the next becomes less likely.</summary>
public sealed class DamageReactionController(Character owner)
{
    public ReactionLottery StaggerLottery { get; } = ReactionLottery.CreateStaggerLottery();

    public ReactionLottery HitBackLottery { get; } = ReactionLottery.CreateHitBackLottery();

    /// <summary>Off, nobody who has staggered once does so again.</summary>
    public bool IsAutoRecovery { get; set; } = true;

    /// <summary>Forgets all former reactions.</summary>
    public void Initialize()
    {
        StaggerLottery.OnInitializeOwner();
        HitBackLottery.OnInitializeOwner();
    }

    public void OnUpdate()
    {
        if (!IsAutoRecovery)
            return;
        StaggerLottery.OnUpdate();
        HitBackLottery.OnUpdate();
    }

    public void OnDamage(DamageData damage)
    {
        var (stagger, hitBack, _) =
            owner.CharacterType == CharacterControlType.User ? owner.EnchantController.GetResistReactionParam() : default;
        var resistances = owner.CurrentStatus.ResReactions;
        StaggerLottery.Lottery(damage.Stagger, resistances.GetValue(ReactionType.Stagger), stagger);
        HitBackLottery.Lottery(damage.HitBack, resistances.GetValue(ReactionType.HitBack), hitBack);
    }

    public bool IsStagger() => Counts(StaggerLottery);

    public bool IsHitBack() => Counts(HitBackLottery);

    /// <summary>Takes back what the last blow would do.</summary>
    public void Reset(bool stagger, bool hitBack)
    {
        if (stagger)
            StaggerLottery.Reset();
        if (hitBack)
            HitBackLottery.Reset();
    }

    /// <summary>The character reacts now.</summary>
    public void OnDamageReaction()
    {
        if (IsHitBack())
        {
            HitBackLottery.OnAction();
            StaggerLottery.Reset();
        }
        else if (IsStagger())
            StaggerLottery.OnAction();
    }

    /// <summary>The player's own characters react to the effects of hits instead.</summary>
    bool Counts(ReactionLottery lottery) =>
        lottery.IsSucceed && owner.CharacterType != CharacterControlType.User && !owner.DefenseStateController.IsNoReaction;
}
