/*
 * Turns a skill id into a cast followed by a timeline. Setup looks the skill up, SetupAction
 * starts the cast, and OnEndCast begins the timeline when the cast time is over, or at once if
 * there is none. Another player's missing action is loaded first and joins at SetupAction. The
 * visit counter changes on entering and leaving, so a late load can tell whether its visit still
 * lasts.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Casts a skill, then plays its timeline.</summary>
public abstract class CharacterStateSkillBase<T> : CharacterStateActionBase<T> where T : Character
{
    /// <summary>
    /// Shared by the states with the same T, so InSkillRange sets it up right before each search.
    /// </summary>
    static readonly SearchRange Range = new();

    Routine? cast;
    int currentSkillId;
    int visit;

    /// <summary>Of the last skill that there was one for.</summary>
    protected MasterSkill? Skill { get; private set; }

    protected abstract int SkillId { get; }

    protected override int ActionId => Skill?.ActionId ?? 0;

    bool IsSpecialAttack => Skill?.Type == (int)SkillType.EnemySpecialAttack;

    public override void OnEnter()
    {
        visit++;
        base.OnEnter();
        if (IsUser && Owner.DefenseStateController.IsNoHit)
            Owner.DefenseStateController.StopState(DefenseState.NoHit);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        visit++;
        // The routine runs on the CharacterManager, not on this state, and would otherwise begin
        // the timeline after the state was left.
        cast?.Stop();
        cast = null;
        base.OnExit(nextStateType);
        // If skill 5 was played and 7 has been asked for meanwhile, the 7 stays. If it is still 5,
        // it is cleared, or CheckTransition could ask for it again.
        if (Param.SkillId == currentSkillId)
            Param.SkillId = 0;
        Owner.ActionObjectPlayer.ResetHitList();
        if (Owner.CurrentSkill?.Type == (int)SkillType.EnemySpecialAttack)
            Owner.DefenseStateController.SetStateForce(DefenseState.None);
        Owner.CurrentSkill = null;
        if (nextStateType != CharacterStateType.Charge)
            Owner.SkillCastTime = 0;
    }

    public override bool CheckTransition() => SkillId > 0;

    protected virtual bool IsUsableSkill() => true;

    protected override void Setup()
    {
        // Comes first because ActionId is taken from the skill found here.
        SetupSkill(SkillId);
        if (IsUsableSkill())
            base.Setup();
        else
            Finished = true;
    }

    /// <summary>Another player's skill may not be loaded yet; it is played late then.</summary>
    protected override void OnNotFoundAction(int actionId)
    {
        if (Owner.CharacterType == CharacterControlType.OtherUser && actionId > 0)
            PlayLate(actionId);
        else
            base.OnNotFoundAction(actionId);
    }

    /// <summary>
    /// A cast time that the owner already has is kept; otherwise the skill's is taken, in
    /// thousandths of a second: 1500 gives 1.5 seconds.
    /// </summary>
    protected override void SetupAction(ActionObjectInfo info)
    {
        // The charge has been the cast of a special attack.
        if (IsSpecialAttack)
            Owner.SkillCastTime = 0;
        else if (Owner.SkillCastTime <= 0)
            Owner.SkillCastTime = (Skill?.CastTime ?? 0) / 1000f;

        cast?.Stop();
        Owner.FinishFlg = false;
        OnStartCast(info);
        if (Owner.SkillCastTime > 0)
            cast = CharacterManager.I.Run(Cast(info));
        else
            OnEndCast(info);
    }

    protected virtual void OnStartCast(ActionObjectInfo info)
    {
    }

    protected virtual void OnEndCast(ActionObjectInfo info) => Begin(info);

    protected void Begin(ActionObjectInfo info) => base.SetupAction(info);

    protected override bool InSkillRange(BaseObject target)
    {
        if (Skill?.SearchRange is not { } range)
            return false;
        Range.Setup(range, Owner.BaseScale);
        return Range.SearchContains(Owner, target);
    }

    void SetupSkill(int skillId)
    {
        currentSkillId = skillId;
        if (skillId == 0 || Owner.GetSkillModel(skillId) is not { } model)
            return;
        Skill = model;
        Owner.CurrentSkill = model;
    }

    IEnumerator Cast(ActionObjectInfo info)
    {
        yield return Wait.Seconds(Owner.SkillCastTime);
        // Forgotten before the timeline begins, as the routine is at its end and there is nothing
        // left to stop.
        cast = null;
        Owner.SkillCastTime = 0;
        OnEndCast(info);
    }

    void PlayLate(int actionId)
    {
        // Asked in visit 3, the load finds 4 or more if the state was left before it arrived, and
        // is then ignored.
        var asked = visit;
        CharacterManager.I.Run(Owner.LoadAction(actionId, info =>
        {
            if (asked == visit)
                SetupAction(info);
        }));
    }
}
