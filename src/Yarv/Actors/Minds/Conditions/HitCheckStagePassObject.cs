using Engine;
using Vistrel.Actions.YarvCharacter;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The bouncing rabbit has touched something, or left its territory. It is sent on at once.</summary>
public sealed class HitCheckStagePassObject : CharacterCondition
{
    /// <summary>It can still touch what it came from.</summary>
    const float StartTime = 0.01f;

    /// <summary>Seconds on the way, counted by <see cref="HitFrameCounter"/>.</summary>
    [Stored] public FsmFloat HitFrameCount = new();

    /// <inheritdoc cref="BoundMovePointSet.ActionInt"/>
    [Stored] public FsmInt ActionInt = new();

    [Stored] public FsmInt BoundCnt = new();

    bool hasStarted;

    protected override void OnEnter(Character chara) => hasStarted = false;

    protected override bool Validate(Character chara)
    {
        if (!hasStarted)
        {
            hasStarted = HitFrameCount.Value > StartTime;
            return false;
        }

        if (chara is not RabbitMonster rabbit
            || !(rabbit.StageHitCheck.IsHitWall || rabbit.IsGround || rabbit.IsHitStagePassObject() || rabbit.CheckTerritory()))
            return false;
        BoundMovePointSet.Bounce(rabbit, ActionInt, BoundCnt);
        return true;
    }
}
