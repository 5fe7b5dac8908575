using System;
using System.Numerics;
using Dravik;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Something that was dropped: it jumps up, bounces twice on the ground, hangs for a moment and flies to its place on the HUD.</summary>
public abstract class BouncingFlier : CacheableObject
{
    const float Gravity = -40;
    const int Bounces = 2;

    /// <summary>Seconds on the HUD; the first of them it hangs still.</summary>
    const float HudTime = 0.75f;

    const float FlyTime = 0.5f;

    /// <summary>Above the ground, or else the feet of who picks it up.</summary>
    const float GroundHeight = 0.25f;

    static readonly Hit2D[] Ground = new Hit2D[1];

    Character? catcher;
    Action? onComplete;
    Vector3 velocity;
    Vector3 place;
    float ground;
    float timer;
    int boundCount;

    /// <summary>It is on the HUD and no longer in the field.</summary>
    protected bool IsOnHud => boundCount == 0;

    public override void InitForDecache()
    {
        base.InitForDecache();
        Object.SetLayer(LayerID.Default, children: true);
        boundCount = Bounces;
    }

    protected void Launch(Vector3 from, Character argCatcher, Action? argOnComplete)
    {
        (place, catcher, onComplete) = (from, argCatcher, argOnComplete);
        Transform.Position = from;
        ground = argCatcher.Transform.Position.Y + GroundHeight;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Random.Float(-15, 15)));
        velocity = new Vector3(-sin, cos, 0) * (12 + Random.Float(0, 5));
    }

    protected override void OnFrame()
    {
        if (!IsOnHud)
            Bounce((float)Clock.Delta);
        else
            Fly((float)Clock.Delta);
    }

    /// <summary>In the world of the interface; null if there is nowhere to go.</summary>
    protected abstract Vector3? FindEnd();

    /// <summary>It moves from the field to the HUD.</summary>
    protected virtual void OnEnterHud()
    {
    }

    /// <summary>It has arrived and goes back to its pool.</summary>
    protected virtual void OnCatch()
    {
        PreloadSoundHolder.I.Play(Cues.CoinCaught);
        var told = onComplete;
        onComplete = null;
        told?.Invoke();
        Cache();
    }

    void Bounce(float seconds)
    {
        velocity.Y += Gravity * seconds;
        if (velocity.Y < 0 && CharacterStageHitCheck.RaycastCenterToGround(place.AsVector2(), Ground))
            ground = Ground[0].Point.Y + GroundHeight;
        place += velocity * seconds;
        if (place.Y < ground && velocity.Y < 0)
        {
            place.Y = ground;
            velocity.Y *= -0.5f;
            if (--boundCount == 0)
                EnterHud();
        }

        Transform.Position = place;
    }

    void EnterHud()
    {
        timer = HudTime;
        place = FieldToHud.Point(place);
        Transform.LocalScale *= FieldToHud.Scale;
        Object.SetLayer(LayerID.UI, children: true);
        OnEnterHud();
    }

    void Fly(float seconds)
    {
        timer -= seconds;
        if (catcher == null || FindEnd() is not { } end || timer <= 0)
        {
            OnCatch();
            return;
        }

        var rest = System.Math.Clamp(timer / FlyTime, 0, 1);
        Transform.Position = Vector3.Lerp(place, end, MathF.Pow(1 - rest, 3));
    }
}
