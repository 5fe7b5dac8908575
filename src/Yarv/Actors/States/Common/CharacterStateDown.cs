using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A blow that throws the character to the ground. It gets up by itself, or jumps up when few hit points are left.</summary>
public sealed class CharacterStateDown : CharacterStateThrownBase
{
    /// <summary>Of the fall, before which there is no dust.</summary>
    const float LandingShare = 0.65f;

    /// <summary>How far a lying body goes behind its place.</summary>
    const float LyingReach = 2.1f;

    /// <summary>Seconds until it lies, or stands again.</summary>
    const float FallTime = 0.4f;

    static readonly Vector2 Waist = new(0, 0.5f);
    static readonly Hit2D[] Walls = new Hit2D[1];

    readonly EffectUtils.LandEffect landEffect = new();
    bool isDown;
    float lyingShare;

    public override CharacterStateType Type => CharacterStateType.Down;

    protected override int AnimationId => AnimationID.Dead;

    protected override float PushSpeed => 8.5f;

    protected override float PushDuration => 0.25f;

    public override void OnEnter()
    {
        base.OnEnter();
        isDown = true;
        lyingShare = 0;
        if (IsUser)
            landEffect.Init(Owner, LandingShare);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        KeepOutOfWall();
        if (!isDown || !Owner.IsGround)
            return;
        landEffect.OnUpdate();
        if (Animation.IsPlaying(AnimationID.Dead))
            return;
        isDown = false;
        Animation.PlayAnime(AnimationID.GetUp, true);
        if (Owner.FacialController is { } face)
            face.EyeMode = CharacterEyeMode.Open;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Animation.PlayAnime(AnimationID.Idle, false);
        Owner.LyingOffset = Vector3.Zero;
    }

    public override bool IsEnableTransition() => Owner.IsGround && (Param.IsPinch || Animation.IsPlaying(AnimationID.Idle));

    /// <summary>Whoever falls with the back to a wall is drawn before it.</summary>
    void KeepOutOfWall()
    {
        lyingShare = System.Math.Clamp(lyingShare + (isDown ? 1 : -1) * (float)Clock.Delta / FallTime, 0, 1);
        var back = new Vector2(-Owner.MoveDirection, 0);
        var isAtWall = Physics2D.Raycast(Owner.GetPosition2D() + Waist, back, LyingReach, CommonLayerMask.StageLayerMask, Walls) > 0;
        var hidden = isAtWall ? LyingReach - Walls[0].Distance : 0;
        Owner.LyingOffset = new Vector3(-back * hidden * lyingShare, 0);
    }
}
