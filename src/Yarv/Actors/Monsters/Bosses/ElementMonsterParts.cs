using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A part with a mind of its own, which burns in its element. It goes to any boss that has a place for it.</summary>
public sealed class ElementMonsterParts : MonsterPartsBase
{
    const string EffectPoint = "EffectPoint";

    /// <summary>Before its boss.</summary>
    static readonly Vector3 Place = new(0, 0, -1);

    readonly MonsterStateContext context = new(MonsterKind.AttackingParts);

    /// <summary>What is seen about it in each element.</summary>
    [Stored] public WeakEffect[] WeakEffectList = [];

    public override bool IsTargetable => IsActiveParts;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    public override void Setup()
    {
        base.Setup();
        HoldDirection = true;
        if (Array.Find(WeakEffectList, entry => entry.ElementType == AttackElementType) is { BackEffectID: not 0 and var id })
            EffectManager.I.Create(id, SearchTransform(EffectPoint), effect => BackgroundEffect = effect);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        Transform.LocalPosition = Place;
    }

    public override bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        base.MoveToPoint(pos, moveType);
        SetMoveFloatVelocity();
        return true;
    }

    internal override bool FitsOn(BossMonsterBase boss) => true;

    public sealed class WeakEffect
    {
        [Stored] public ElementType ElementType;

        /// <summary>0 for none.</summary>
        [Stored] public int BackEffectID;
    }
}
