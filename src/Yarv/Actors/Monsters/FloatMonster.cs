/*
 * Steers a hovering monster by setting its float velocity before the shared velocity step, and
 * reports the body centre found on creation as its centre position.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Hovers, and drifts to where it is sent.</summary>
public sealed class FloatMonster : Monster
{
    readonly MonsterStateContext context = new(MonsterKind.Float);
    /// <summary>
    /// Set in OnCreated; GetCenterPosition can't be called before that.
    /// </summary>
    Transform centre = null!;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    public override Vector3 GetCenterPosition() => centre.Position;

    protected override void OnCreated()
    {
        base.OnCreated();
        centre = FindBodyCentre();
    }

    protected override void UpdateVelocity()
    {
        SetMoveFloatVelocity();
        base.UpdateVelocity();
    }
}
