/*
 * Runs a special skill with separate hooks for every character and for the player's own. OnEnter
 * calls the common hook first and then the user's, which sends the skill to the room. While the
 * action allows it, OnUpdate moves the player's character by the pad.
 */
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A special skill, of which the player's own character tells the room.</summary>
public abstract class HumanStateSendSpecialActionBase : CharacterStateSpecialActionBase<Human>
{
    public override void OnEnter()
    {
        base.OnEnter();
        OnEnterCommon();
        if (IsUser)
            OnEnterUser();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsUser && Param.ActionMoving)
            MoveByInput();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        if (IsUser)
            OnExitUser();
    }

    /// <summary>Takes a request back that the player can't afford.</summary>
    public override bool CheckTransition()
    {
        if (Param.SkillId <= 0)
            return false;
        // Only the character's own special skill is checked for cost; other numbers pass. A
        // refusal clears the request, so it isn't asked again.
        if (Param.SkillId != Owner.GetSpecialSkillId() || Owner.CheckUsableSpecialSkill() == ActionUsableType.Usable)
            return true;
        Param.SkillId = 0;
        return false;
    }

    protected virtual void OnEnterCommon()
    {
    }

    protected virtual void OnEnterUser()
    {
        if (Skill is not null)
            AttackPc.SendSkill(Owner, Skill, Owner.GetPosition2D());
    }

    protected virtual void OnExitUser()
    {
    }

    /// <summary>Towards the pad, wherever the character faces.</summary>
    void MoveByInput()
    {
        var speed = Param.MoveType switch
        {
            CharacterMoveType.Walk => Mover.GetSpeed(SpeedType.Walk),
            CharacterMoveType.Run => Mover.GetSpeed(SpeedType.Run),
            _ => 0,
        };
        // The signs cancel: with a MoveDirection of -1 and the pad to the left, the speed is
        // positive.
        Owner.MoveSpeed = Owner.MoveDirection * (Param.InputLeft ? -speed : speed);
    }
}
