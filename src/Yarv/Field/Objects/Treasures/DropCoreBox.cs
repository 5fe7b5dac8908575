/*
 * Runs a dropped capsule as a small state machine: SetupDrop starts it in Pop, OnUpdate moves it
 * through Fly until Land sets it to Idle, and Open ends it. Open is reached from OnTriggerBegin,
 * when the catcher or one of the catcher's attacks meets a resting box, or from OnUpdate, when
 * openTimer runs out in either earlier state. Boxes are cached and set up anew, so FinalForCache
 * drops the callbacks and makes pictures still loading stale. ActiveBoxes and the quest manager's
 * DropCoreCount are shared with others, so a box that leaves must take itself out of both.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>
/// A capsule that was dropped for one character. It jumps up, bounces, and lies there until that character touches or strikes it, or until its
/// time is over.
/// </summary>
public sealed class DropCoreBox : PlacementObject
{
    const float Gravity = -30;
    const float LaunchSpeed = 12;
    const float Bounce = -0.6f;
    const int Landings = 2;

    /// <summary>Seconds after which the box opens by itself.</summary>
    const float OpenTime = 30;

    const int OpenVoice = 45;
    const float OutlineSize = 2;

    static readonly Hit2D[] Hits = new Hit2D[1];

    [Stored] public Transform CapsuleRotator;

    /// <summary>The model, whose renderers wear the capsule's picture.</summary>
    [Stored] public SceneObject Capsule;

    [Stored] public SpriteRenderer Shadow;

    readonly List<Renderer> renderers = [];
    readonly PropertyBlock materialPropertyBlock = new();
    AssetRef<Texture>? capsuleTexture;
    Character? catcher;
    Action<Vector3>? onOpen;
    Action? onComplete;
    Vector3 velocity;
    Vector3 movePos;
    State state;
    int boundCount;
    int drop;
    float rotZ;
    float rotY;
    float openTimer;
    bool isWaiting;

    public enum State
    {
        /// <summary>It flies and bounces.</summary>
        Pop = 0,

        /// <summary>It lies still and can be opened.</summary>
        Idle = 1,

        Open = 2,
    }

    /// <summary>Those that lie still. Who looks for targets finds them here.</summary>
    public static List<DropCoreBox> ActiveBoxes { get; } = new(2);

    public bool IsOpen => state == State.Open;

    public override bool IsTargetable
    {
        get => base.IsTargetable && state == State.Idle;
        set => base.IsTargetable = value;
    }

    /// <param name="argCatcher">Only this character can open the box.</param>
    /// <param name="argOnOpen">Gets the middle of the box.</param>
    public void SetupDrop(
        int coreId, CoreRare rare, Vector3 position, Character argCatcher, Action<Vector3>? argOnOpen = null, Action? argOnComplete = null)
    {
        (catcher, onOpen, onComplete) = (argCatcher, argOnOpen, argOnComplete);
        // The launch leans up to 20 degrees to either side of straight up: at 0 the velocity is
        // (0, 12), at 20 about (-4.1, 11.3).
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Random.Float(-20, 20)));
        velocity = new Vector3(-sin, cos, 0) * LaunchSpeed;
        (movePos, Transform.Position, Transform.LocalScale) = (position, position, Vector3.One);
        (state, boundCount, rotZ, rotY, openTimer) = (State.Pop, Landings, 0, 0, OpenTime);
        SetWaiting(true);
        SetEnabledColliders(false);
        Dress(coreId, rare);
    }

    /// <summary>
    /// The timer also runs in flight, so a box that finds no ground still opens after 30 seconds.
    /// At rest the capsule keeps 80 percent of its turn per frame and so rights itself: 90 degrees
    /// become 72, then 57.6.
    /// </summary>
    public override void OnUpdate()
    {
        base.OnUpdate();
        var seconds = (float)Clock.Delta;
        if (state == State.Pop)
            Fly(seconds);
        else if (state == State.Idle)
            CapsuleRotator.LocalRotation = Quaternion.Slerp(Quaternion.Identity, CapsuleRotator.LocalRotation, 0.8f);
        openTimer -= seconds;
        if (openTimer <= 0 && state != State.Open)
            Open(isByCatcher: false);
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        ActiveBoxes.Remove(this);
        SetWaiting(false);
        (catcher, onOpen, onComplete) = (null, null, null);
        drop++;
    }

    /// <summary>Attacks open the box, and never harm it.</summary>
    public override void OnTriggerEnterDamage(Collider2D collider)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Capsule.GetAll(Scope.Children, renderers);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        OutlineController ??= new PlacementObjectOutlineController(this, OutlineSize);
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        base.OnTriggerBegin(other);
        // Without the null check, a collider that has no character would match a missing catcher,
        // as both are null.
        if (state == State.Idle && catcher != null && IsFromCatcher(other))
            Open(isByCatcher: true);
    }

    protected override void OnDestroyed()
    {
        ActiveBoxes.Remove(this);
        SetWaiting(false);
        capsuleTexture?.Release();
        base.OnDestroyed();
    }

    /// <summary>Quests count it as one that the player still has to open.</summary>
    void SetWaiting(bool value)
    {
        // isWaiting tells whether this box is in the count, so Open, FinalForCache and OnDestroyed
        // can each pass false and the count still falls by just one.
        if (value == isWaiting || !GlobalDataManager.IsValid)
            return;
        isWaiting = value;
        GlobalDataManager.I.QuestManager.DropCoreCount += value ? 1 : -1;
    }

    /// <summary>
    /// An attack is judged by who made it; a collider that is no attack is judged by its own
    /// character.
    /// </summary>
    bool IsFromCatcher(Collider2D other) =>
        other.Get<AttackCollision>() is { } attack ? ReferenceEquals(attack.Attacker, catcher) : ReferenceEquals(other.Get<Character>(), catcher);

    /// <summary>The capsule appears with its picture.</summary>
    void Dress(int coreId, CoreRare rare)
    {
        ShowCapsule(false);
        // The number marks this request. A picture that arrives after the box was cached or
        // dropped again finds another number and is released, not worn.
        var asked = ++drop;
        IconManager.LoadCapsuleTexture(coreId, rare, arrived =>
        {
            if (arrived is null || this == null || asked != drop)
            {
                arrived?.Release();
                return;
            }

            // The last drop's picture is held until its successor is here, so OnDestroyed has at
            // most one to release.
            capsuleTexture?.Release();
            capsuleTexture = arrived;
            materialPropertyBlock.Set(GraphicsManager.I.PropertyID.MainTex, arrived.Asset);
            foreach (var renderer in renderers)
                renderer.SetBlock(materialPropertyBlock);
            ShowCapsule(true);
        });
    }

    void ShowCapsule(bool isShown)
    {
        foreach (var renderer in renderers)
            renderer.Enabled = isShown;
    }

    void Fly(float seconds)
    {
        velocity.Y += Gravity * seconds;
        movePos += velocity * seconds;
        Transform.Position = movePos;
        // Full spin until the first landing, 1200 degrees a second about Z, and half of that
        // afterwards.
        var spin = boundCount == Landings ? 1 : 0.5f;
        rotZ += 1200 * spin * seconds;
        rotY += 360 * spin * seconds;
        CapsuleRotator.LocalAngles = new Vector3(0, rotY, rotZ);

        // The ray starts one unit above the box, so ground that it has just sunk into is still
        // hit. It reaches 9 units below the box; with nothing there the shadow hides and the box
        // falls on.
        var hasGround = Physics2D.Raycast(movePos.AsVector2() + Vector2.UnitY, -Vector2.UnitY, 10, CommonLayerMask.StageLayerMask, Hits) > 0;
        Shadow.Object.Active = hasGround;
        if (!hasGround)
            return;
        PlaceShadow(Hits[0]);
        // Only a falling box lands, so one that starts a little below the surface can rise first.
        if (movePos.Y < Hits[0].Point.Y && velocity.Y < 0)
            Land(Hits[0].Point.Y);
    }

    void PlaceShadow(Hit2D ground)
    {
        var place = Shadow.Transform;
        place.Position = new Vector3(movePos.X, ground.Point.Y, place.Position.Z);
        place.Angles = new Vector3(0, 0, Rotations.AngleOf(ground.Normal) - 90);
    }

    void Land(float ground)
    {
        movePos.Y = ground;
        Transform.Position = movePos;
        SoundManager.I.PlayOnce(SoundType.SE, Cues.BoxLands);
        // The first landing leaves boundCount at 1 and turns a fall at -12 into a rise at 7.2,
        // with the sideways speed kept. The second brings it to 0, and the box rests.
        if (--boundCount > 0)
        {
            velocity.Y *= Bounce;
            return;
        }

        // The state comes before the colliders, since OnTriggerBegin ignores a touch in any state
        // but Idle.
        state = State.Idle;
        ActiveBoxes.Add(this);
        SetEnabledColliders(true);
    }

    void Open(bool isByCatcher)
    {
        // Set first, so that nothing the callbacks cause can open the box a second time.
        state = State.Open;
        SetWaiting(false);
        if (isByCatcher && catcher != null)
            catcher.PlayVoice(OpenVoice);
        SoundManager.I.PlayOnce(SoundType.SE, Cues.BoxOpens);
        // FinalForCache clears both fields. With copies, the second callback is still called
        // should the first lead there.
        var (opened, completed) = (onOpen, onComplete);
        var place = GetCenterPosition();
        opened?.Invoke(place);
        completed?.Invoke();
        Cache();
    }
}
