using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Jumps at its target. The rare one has a light behind it.</summary>
public sealed class OrcMonster() : GroundMonsterBase(MonsterKind.Orc)
{
    /// <summary>0 for none.</summary>
    [Stored] public int SpecialEffectId;

    public override void Setup()
    {
        base.Setup();
        IsIgnoreCulling = false;
        BackgroundEffect = null;
        if (!IsSpecial || SpecialEffectId == 0)
            return;
        var point = SearchTransform("EffectPoint");
        EffectManager.I.Create(SpecialEffectId, point == null ? Transform : point!, Vector3.Zero, effect => BackgroundEffect = effect);
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["SetPosition"] = _ => SetDropPos();
        OrderingActionDelegates["AddForce"] = args => JumpAction((float)args[0]);
        OrderingActionDelegates["Landing"] = _ => JumpFallAction();
        OrderingActionDelegates["SetCullingMode"] = args => IsIgnoreCulling = (bool)args[0];
    }

    /// <summary>Takes the pace that brings it down on its target.</summary>
    void SetDropPos() => MoveSpeed = TargetController.TryGetTargetObject(out var target)
        ? MathF.Abs(target.Transform.Position.X - Transform.Position.X)
        : 1;
}
