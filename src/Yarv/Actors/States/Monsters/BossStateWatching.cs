using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A boss that stays where it is and turns its head after its target.</summary>
public abstract class BossStateWatching : CharacterStateGroundBase<Monster>
{
    int watching;

    public override CharacterStateType Type => CharacterStateType.Idle;

    public override void SetCharacter(Character ownerCharacter)
    {
        base.SetCharacter(ownerCharacter);
        Speed = 0;
    }

    public override void OnEnter()
    {
        base.OnEnter();
        Stage.ResetClimbingWallHeight();
        Param.MoveType = CharacterMoveType.Stop;
        watching = AnimationID.Idle;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!Owner.TargetController.HasTargetObject)
            Watch(AnimationID.Idle);
        else if (Owner.TargetController.TryGetTargetCharacter(out var target))
            Watch(DirectionOf(target));
    }

    public override bool CheckTransition() => true;

    /// <summary>The state of the animator that looks at the target.</summary>
    protected abstract int DirectionOf(Character target);

    void Watch(int direction)
    {
        if (direction != watching)
            Animation.PlayAnime(direction, true);
        watching = direction;
    }
}
