using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// Where the object's body is, which way it looks, and how it trembles when it is hit.
public abstract partial class BaseObject
{
    /// <summary>In seconds.</summary>
    const float DamageShakeTime = 0.25f;

    const float DamageShakeSize = 0.25f;

    Vector2 colliderCenterOffset;
    float damageShakeTimer;
    float damageShakeSign = 1;

    /// <summary>Size of the body and its colliders, 1 as built.</summary>
    public float BaseScale
    {
        get;
        set
        {
            field = value;
            OnChangeBaseScale();
        }
    } = 1;

    /// <summary>Size as it is only seen.</summary>
    public Vector2 DispScale { get; set; } = Vector2.One;

    public virtual bool IsLeft
    {
        get => Transform.LocalScale.X < 0;
        set => Transform.LocalScale = Transform.LocalScale with { X = MathF.CopySign(Transform.LocalScale.X, value ? -1 : 1) };
    }

    /// <summary>From the object's position to the top of its body.</summary>
    public float ColliderHeight { get; private set; }

    /// <summary>By how much the picture is drawn away from the object's place.</summary>
    public Vector3 PositionOffset { get; private set; }

    public Vector3 WorldDepthOffset { get; set; }

    public Vector3 DamageShakeOffset { get; protected set; }

    /// <summary>Keeps a fallen body out of the wall behind it.</summary>
    public Vector3 LyingOffset { get; set; }

    /// <summary>On the canvas of the interface, as the next ones.</summary>
    public Vector3 CenterPositionUI { get; private set; }

    public Vector3 BalloonPositionUI { get; private set; }

    /// <summary>Null while nothing is under the object.</summary>
    public virtual Vector3? ShadowPositionUI => PositionUI;

    /// <summary>Where the last hit struck; null if that wasn't a certain part.</summary>
    public Vector3? HitPosition =>
        MyColliders is { } all && HitCollisionNum >= 0 && HitCollisionNum < all.Length ? GetCollidersPosition(all[HitCollisionNum]) : null;

    /// <summary>The collider that stands for the whole body; none without colliders.</summary>
    public virtual Collider2D? GetBodyCollider2D() => MyColliders is [var first, ..] ? first : null;

    public override Vector3 GetCenterPosition() => Transform.Position + Turned(colliderCenterOffset);

    /// <summary>Centre of one of the object's colliders.</summary>
    public virtual Vector3 GetCollidersPosition(Collider2D collider) => collider.Transform.Position + Turned(collider.Offset * BaseScale);

    /// <summary>Centre of the collider that is nearest to a point.</summary>
    public Vector3 GetNearColliderCenterPosition(Vector3 pos) =>
        MyColliders is null ? Transform.Position : GetNearCollider(pos, out var centre) != null ? centre : GetCenterPosition();

    /// <summary>What the collider covers that is nearest to a point.</summary>
    public Rect GetNearColliderRect(Vector3 pos)
    {
        var centre = GetCenterPosition().AsVector2();
        if (MyColliders is null)
            return Rect.Around(centre, new Vector2(0.01f));
        return GetNearCollider(pos, out _) is { } near ? near.Bounds : Rect.Around(centre, new Vector2(1, ColliderHeight));
    }

    public virtual Vector3 GetBalloonPosition() => Transform.Position;

    public virtual Vector3 GetQuestCursorPosition() => GetBalloonPosition();

    /// <summary>One of the parts that the object looks up often; none for others.</summary>
    public virtual Transform? GetKeepTransform(string transformName) => null;

    /// <summary>The part of that name, the object's own transform included.</summary>
    public Transform? SearchTransform(string transformName) =>
        GetKeepTransform(transformName) is { } kept ? kept : EngineUtility.SearchTransform(Transform, transformName);

    public override void UpdateUiPosition(CameraManager cameraManager)
    {
        base.UpdateUiPosition(cameraManager);
        CenterPositionUI = ToCanvas(cameraManager, GetCenterPosition(), CenterPositionUI);
        BalloonPositionUI = ToCanvas(cameraManager, GetBalloonPosition(), BalloonPositionUI);
    }

    /// <summary>Measures the body anew; whoever moves or swaps its collider calls it.</summary>
    public void CacheColliderInfo()
    {
        colliderCenterOffset = default;
        ColliderHeight = 0;
        if (GetBodyCollider2D() is not { } body)
            return;
        var distance = (body.Transform.Position - Transform.Position).AsVector2();
        colliderCenterOffset = distance + body.Offset * BaseScale;
        ColliderHeight = distance.Y + body.Bounds.Height;
    }

    protected virtual void OnChangeBaseScale() => CacheColliderInfo();

    protected virtual void PlayDamageShake(DamageData damage) => damageShakeTimer = DamageShakeTime;

    /// <summary>Takes the trembling on by a frame: from side to side, by less each time. False when it is over.</summary>
    protected virtual bool OnUpdateDamageShake()
    {
        if (damageShakeTimer <= 0)
            return false;
        damageShakeTimer -= (float)Clock.Delta;
        damageShakeSign = -damageShakeSign;
        DamageShakeOffset = new Vector3(DamageShakeSize * (damageShakeTimer / DamageShakeTime) * damageShakeSign, 0, 0);
        return true;
    }

    protected virtual void ResetDamageShake()
    {
        damageShakeTimer = 0;
        damageShakeSign = 1;
        DamageShakeOffset = Vector3.Zero;
        WorldDepthOffset = Vector3.Zero;
        LyingOffset = Vector3.Zero;
    }

    protected void UpdatePositionOffset() => PositionOffset = DamageShakeOffset + WorldDepthOffset + LyingOffset;

    /// <summary>Which of the object's colliders an attack has struck: the one that overlaps it most. −1 when all are off.</summary>
    int CheckHitCollisionNo(Collider2D attack)
    {
        var (best, bestGap) = (-1, float.PositiveInfinity);
        var (from, size) = (GetCollidersPosition(attack).AsVector2(), attack.Bounds.Size);
        for (var i = 0; i < MyColliders!.Length; i++)
        {
            var collider = MyColliders[i];
            if (collider == null || !collider.Enabled)
                continue;
            var distance = GetCollidersPosition(collider).AsVector2() - from;
            var gap = distance.Length() - ((size + collider.Bounds.Size) / 2).Length();
            if (gap < bestGap)
                (best, bestGap) = (i, gap);
        }

        return best;
    }

    /// <summary>The later of two that are equally near.</summary>
    Collider2D? GetNearCollider(Vector3 pos, out Vector3 centre)
    {
        Collider2D? near = null;
        var best = float.PositiveInfinity;
        centre = default;
        foreach (var collider in MyColliders ?? [])
        {
            if (collider == null)
                continue;
            var candidate = collider.Transform.Point(new Vector3(collider.Offset, 0));
            var distance = Vector3.DistanceSquared(candidate, pos);
            if (distance <= best)
                (near, best, centre) = (collider, distance, candidate);
        }

        return near;
    }

    Vector3 Turned(Vector2 offset) => new(IsLeft ? -offset.X : offset.X, offset.Y, 0);
}
