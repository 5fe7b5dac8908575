namespace Yarv;

/// <summary>A small monster vanishes at the end of its flight.</summary>
public sealed class MonsterStateDyingCrush() : MonsterStateFlungBase(speed: 8, minAngle: 30, maxAngle: 50)
{
    public override void OnEnter()
    {
        base.OnEnter();
        Stage.IsCheckFloatType = false;
    }

    protected override bool CheckFinish() => !IsFlying;
}
