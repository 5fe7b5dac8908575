using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A boss gathers for a great attack at a point of its own.</summary>
public sealed class BossMonsterBaseStateCharge : CharacterStateCharge
{
    protected override Vector3 CirclePosition => Boss.MyEffectPoint != null ? Boss.MyEffectPoint!.Position : base.CirclePosition;

    BossMonsterBase Boss => (BossMonsterBase)Owner;

    public override void OnEnter()
    {
        base.OnEnter();
        Boss.SetUpChargeState();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Boss.FinishChargeState();
    }
}
