using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A raccoon goes on walking when it is hit, but doesn't get on while it shows it.</summary>
public sealed class RaccoonMonsterStateWalk : MonsterStateWalk
{
    public override void OnUpdate()
    {
        var isHit = ((RaccoonMonster)Owner).DamageReaction;
        if (isHit || Mover.IsForceVelocityX)
            Hold(isHit);
        if (!isHit)
            base.OnUpdate();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Hold(false);
    }

    void Hold(bool on)
    {
        Mover.IsForceVelocityX = on;
        Mover.ForceVelocityX = 0;
    }
}
