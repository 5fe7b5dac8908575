using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A camera that looks at the world. After everybody has moved it goes after its owner: the functions choose a target, the way there is
/// smoothed, and the view stays within the field.
/// </summary>
[UpdateOrder(UpdateOrders.GameCamera)]
public abstract class GameCameraBase : CameraBase
{
    /// <summary>Cameras stand deeper than their templates say: those were made for a taller screen.</summary>
    protected const float DepthRatio = 1.2f * 1024 / 576 / 1.859944f;

    const float ValidateRectRatio = 1.6f;

    [Stored] public bool FollowX = true;
    [Stored] public bool FollowY = true;

    /// <summary>Seconds until most of the way is done.</summary>
    [Stored] public Vector2 FollowSmoothness = new(0.2f, 0.3f);

    /// <summary>The view never leaves the field. Otherwise only the target stays within it.</summary>
    [Stored] public bool LimitImmidateBoundary = true;

    /// <summary>How much of its last place the camera keeps at each sixtieth of a second; 0 lags nowhere.</summary>
    [Stored] public float LerpPower;

    Vector3 prevCameraPos;

    /// <summary>Since the last move. At the edge of a field the view would else look over it until it has caught up.</summary>
    bool hasGrown;

    bool? tempLimitImmidateBoundary;
    Tween? currentUpdateScreenSizeTweener;

    /// <summary>What the camera follows. Without an owner it stays.</summary>
    public Transform? OwnerTransform { get; private set; }

    /// <summary>A second thing to keep in view.</summary>
    public Transform? GazedTransform { get; private set; }

    public bool HasGazedObject => GazedTransform != null;

    /// <summary>What it gazes at pulls the view.</summary>
    public virtual bool IsPulled => HasGazedObject;

    /// <summary>The size that the view returns to.</summary>
    public virtual float RestingSize => CameraManager.I.DefaultCameraSizeWithOffset;

    /// <summary>Seconds since the gaze began.</summary>
    public float GazedTime { get; set; }

    [Stored] public CameraTrackOwnerFunction TrackOwner { get; private set; } = new();

    [Stored] public CameraOverallOffsetFunction OverallOffset { get; private set; } = new();

    [Stored] public CameraBoundariesFunction FieldBoundaries { get; private set; } = new();

    /// <summary>The view may leave the field for a while.</summary>
    public bool TargetZoomMode { get; set; }

    /// <summary>Where the camera stands without offsets; z is its depth.</summary>
    public Vector3 BasePosition { get; protected set; }

    /// <summary>The point that is followed, in this frame and in the last.</summary>
    public Vector2 CharacterMidPos { get; private set; }

    public Vector2 PrevCharacterMidPos { get; protected set; }

    /// <summary>Where the camera is on its way to.</summary>
    public Vector2 TargetPos { get; private set; }

    /// <summary>Width and height of the view in world units.</summary>
    public Vector2 ScreenSizeInWorldCoordinates { get; private set; }

    public bool IsTweeningScreenSize => currentUpdateScreenSizeTweener is { Alive: true };

    /// <summary>Half the height that the view has or is growing to.</summary>
    public virtual float ZoomedCameraSize => MyCamera.Size;

    /// <summary>While locked, the gaze stays where it is.</summary>
    protected Locker GazeBossLocker { get; } = new();

    /// <summary>The view itself stays within the field, not only the target.</summary>
    protected virtual bool LimitsView => LimitImmidateBoundary;

    /// <summary>Somebody else moves the camera: it neither follows nor keeps to the field.</summary>
    protected virtual bool IsLed => false;

    /// <summary>Added at the end, while the view is turned.</summary>
    protected Vector3 RotationOffset { get; set; }

    protected bool IsLimitedLeft { get; private set; }

    protected bool IsLimitedRight { get; private set; }

    protected bool IsLimitedTop { get; private set; }

    protected bool IsLimitedBottom { get; private set; }

    /// <summary>The height that counts for what is kept alive around the view.</summary>
    protected virtual float ValidateRectHeight => 2 * MyCamera.Size;

    public virtual void ChangeOwner(Character newOwnerCharacter)
    {
    }

    public void SetOwner(Transform? owner) => OwnerTransform = owner;

