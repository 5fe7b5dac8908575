using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Frogs and mushrooms forget what else they were asked for during an attack.</summary>
public sealed class FrogMonsterStateSkillAttack : MonsterStateSkillAttack
{
    public override void OnExit(CharacterStateType nextStateType)
    {
        if (Param.SkillId != AttackId)
        {
            Param.SkillId = 0;
            if (Owner.Controller is AIController ai && ai.NowOwnerType == OwnerType.Others)
                Owner.StopMoveToPoint();
        }

        base.OnExit(nextStateType);
    }
}
