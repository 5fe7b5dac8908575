using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster walks, stops at ledges, and asks to climb low walls.</summary>
public class MonsterStateWalk : CharacterStateGroundBase<Monster>
{
    /// <summary>How far ahead a wall counts, in sizes of the monster.</summary>
    const float WallRange = 0.9f;

    public override CharacterStateType Type => CharacterStateType.Walk;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.SetIKActive(false);
        Owner.IsSafetyMove = true;
        Speed = Mover.GetSpeed(SpeedType.Walk);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (Owner.IsGround && Stage.TryGetWallHeightForClimb(WallRange, out _) && Mover.CheckClimbAutoJump())
            Owner.CheckClimbFlg = true;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.IsSafetyMove = false;
    }

    public override bool CheckTransition() => CheckTransitionGround(CharacterMoveType.Walk);
}
