using System;
using Dravik;

namespace Yarv;

/// <summary>What a fish is about.</summary>
public abstract class FishStateBase : State<Fish>
{
    protected Lure Lure => Owner.Lure;

    /// <summary>To the lure, along the water.</summary>
    protected float Distance => MathF.Abs(Lure.X - Owner.X);

    protected bool SeesFood => Lure.IsEatable && Distance <= Owner.SightRange;

    /// <summary>Runs when the fish has come into the state.</summary>
    public abstract void Init();

    public override void Exit(IState<Fish>? next)
    {
    }

    protected void SwimToLure() => Owner.VelocityX = MathF.Sign(Lure.X - Owner.X) * Owner.DefaultVelocityX * 2;
}
