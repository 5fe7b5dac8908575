using System;
using System.Numerics;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>The last blow flings the monster back, against its facing.</summary>
/// <param name="speed">Units a second.</param>
/// <param name="minAngle">In degrees above the ground.</param>
public abstract class MonsterStateFlungBase(float speed, float minAngle, float maxAngle) : CharacterStateDying
{
    /// <summary>In seconds.</summary>
    const float Duration = 0.5f;

    float elapsed;
    Vector2 velocity;

    protected bool IsFlying => elapsed < Duration;

    public override void OnEnter()
    {
        base.OnEnter();
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Random.Float(minAngle, maxAngle)));
        velocity = speed * new Vector2(cos, sin);
        elapsed = 0;
        Owner.IsGround = false;
    }

    public override void OnUpdate()
    {
        if (!CanFly())
            Owner.SetForceVelocityX(0);
        else if (IsFlying)
            Fly();
        base.OnUpdate();
    }

    protected virtual bool CanFly() => true;

    /// <summary>From nearly double speed down to a little less than the plain one.</summary>
    void Fly()
    {
        if (elapsed == 0 && !Owner.IsLeft)
            velocity.X = -MathF.Abs(velocity.X);        // only now does it face the blow
        elapsed += (float)Clock.Delta;
        var now = velocity * (1.8f - 2 * MathF.Min(elapsed, Duration));
        Mover.Velocity = now;
        Owner.SetForceVelocityX(IsFlying ? now.X : 0);
    }
}
