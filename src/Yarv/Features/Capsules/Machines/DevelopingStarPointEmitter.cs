/*
 * Flies a copy of one hidden image from a world point to a gauge and destroys the copy at the end.
 * Emit chains the tweens on the copy; their update callback lets the shared particle system leave
 * a trail behind it.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Sends a star from a new machine to the gauge of the star capsule.</summary>
public sealed class DevelopingStarPointEmitter : Component
{
    const double TrailInterval = 0.05;

    /// <summary>Where the stars arrive; below the emitter.</summary>
    [Stored] public Transform ToPosition;

    /// <summary>Is copied for each star.</summary>
    [Stored] public Image PointRenderer;

    [Stored] public ParticleSystem Particles;

    public void Emit(Vector3 worldPoint)
    {
        var star = Instantiate(PointRenderer, Transform);
        var (transform, size, nextTrail) = (star.Transform, star.Transform.LocalScale, TrailInterval);
        // The start is a world position, but the flight runs in local space, so ToPosition must
        // have the same parent as the star, which is this Transform.
        transform.Position = worldPoint;
        transform.LocalScale = Vector3.Zero;
        star.Object.Active = true;
        new TweenSequence()
            .Append(transform.ScaleTo(size, 0.1))
            .Append(transform.LocalMoveTo(Axis.X, ToPosition.LocalPosition.X, 0.4).Ease(Ease.InBack))
            .Join(transform.LocalMoveTo(Axis.Y, ToPosition.LocalPosition.Y, 0.4).Ease(Ease.InCubic))
            .Append(star.FadeTo(0, 0.25))
            .Join(transform.ScaleTo(size * 2, 0.25))
            .On(star)
            .OnUpdate(LeaveTrail)
            .OnComplete(() => Destroy(star.Object));

        void LeaveTrail()
        {
            // Each star counts down its own captured nextTrail, so several in flight don't disturb
            // each other's rhythm.
            if ((nextTrail -= Clock.Delta) > 0)
                return;
            Particles.Transform.LocalPosition = transform.LocalPosition;
            Particles.Emit(3);
            nextTrail = TrailInterval;
        }
    }

    protected override void OnCreated() => PointRenderer.Object.Active = false;
}
