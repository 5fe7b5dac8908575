using System.Numerics;
using Engine;
using Math = Dravik.Math;

namespace Yarv;

/// <summary>
/// While the player's character is inside, the view keeps within a rectangle of the area's own and may come closer. It slides there, and back
/// when he leaves.
/// </summary>
public sealed class LockCameraArea : BaseEvent
{
    // Edges are left, right, bottom and top.

    /// <summary>From the area's place.</summary>
    Vector4 offsets;

    /// <summary>1 where the area has an edge of its own, 0 where the field's counts.</summary>
    Vector4 isUsed;

    /// <summary>Those that the view keeps to now.</summary>
    Vector4 limits;

    float duration;
    float cameraSize;
    int useLockAreaId;
    PlacementObject? attachedLockArea;
    bool isInside;
    bool isZoomed;
    Tween? slide;

    /// <summary>0 leaves that of the field.</summary>
    public float CameraSize => isInside ? cameraSize : 0;

    public override int FloatParamNum => base.FloatParamNum + 8;

    public override int BoolParamNum => base.BoolParamNum + 4;

    static CharacterCamera? View => CameraManager.IsValid ? CameraManager.I.CachedCharacterCamera : null;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LockCameraAreaParams>();
        Transform.LocalScale = new Vector3(told.Size, 1);
        offsets = new Vector4(told.Left, told.Right, told.Bottom, told.Top);
        isUsed = new Vector4(Use(told.HasLeft), Use(told.HasRight), Use(told.HasBottom), Use(told.HasTop));
        (duration, cameraSize, useLockAreaId) = (told.SlideTime, told.CameraSize, told.LockArea);
        attachedLockArea = null;

        static int Use(bool hasEdge) => hasEdge ? 1 : 0;
    }

    /// <summary>Replaces the edges of the field by those of the area, as far as it has some.</summary>
    public bool TryGetBoundedPosition(ref float top, ref float bottom, ref float left, ref float right)
    {
        var edges = OrField(limits, new Vector4(left, right, bottom, top));
        (left, right, bottom, top) = (edges.X, edges.Y, edges.Z, edges.W);
        return true;
    }

    public Vector3 LimitedSizeAndPositionToFieldEdge(CharacterCamera camera, Vector3 cameraPos)
    {
        var edges = OrField(limits, FieldEdges(camera));
        return camera.LimitedBoundaries(cameraPos, edges.X, edges.Y, edges.W, edges.Z);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (isInside && attachedLockArea != null && attachedLockArea!.MyState == PlacementObjectState.Completed)
        {
            Object.Active = false;      // for the rest of its life; the slide goes on
            ResetCameraPosition();
        }
    }

    public override void FinalForCache()
    {
        Forget();
        base.FinalForCache();
    }

    protected override void OnFrame() => OnUpdate();

    protected override void OnLateFrame() => OnLateUpdate();

    protected override void OnDestroyed()
    {
        Forget();
        base.OnDestroyed();
    }

    protected override bool IsTouchEvent(Collider2D coll) => LocalPlayer.IsMain(coll.OwnCharacter());

    protected override void OnTouchEvent(Collider2D coll)
    {
        if (View.Alive() is not { } camera)
            return;
        isInside = true;
        if (camera.CurrentLockCameraArea == this)
            return;
        limits = FieldEdges(camera);
        if (camera.CurrentLockCameraArea != null)
            limits = camera.CurrentLockCameraArea!.OrField(camera.CurrentLockCameraArea.limits, limits);
        camera.OnEnterLockCamera(this);
        Zoom(camera);
        Slide(camera);
        if (attachedLockArea == null && useLockAreaId >= 0
            && PlacementObjectManager.I.FindPlacementObjects(useLockAreaId) is [var first, ..])
            attachedLockArea = first;
    }

    protected override bool IsExitEvent(Collider2D coll) => LocalPlayer.IsMain(coll.OwnCharacter());

    protected override void OnExitEvent(Collider2D coll) => ResetCameraPosition();

    static Vector4 FieldEdges(CharacterCamera camera)
    {
        var field = camera.FieldBoundaries;
        return new Vector4(field.FieldLeftBoundary, field.FieldRightBoundary, field.FieldBottomBoundary, field.FieldTopBoundary);
    }

    Vector4 OrField(Vector4 own, Vector4 field) => field + isUsed * (own - field);

    /// <summary>Another area that has taken the camera over meanwhile keeps it.</summary>
    void ResetCameraPosition()
    {
        isInside = false;
        if (View.Alive() is not { } camera || camera.CurrentLockCameraArea != this)
            return;
        if (isZoomed)
            camera.DefaultScreenSize(duration, Ease.Linear);
        isZoomed = false;
        Slide(camera);
    }

    void Zoom(CharacterCamera camera)
    {
        var size = cameraSize + CameraManager.I.CalculateCameraOffset();
        if (cameraSize <= 0 || Math.FloatEqual(camera.ZoomedCameraSize, size))
            return;
        isZoomed = true;
        camera.UpdateScreenSize(size, duration, Ease.InQuad);
    }

    /// <summary>To the area's edges, or back to the field's, where the camera forgets the area.</summary>
    void Slide(CharacterCamera camera)
    {
        slide?.Kill();
        var (from, share, isEntering) = (limits, 0f, isInside);
        var place = Transform.Position;
        var edges = offsets + new Vector4(place.X, place.X, place.Y, place.Y);
        slide = Tween.To(() => share, Step, 1f, duration).On(camera).OnComplete(() =>
        {
            if (!isEntering && camera.CurrentLockCameraArea == this)
                camera.OnExitLockCamera();
        });

        void Step(float now)
        {
            share = now;
            limits = Vector4.Lerp(from, isEntering ? edges : FieldEdges(camera), now);
        }
    }

    void Forget()
    {
        slide?.Kill();
        slide = null;
        (isInside, isZoomed, attachedLockArea) = (false, false, null);
        if (View.Alive() is { } camera && camera.CurrentLockCameraArea == this)
            camera.OnExitLockCamera();
    }
}
