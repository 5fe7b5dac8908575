/*
 * Moves a trigger area, a guard figure and a lamp along one route, and ends the patrol when the
 * object's state changes. SetupSaveData reads the record, puts the guard at the route's start,
 * starts the routine that builds his figure and lights the lamp; OnUpdate then finds his place
 * from the elapsed time. OnChangeState stops this guard and the others with the same EventId.
 * isDeactivated blocks walking and touches until FinalForCache or a new setup resets it. OnCreated
 * has to run first, as it records the template's measures.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// A lock area that walks: a guard with a lamp goes his way, and whoever gets into the light is caught. Then he and all guards of his group
/// are gone.
/// </summary>
public sealed class PatrolLockArea : LockAreaBase
{
    const double NoticeTime = 3;

    [Stored] public PatrolLockAreaData Data;

    /// <summary>Goes the way, and turns with it.</summary>
    [Stored] public Transform EnemyRoot;

    [Stored] public Transform LightRoot;

    PatrolLamp lamp = null!;
    PatrolRoute route = new([], true);
    float speed;
    float offset;
    EnemyBuilder? builder;
    int guardId;
    Routine? building;
    Vector2 templateSize;
    Vector2 templateOffset;
    /// <summary>
    /// Measured once in OnCreated. MoveTo starts from these values and not from the last frame's,
    /// so shifts and mirrorings don't add up.
    /// </summary>
    Vector3 guardPlace;
    Vector3 guardScale;
    Vector3 lampPlace;
    bool isTouchRefused;
    bool isDeactivated;

    public override int IntParamNum => base.IntParamNum + 1;

    public override int BoolParamNum => base.BoolParamNum + 1;

    /// <summary>The upper edge stays where the template has it.</summary>
    Vector2 AreaOffset => templateOffset with { Y = templateOffset.Y + (templateSize.Y - TargetArea.Size.Y) / 2 };

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<PatrolLockAreaParams>();
        (TargetArea.Size, speed, offset) = (told.Size, told.Speed, told.Offset);
        route = new PatrolRoute([.. told.Way], told.IsToAndFro);
        // A record in another state than Wait hides the guard at once, and isDeactivated then
        // keeps him from walking and catching.
        EnemyRoot.Object.Active = MyState == PlacementObjectState.Wait;
        isDeactivated = !EnemyRoot.Object.Active;
        MoveTo(route.At(0));

        var (guard, light) = Data.Get(told.Graph);
        SetupEnemy(guard);
        // The lamp scales with the area: one of 4 by 4 made from a template of 2 by 4 gives (2,
        // 1).
        lamp.Light(light, TargetArea.Size / templateSize);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Taken from the whole time and not added up by frame, so a slow frame loses no way. With
        // speed 2, offset 3 and 10 seconds the distance is 23; to and fro on a route of length 10
        // that is 3 from the first point.
        if (!isDeactivated && MyState == PlacementObjectState.Wait)
            MoveTo(route.At(TimeManager.I.Elapsed.TotalSeconds * speed + offset));
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        isTouchRefused = false;
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        EnemyRoot.Object.Active = true;
        (isTouchRefused, isDeactivated) = (false, false);
        lamp.PutOut();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (templateSize, templateOffset) = (TargetArea.Size, TargetArea.Offset);
        (guardPlace, guardScale, lampPlace) = (EnemyRoot.LocalPosition, EnemyRoot.LocalScale, LightRoot.LocalPosition);
        lamp = new PatrolLamp(LightRoot);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        EffectManager.I.PreInstantiateAsync(Effects.Noticed, 1);
    }

    protected override void OnDestroyed()
    {
        lamp.PutOut();
        CleanupEnemy();
        base.OnDestroyed();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        !isTouchRefused && !isDeactivated && base.IsTouchEvent(coll) && !ScreenTransitionManager.I.IsOpendDefaultPanel;

    /// <summary>Only one of a group catches somebody in a frame.</summary>
    protected override void OnTouchEventEnabled(Collider2D coll)
    {
        base.OnTouchEventEnabled(coll);
        foreach (var other in PlacementObjectManager.I.FindPlacementObjects(EventId))
            if (other is PatrolLockArea guard && guard != this)
                guard.isTouchRefused = true;
    }

    protected override void OnChangeState(PlacementObjectState state)
    {
        if (isDeactivated || state is not (PlacementObjectState.Active or PlacementObjectState.Completed))
            return;
        // Read once and handed to the whole group, so that the others end in the same manner as
        // this guard.
        var hasCaught = TargetController.HasTargetObject;
        Deactivate(hasCaught);
        foreach (var other in PlacementObjectManager.I.FindPlacementObjects(EventId))
            if (other is PatrolLockArea { isDeactivated: false } guard && guard.MyState != state)
                guard.Deactivate(hasCaught);
    }

    void MoveTo(Vector2 place)
    {
        // With a template 4 high at offset 0 and an area 6 high, AreaOffset gives -1 for Y, and
        // the upper edge remains at 2.
        TargetArea.Offset = place + AreaOffset;
        var next = new Vector3(place, 0) + guardPlace;
        // Must come before the new position is set, as it compares with the old one. An equal X
        // counts as forward, so a guard on an upright way keeps the template's facing.
        var way = next.X >= EnemyRoot.LocalPosition.X ? 1 : -1;
        (EnemyRoot.LocalPosition, EnemyRoot.LocalScale) = (next, guardScale with { X = way * guardScale.X });
        lamp.ShineOnGround(TargetArea.Size.Y);
    }

    /// <param name="isSeen">He has caught this player: he starts, and is gone a little later.</param>
    void Deactivate(bool isSeen)
    {
        // Set before the delay below, so that he stands still and catches nobody else while the
        // notice plays.
        isDeactivated = true;
        if (!isSeen)
        {
            EnemyRoot.Object.Active = false;
            return;
        }

        SoundManager.I.PlayOnce(SoundType.SE, Cues.Noticed);
        EffectManager.I.Create(Effects.Noticed, EnemyRoot, new Vector3(0, 2, 0));
        lamp.Flicker();
        After(NoticeTime, () =>
        {
            // FinalForCache or a new setup may have cleared the flag during the wait; hiding him
            // now would remove a guard on duty.
            if (!isDeactivated)
                return;         // it guards anew
            EffectManager.I.Create(Effects.Vanishes, EnemyRoot.Position, Quaternion.Identity);
            EnemyRoot.Object.Active = false;
            lamp.PutOut();
        });
    }

    void SetupEnemy(int baseCharacterId)
    {
        // FinalForCache leaves the figure in place, so a reused object with the same guard needn't
        // build it again.
        if (baseCharacterId == guardId)
            return;
        CleanupEnemy();
        // Only after CleanupEnemy, which sets the id to zero.
        guardId = baseCharacterId;
        building = PlacementObjectManager.I.Run(BuildEnemy(baseCharacterId));
    }

    /// <summary>A figure that walks on the spot and does nothing else.</summary>
    IEnumerator BuildEnemy(int baseCharacterId)
    {
        builder = new EnemyBuilder(new Enemy { BaseCharaId = baseCharacterId });
        yield return builder.Build();
        if (builder.CharacterInstance.Alive() is not { } figure)
            yield break;
        figure.Enabled = false;
        // TargetArea alone does the catching, so the figure loses its body and its colliders are
        // switched off.
        if (figure.Get<Body2D>() is { } body)
            Destroy(body);
        foreach (var collider in figure.MyColliders ?? [])
            collider.Enabled = false;
        figure.ApplyMaterialPropertyBlock();
        figure.Object.Active = true;
        figure.Transform.SetParent(EnemyRoot);
        (figure.Transform.LocalPosition, figure.Transform.LocalRotation, figure.Transform.LocalScale) =
            (Vector3.Zero, Quaternion.Identity, Vector3.One);
        figure.AnimationController?.PlayAnime(AnimationID.Walk, false);
        // Hung on the bone, the lamp follows the walk animation; without such a bone it stays
        // under its present parent.
        if (figure.Object.Find("Root") is { } bone)
            LightRoot.SetParent(bone.Transform);
    }

    void CleanupEnemy()
    {
        guardId = 0;
        building?.Stop();
        building = null;
        if (builder is null)
            return;
        if (builder.IsBuilding)
            builder.Cancel();
        // The lamp may hang on the figure's bone and would be destroyed with it, so it goes back
        // to its template place first.
        LightRoot.SetParent(EnemyRoot);
        LightRoot.LocalPosition = lampPlace;
        if (builder.CharacterInstance != null)
            Destroy(builder.CharacterInstance.Object);
        builder.Cleanup();
        builder = null;
    }
}
