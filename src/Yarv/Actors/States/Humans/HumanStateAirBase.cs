namespace Yarv;

/// <summary>The character is in the air, where the player still steers it.</summary>
public abstract class HumanStateAirBase : CharacterStateBase<Human>
{
    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        UpdateSpeed();
    }

    protected virtual void UpdateSpeed()
    {
        switch (Param.MoveType)
        {
            case CharacterMoveType.Walk:
                Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Walk);
                break;
            case CharacterMoveType.Run:
                Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Run);
                break;
            case CharacterMoveType.Force:
                Owner.MoveSpeed = 0;
                break;
        }
    }
}
