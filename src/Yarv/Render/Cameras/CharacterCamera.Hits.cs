/*
 * Hits and story moments move the view through short routines that leave their results in shared
 * state. OnHitAttack filters hits and passes them to AttackHitZoom and Shake; a new zoom or shake
 * stops the routine of its kind that is still running, so two never write the same values. The
 * zoom acts through UpdateScreenSize and the offset in TrackOwner, the shake through shakeOffset,
 * which ShakeNow hands on. SetRotation stands apart and turns the camera at once or by a tween.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

// What a fight does to the view: it comes closer and shakes.
public sealed partial class CharacterCamera
{
    const float AttackZoomRatio = 0.97f;
    const float AttackZoomLimitRatio = 0.7f;
    const float AttackZoomDuration = 0.3f;
    const float AttackZoomOffsetRatio = -0.5f;
    const float AttackZoomResetTimer = 1;
    const float ResetAttackHitZoomDuration = 1;
    const float AttackZoomSettleTime = 1;
    const float HitShakeDuration = 0.2f;

    static readonly Vector2 HitShake = new Vector2(0.6f, 0.5f) * 0.075f;

    Vector2 shakeOffset;
    /// <summary>
    /// Stays set through the wait, the way back and the settle time, so it also serves as the flag
    /// behind IsZoomingAttackHit.
    /// </summary>
    Routine? attackHitZoom;
    Routine? shakeRoutine;
    Tween? rotationTween;

    /// <summary>Hits have drawn the view closer. Backdrops don't go along with that.</summary>
    public bool IsZoomingAttackHit => attackHitZoom is not null;

    /// <summary>A hit of the player's own attack.</summary>
    public void OnHitAttack(BaseObject target, WeaponType weaponType, SkillType skillType, bool shake)
    {
        if (target.TeamId != TeamID.Enemy)
            return;
        if (!weaponType.IsLongRange() && target.CharacterType == CharacterControlType.Enemy)
            AttackHitZoom();
        // The kick grows with the frame rate: 60 frames a second leave it as it is, 120 double it.
        // At 30 or fewer, or while time stands still, there is none.
        var rate = Clock.Delta > 0 ? (float)(1 / Clock.Delta) : 0;
        if (shake && rate > 30)
            Shake(RandomDirection() * HitShake * (rate / 60), HitShakeDuration, false);
    }

    /// <summary>Comes a little closer; some time after the last hit the view goes back.</summary>
    public void AttackHitZoom()
    {
        if (IsZoomingEvent || IsZoomingSkill || GazeBossLocker.IsLocked || !GlobalDataManager.I.SettingManager.EnabledHitZoom)
            return;
        // Starts the wait anew, so a series of hits keeps the view close until a second passes
        // without one.
        attackHitZoom?.Stop();
        // With a normal size of 10, settled hits give 9.7, then about 9.41, and so on down to 7.
        var size = MathF.Max(ZoomedCameraSize * AttackZoomRatio, CurrentCameraSize * AttackZoomLimitRatio);
        UpdateScreenSize(size, AttackZoomDuration, Ease.OutQuad);
        TrackOwner.AttackZoomOffset = TrackOwner.AttackZoomOffset with { Y = AttackZoomOffsetRatio * CurrentCameraSize / size };
        attackHitZoom = Run(ResetAttackHitZoom());
    }

    /// <summary>Ends the zoom where it is.</summary>
    public void StopAttackHitZoomInstantly()
    {
        // The size stays where it is and no way back follows, so a caller that wants another size
        // sets it afterwards.
        attackHitZoom?.Stop();
        attackHitZoom = null;
        TrackOwner.AttackZoomOffset = Vector2.Zero;
    }

    /// <summary>Shakes, unless the player doesn't want it.</summary>
    /// <param name="shakeDiff">How far, in world units.</param>
    /// <param name="isAttenuation">The shaking fades.</param>
    public void Shake(Vector2 shakeDiff, float duration, bool isAttenuation)
    {
        if (GlobalDataManager.I.SettingManager.EnabledShake)
            ShakeEvent(shakeDiff, duration, isAttenuation);
    }

    /// <summary>Shakes whatever the settings say, as a part of a story.</summary>
    public void ShakeEvent(Vector2 shakeDiff, float duration, bool isAttenuation)
    {
        shakeRoutine?.Stop();
        shakeRoutine = Run(ShakeEnumerator(shakeDiff, duration, isAttenuation));
    }

    /// <summary>Turns around the point that the camera looks at.</summary>
    /// <param name="angle">In degrees per axis.</param>
    public void SetRotation(Vector3 angle, float duration)
    {
        rotationTween?.Kill();
        if (duration <= 0)
        {
            Turn(angle);
            return;
        }

        var from = Transform.LocalAngles;
        // Takes the shorter way across a full turn: from 350 to 10 degrees it starts at -10 and
        // turns 20 instead of 340.
        if (MathF.Abs(angle.Y - from.Y + 360) < MathF.Abs(angle.Y - from.Y))
            from.Y -= 360;
        rotationTween = Tween.To(() => from, Turn, angle, duration).On(this);
    }

    /// <summary>
    /// An axis gives nothing while it pushes towards a side where the view is already limited.
    /// </summary>
    protected override Vector3 ShakeNow() => new(
        shakeOffset.X < 0 && IsLimitedLeft || shakeOffset.X > 0 && IsLimitedRight ? 0 : shakeOffset.X,
        shakeOffset.Y < 0 && IsLimitedBottom || shakeOffset.Y > 0 && IsLimitedTop ? 0 : shakeOffset.Y,
        0);

    static Vector2 RandomDirection()
    {
        var (sin, cos) = MathF.SinCos(Random.Float(-MathF.PI, MathF.PI));
        return new Vector2(-sin, cos);
    }

    void Turn(Vector3 angles)
    {
        Transform.LocalAngles = angles;
        var (sin, cos) = MathF.SinCos(angles.Y * MathF.PI / 180);
        // Keeps the distance to the point looked at: with Z at -10, a quarter turn gives (-10, 0,
        // 10), and no turn gives zero.
        RotationOffset = new Vector3(sin, 0, cos - 1) * BasePosition.Z;
    }

    IEnumerator ShakeEnumerator(Vector2 shakeDiff, float duration, bool isAttenuation)
    {
        var step = 0;
        for (var timer = duration; timer > 0; timer -= (float)Clock.Delta, step = (step + 1) % 3)
        {
            // The factor runs 1, 0, -1 from frame to frame, so the view swings evenly around its
            // place.
            shakeOffset = shakeDiff * (1 - step) * (isAttenuation ? timer / duration : 1);
            yield return Wait.EndOfFrame;
        }

        shakeOffset = Vector2.Zero;
    }

    IEnumerator ResetAttackHitZoom()
    {
        yield return Yielders.Get(AttackZoomResetTimer);
        UpdateScreenSize(RestingSize, ResetAttackHitZoomDuration, Ease.Linear);
        var offset = TrackOwner.AttackZoomOffset;
        for (var time = 0f; time < ResetAttackHitZoomDuration; time += (float)Clock.Delta)
        {
            TrackOwner.AttackZoomOffset = offset * (1 - time / ResetAttackHitZoomDuration);
            yield return Wait.EndOfFrame;
        }

        TrackOwner.AttackZoomOffset = Vector2.Zero;
        // Size and offset are back by now, but the zoom counts as running for this time too.
        yield return Yielders.Get(AttackZoomSettleTime);
        attackHitZoom = null;
    }
}
