using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Waits until a clip of an object has been played, or a part of it. Without the object there is nothing to wait for.</summary>
public sealed class WaitAnimationEnd : EventStateAction
{
    [Stored] public FsmSceneObject Target = new();
    [Stored] public FsmString AnimeName = new();

    /// <summary>The share of the clip that is waited for; from 1 on it is the whole.</summary>
    [Stored] public float CheckNormalizeTime = 1;

    ClipPlayer? player;

    public override void OnSkip()
    {
        if (player != null && player!.Playing(AnimeName.Value))
            player.Time = MathF.Min(CheckNormalizeTime, 1);
        Finish();
    }

    public override void OnUpdate()
    {
        if (player == null || !player!.Playing(AnimeName.Value) || CheckNormalizeTime < 1 && player.Time >= CheckNormalizeTime)
            Finish();
    }

    protected override void OnEnter() => player = Target.Value == null ? null : Target.Value!.Get<ClipPlayer>(Scope.Children);
}