    public void SetGazed(Transform? gazed)
    {
        if (GazeBossLocker.IsLocked)
            return;
        GazedTransform = gazed;
        GazedTime = 0;
    }

    /// <summary>The way to the target begins there.</summary>
    public void MoveCameraInstantlyToPosition(Vector3 position)
    {
        BasePosition = prevCameraPos = position with { Z = BasePosition.Z };
        TargetPos = new Vector2(position.X, position.Y);
    }

    /// <summary>Brings the camera to its target at once.</summary>
    public void MoveForceTargetPos() => UpdateEaseMotion(100);

    /// <summary>Changes how much of the world is seen.</summary>
    /// <param name="size">Half the height of the view.</param>
    /// <param name="duration">In seconds; 0 changes it at once.</param>
    public void UpdateScreenSize(float size, float duration, Ease easeType)
    {
        StopUpdateScreenSize();
        if (duration <= 0)
        {
            UpdateScreenSizeInternal(size);
            return;
        }

        tempLimitImmidateBoundary = LimitImmidateBoundary;
        LimitImmidateBoundary = true;
        currentUpdateScreenSizeTweener = Tween.To(() => CameraSize, UpdateScreenSizeInternal, size, duration).Ease(easeType).On(this)
            .OnComplete(EndUpdateScreenSize);
    }

    public void DefaultScreenSize(float duration, Ease easeType) => UpdateScreenSize(RestingSize, duration, easeType);

    public void StopUpdateScreenSize()
    {
        currentUpdateScreenSizeTweener?.Kill();
        EndUpdateScreenSize();
    }

    /// <summary>Changes the overall offset. What is seen doesn't jump: the camera travels there.</summary>
    public void EaseOverallOffset(Vector2 value)
    {
        if (OverallOffset.IsLocked)
            return;
        ResetFuctions();
        var change = OverallOffset.Value - value;
        OverallOffset.Value = value;
        prevCameraPos += new Vector3(change, 0);
        TargetPos = new Vector2(prevCameraPos.X, prevCameraPos.Y);
        BasePosition = LimitCameraPosition(prevCameraPos);
    }

    /// <summary>The part of the world around the view, and up to the player's character, that stays alive.</summary>
    public Rect GetValidateRect(Vector3 charaPos)
    {
        var half = ValidateRectHeight * ValidateRectRatio * (CheckBossField() ? 1 : 0.5f) * new Vector2(MyCamera.Aspect, 1);
        var (centre, chara) = (Flat(Transform.Position), Flat(charaPos));
        return Rect.Between(Vector2.Min(centre - half, chara), Vector2.Max(centre + half, chara));
    }

    /// <summary>The field shows a fight against a boss: more of it is seen.</summary>
    public static bool CheckBossField() =>
        StageManager.CurrentField != null && StageManager.CurrentField.Data.FieldType == FieldTypes.Boss;

    /// <summary>Holds the view within a rectangle. Where that is smaller than the view, it shows the middle.</summary>
    public Vector3 LimitedBoundaries(Vector3 cameraPos, float left, float right, float top, float bottom)
    {
        IsLimitedLeft = IsLimitedRight = IsLimitedTop = IsLimitedBottom = false;
        if (right - left <= 0 || top - bottom <= 0)
            return cameraPos;
        var half = ScreenSizeInWorldCoordinates / 2;
        var x = Limit(cameraPos.X, left + half.X, right - half.X, out var isLeft, out var isRight);
        var y = Limit(cameraPos.Y, bottom + half.Y, top - half.Y, out var isBottom, out var isTop);
        (IsLimitedLeft, IsLimitedRight, IsLimitedBottom, IsLimitedTop) = (isLeft, isRight, isBottom, isTop);
        return new Vector3(x, y, cameraPos.Z);
    }

    /// <summary>How far up and down the camera may go.</summary>
    public virtual void GetMoveRangeY(out float minY, out float maxY)
    {
        minY = FieldBoundaries.FieldBottomBoundary + ScreenSizeInWorldCoordinates.Y / 2;
        maxY = FieldBoundaries.FieldTopBoundary - ScreenSizeInWorldCoordinates.Y / 2;
    }

