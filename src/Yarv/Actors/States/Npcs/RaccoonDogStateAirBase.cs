namespace Yarv;

/// <summary>In the air it can still be steered.</summary>
public abstract class RaccoonDogStateAirBase : CharacterStateBase<RaccoonDog>
{
    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        UpdateSpeed();
    }

    protected void UpdateSpeed() => Owner.MoveSpeed = Param.MoveType switch
    {
        CharacterMoveType.Walk => Mover.GetSpeed(SpeedType.Walk),
        CharacterMoveType.Run => Mover.GetSpeed(SpeedType.Run),
        CharacterMoveType.Force => 0,
        _ => Owner.MoveSpeed,
    };
}
