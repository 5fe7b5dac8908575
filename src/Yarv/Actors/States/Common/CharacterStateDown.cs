using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A blow that throws the character to the ground. It gets up by itself, or jumps up when few hit points are left.</summary>
public sealed class CharacterStateDown : CharacterStateThrownBase
{
    /// <summary>Of the fall, before which there is no dust.</summary>
    const float LandingShare = 0.65f;

    readonly EffectUtils.LandEffect landEffect = new();
    readonly LyingBody body = new();
    bool isDown;

    public override CharacterStateType Type => CharacterStateType.Down;

    protected override int AnimationId => AnimationID.Dead;

    protected override float PushSpeed => 8.5f;

    protected override float PushDuration => 0.25f;

    public override void OnEnter()
    {
        base.OnEnter();
        isDown = true;
        body.Stand(Owner);
        if (IsUser)
            landEffect.Init(Owner, LandingShare);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        body.Advance(Owner, isDown);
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
        body.Stand(Owner);
    }

    public override bool IsEnableTransition() => Owner.IsGround && (Param.IsPinch || Animation.IsPlaying(AnimationID.Idle));
}