    protected virtual void ResetFuctions()
    {
    }

    protected virtual void OnLateUpdateZoom()
    {
    }

    protected virtual Vector2 GetTargetPosition(Vector3 cameraPos, Vector2 characterMidPos, float deltaTime) =>
        new(cameraPos.X, cameraPos.Y);

    protected virtual Vector3 LimitCameraPosition(Vector3 cameraPos) => FieldBoundaries.LimitedSizeAndPositionToFieldEdge(this, cameraPos);

    /// <summary>Added to what is seen, and forgotten afterwards.</summary>
    protected virtual Vector3 ShakeNow() => Vector3.Zero;

    protected override void OnCreated()
    {
        base.OnCreated();
        BasePosition = BasePosition with { Z = Transform.Position.Z * DepthRatio };
        UpdateScreenSizeInternal(CameraSize);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        OnLateUpdateZoom();
        UpdateEaseMotion((float)Clock.Delta);
    }

    /// <summary>Moves a value to its target and stays smooth while the target moves.</summary>
    static float SmoothApproach(float pastPosition, float pastTarget, float target, float speed, float deltaTime)
    {
        if (deltaTime <= 0)
            return pastPosition;
        var lead = (target - pastTarget) / (speed * deltaTime);
        return target - lead + (pastPosition - pastTarget + lead) * MathF.Exp(-speed * deltaTime);
    }

    static float Limit(float value, float min, float max, out bool isMin, out bool isMax)
    {
        isMin = value < min || min > max;
        isMax = value > max || min > max;
        return min > max ? (min + max) / 2 : System.Math.Clamp(value, min, max);
    }

    void UpdateEaseMotion(float deltaTime)
    {
        UpdateScreenSizeInWorld();
        CharacterMidPos = TrackOwner.CalcPosition(this, BasePosition, deltaTime);
        var depth = BasePosition.Z;
        var target = GetTargetPosition(new Vector3(CharacterMidPos, depth), CharacterMidPos, deltaTime);
        if (!LimitsView)
            target = Flat(LimitCameraPosition(new Vector3(target, depth)));
        var position = new Vector3(
            FollowX && !IsLed ? SmoothApproach(prevCameraPos.X, TargetPos.X, target.X, 1 / FollowSmoothness.X, deltaTime) : BasePosition.X,
            FollowY && !IsLed ? SmoothApproach(prevCameraPos.Y, TargetPos.Y, target.Y, 1 / FollowSmoothness.Y, deltaTime) : BasePosition.Y,
            depth);
        if ((LimitsView || hasGrown) && !TargetZoomMode && !IsLed)
        {
            position = LimitCameraPosition(position);
            target = Flat(position);
        }

        hasGrown = false;
        (prevCameraPos, TargetPos, PrevCharacterMidPos, BasePosition) = (position, target, CharacterMidPos, position);
        Show(position + ShakeNow() + new Vector3(OverallOffset.Value, 0) + RotationOffset, deltaTime);
    }

    void Show(Vector3 position, float deltaTime)
    {
        if (deltaTime > 0)
            Transform.Position = Vector3.Lerp(position, Transform.Position, MathF.Min(1 / 60f / deltaTime, 1) * LerpPower);
    }

    static Vector2 Flat(Vector3 position) => new(position.X, position.Y);

    void UpdateScreenSizeInternal(float size)
    {
        hasGrown |= size > MyCamera.Size;
        if (MyCamera.Orthographic)
            MyCamera.Size = size;
        UpdateScreenSizeInWorld();
    }

    void UpdateScreenSizeInWorld()
    {
        var height = MyCamera.Orthographic
            ? 2 * MyCamera.Size
            : 2 * MathF.Abs(Transform.LocalPosition.Z) * MathF.Tan(MyCamera.FieldOfView * MathF.PI / 360);
        ScreenSizeInWorldCoordinates = new Vector2(height * MyCamera.Aspect, height);
    }

    void EndUpdateScreenSize()
    {
        currentUpdateScreenSizeTweener = null;
        LimitImmidateBoundary = tempLimitImmidateBoundary ?? LimitImmidateBoundary;
        tempLimitImmidateBoundary = null;
    }
}
