using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Keeps the one defence state that counts. Forced states last until the next change; of timed ones, the latest that still runs counts.
/// </summary>
public sealed class DefenseStateController
{
    readonly List<(DefenseState State, Routine Timer)> timers = new(3);
    DefenseState currentState;

    /// <summary>What counts while nothing asks for a defence. Those who never stagger have <see cref="DefenseState.NoReaction"/>.</summary>
    public DefenseState Resting
    {
        get;
        set
        {
            field = value;
            SetStateForce(DefenseState.None);
        }
    }

    public bool IsGurad => currentState == DefenseState.Guard;

    public bool IsNoHit => currentState == DefenseState.NoHit;

    public bool IsAvoidDamage => currentState == DefenseState.AvoidDamage;

    public bool IsCounter => currentState == DefenseState.Counter;

    /// <summary>In the state <see cref="DefenseState.Invincible"/>.</summary>
    public bool IsInvisible => currentState == DefenseState.Invincible;

    /// <summary>Hits cost less than they could, if anything.</summary>
    public bool IsCutDamage => currentState is DefenseState.Guard or DefenseState.Invincible or DefenseState.Counter;

    public bool IsNoDamage => currentState is DefenseState.Invincible or DefenseState.NoHit;

    /// <summary>Whoever defends in any way doesn't stagger.</summary>
    public bool IsNoReaction => currentState != DefenseState.None;

    /// <summary>The player whose character this is watches an event and can't defend it.</summary>
    public static bool IsNoHitInEvent(BaseObject target)
    {
        UserBase? user = target.CharacterType switch
        {
            CharacterControlType.User => LocalPlayer.User(),
            CharacterControlType.OtherUser when target is Character character => UserManager.I.FindUser(character),
            _ => null,
        };
        return user != null && user.IsEvent;
    }

    public bool IsHit(MasterSkill? skill, bool isHeal) => IsHit((SkillType)(skill?.Type ?? 0), isHeal);

    public bool IsHit(SkillType skillType, bool isHeal) => currentState switch
    {
        DefenseState.NoHit => false,
        DefenseState.AvoidDamage => isHeal || skillType == SkillType.EnemySpecialAttack,
        _ => true,
    };

    /// <summary>Ends all timed states too.</summary>
    public void SetStateForce(DefenseState state)
    {
        foreach (var (_, timer) in timers)
            timer.Stop();
        timers.Clear();
        currentState = state == DefenseState.None ? Resting : state;
    }

    /// <param name="duration">In seconds. <see cref="float.MaxValue"/> lasts until <see cref="StopState"/>.</param>
    public void SetStateTimer(DefenseState state, float duration)
    {
        StopState(state);
        currentState = state;
        timers.Add((state, CharacterManager.I.Run(EndLater(state, duration))));
    }

    /// <summary>Ends a timed state before its time. Forced ones stay.</summary>
    public void StopState(DefenseState state)
    {
        var index = timers.FindIndex(entry => entry.State == state);
        if (index < 0)
            return;
        timers[index].Timer.Stop();
        Remove(state);
    }

    IEnumerator EndLater(DefenseState state, float duration)
    {
        yield return Wait.Seconds(duration);
        Remove(state);
    }

    void Remove(DefenseState state)
    {
        timers.RemoveAll(entry => entry.State == state);
        currentState = timers is [.., var latest] ? latest.State : Resting;
    }
}
