namespace Yarv;

/// <summary>Behind its guard the monster advances at a run.</summary>
public sealed class HeavytleStateWalk : MonsterStateWalk
{
    public override void OnEnter()
    {
        base.OnEnter();
        if (((Heavytle)Owner).IsGuardFlg)
            Speed = Mover.GetSpeed(SpeedType.Run);
    }
}
