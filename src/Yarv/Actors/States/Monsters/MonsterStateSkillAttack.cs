/*
 * Runs one attack of a monster from request to end. OnEnter settles the skill, reports the attack,
 * then moves the request from Param.SkillId to AttackId, so that a later value in Param.SkillId is
 * known to be new. Special attacks also suppress reactions and culling until OnExit. OnUpdate
 * starts the camera blur when BlarMode is raised, and OnExit fades it out.
 */
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster attacks. The client that runs it tells the room.</summary>
public class MonsterStateSkillAttack : CharacterStateSpecialActionBase<Monster>
{
    static readonly Color FlashColour = new(1, 0, 0, 0);

    bool isIgnoreCulling;
    Routine? blur;

    public override CharacterStateType Type => CharacterStateType.SkillAttack;

    /// <summary>What the monster was asked for; a request during the attack is another one.</summary>
    protected int AttackId { get; private set; }

    /// <summary>
    /// Without a skill this is false, so neither OnEnter nor OnExit touches defence and culling.
    /// </summary>
    bool IsSpecialAttack => Skill?.Type == (int)SkillType.EnemySpecialAttack;

    public override void OnEnter()
    {
        // Taken before anything changes the flag, because OnExit puts this value back.
        isIgnoreCulling = Owner.IsIgnoreCulling;
        base.OnEnter();
        Owner.BlarMode = false;
        blur = null;
        Owner.CurrentSkill ??= Skill;
        // With no skill at all the request stays in Param.SkillId, and AttackId remains 0.
        if (Owner.CurrentSkill is null)
            return;

        SendAttackNpc();
        AttackId = Param.SkillId;
        Param.SkillId = 0;
        // Cleared on entry so that one forced request restarts the attack only once.
        Owner.IsFoceAttack = false;
        if (!IsSpecialAttack)
            return;
        Owner.DefenseStateController.SetStateForce(DefenseState.NoReaction);
        Owner.IsIgnoreCulling = true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // A blur that is already set blocks another start, so the tween runs once per attack.
        if (!Owner.BlarMode || blur is not null || !CameraManager.IsValid)
            return;
        SkillBlur.Keep();
        blur = CameraManager.I.Run(CameraManager.I.PlayMonsterSkillTween());
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        if (IsSpecialAttack)
        {
            Owner.DefenseStateController.SetStateForce(DefenseState.None);
            Owner.IsIgnoreCulling = isIgnoreCulling;
        }

        base.OnExit(nextStateType);
        if (blur is not null)
            SkillBlur.FadeOut();
        // Cleared last; a subclass that compares it with Param.SkillId must do so before calling
        // this method.
        AttackId = 0;
    }

    /// <summary>
    /// During an attack only a forced one may follow, which also cuts the current one short through
    /// IsEnableTransition.
    /// </summary>
    public override bool CheckTransition() => Owner.CurrentStateType == Type ? Owner.IsFoceAttack : base.CheckTransition();

    public override bool IsEnableTransition() => base.IsEnableTransition() || Owner.IsFoceAttack;

    protected override void Setup(ActionObjectTable table)
    {
        base.Setup(table);
        if (Owner.TeamId == TeamID.Enemy)
            Owner.PlayActionFlash(FlashColour);
    }

    void SendAttackNpc()
    {
        // Only the client that owns the AI sends. Special attacks are left out, and a missing
        // graph or active node counts like one marked as not synced.
        if (IsSpecialAttack || Owner.MyAIController.Alive() is not { NowOwnerType: OwnerType.Myself } || Owner.MyVistrel.Alive() is not { ActiveNode.IsNoSync: false })
            return;
        LookAtTarget();
        AttackNpc.Send(Owner);
    }
}
