using System.Numerics;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>
/// The camera of the field. It follows the player's character, looks ahead, keeps a boss in view, comes closer at hits and shakes.
/// </summary>
public sealed partial class CharacterCamera : SpaceCamera
{
    [Stored] public CameraForwardFocusFunction ForwardFocus { get; private set; } = new();

    [Stored] public CameraWindowFunction Window { get; private set; } = new();

    [Stored] public CameraWindowSpringFunction WindowSpring { get; private set; } = new();

    float ownSize;
    float? fieldSize;

    /// <summary>The field's size, with what the screen and the player's settings add.</summary>
    public float CurrentCameraSize => fieldSize is { } size ? size + CameraManager.I.CalculateCameraOffset() : ownSize;

    /// <summary>The area that narrows the camera's limits while the player is in it.</summary>
    public LockCameraArea? CurrentLockCameraArea { get; private set; }

    /// <summary>A presentation leads the camera: hits and targets leave it alone.</summary>
    public bool IsZoomingEvent { get; set; }

    /// <summary>A special skill has the view for itself.</summary>
    public bool IsZoomingSkill { get; set; }

    public override float ZoomedCameraSize => CameraSize;

    public override bool IsPulled => HasGazedObject && !IsZoomingSkill;

    protected override bool IsLed => IsZoomingEvent;

    protected override bool LimitsView => base.LimitsView || IsZoomingSkill;

    protected override float ValidateRectHeight => 2 * (MmoManager.I.IsSingleDeckRoom() ? maxBossCameraSize : CurrentCameraSize);

    /// <summary>An area may have its own.</summary>
    public override float RestingSize => CurrentLockCameraArea != null && CurrentLockCameraArea.CameraSize > 0
        ? CurrentLockCameraArea.CameraSize + CameraManager.I.CalculateCameraOffset()
        : CurrentCameraSize;

    /// <summary>Begins at a character and follows it.</summary>
    public void Setup(Component target)
    {
        MoveCameraInstantlyToPosition(target.Transform.Position);
        SetOwner(target.Transform);
    }

    public override void ChangeOwner(Character newOwnerCharacter) => SetOwner(newOwnerCharacter.Transform);

    /// <summary>Is there without any way.</summary>
    public void MoveImmediately(Vector3 position)
    {
        MoveCameraInstantlyToPosition(position);
        Transform.Position = BasePosition;
    }

    /// <summary>Takes over how a field is to be seen.</summary>
    public void SetupField(Field field)
    {
        MyCamera.Orthographic = field.Data.IsOrthographic;
        MyCamera.FieldOfView = 60;
        MyCamera.Near = MyCamera.Orthographic ? -1 : 0.1f;
        MyCamera.ResetProjection();
        fieldSize = field.Data.CameraSize;
        (minBossCameraSize, maxBossCameraSize) = (field.MinBossCameraSize, field.MaxBossCameraSize);
        if (!IsTweeningScreenSize)
            UpdateScreenSize(RestingSize, 0, Ease.Linear);
    }

    /// <summary>The view holds that point now.</summary>
    public bool ContainsCamera(Vector3 pos)
    {
        var (way, half) = (pos - Transform.Position, MyCamera.Size);
        return System.MathF.Abs(way.X) < half * MyCamera.Aspect && System.MathF.Abs(way.Y) < half;
    }

    public void OnEnterLockCamera(LockCameraArea lockCameraArea) => CurrentLockCameraArea = lockCameraArea;

    public void OnExitLockCamera() => CurrentLockCameraArea = null;

    /// <summary>Keeps the player's target in view, too.</summary>
    public void SetSecondTarget(BaseObject target)
    {
        if (IsZoomingEvent)
            return;
        if (!CameraManager.I.EnabledSecondTarget)
            ResetSecondTarget();
        else if (GazedTransform != target.Transform)
            SetGazed(target.Transform);
    }

    public void ResetSecondTarget()
    {
        if (!IsZoomingEvent && HasGazedObject)
            SetGazed(null);
    }

    /// <summary>The nearest place from which a view of that size shows nothing beyond the camera's limits.</summary>
    public Vector3 GetBoundedPosition(Vector3 position, float screenSize)
    {
        var (top, bottom) = (FieldBoundaries.FieldTopBoundary, FieldBoundaries.FieldBottomBoundary);
        var (left, right) = (FieldBoundaries.FieldLeftBoundary, FieldBoundaries.FieldRightBoundary);
        if (CurrentLockCameraArea != null)
            CurrentLockCameraArea.TryGetBoundedPosition(ref top, ref bottom, ref left, ref right);
        return new Vector3(
            Within(position.X, left, right, MyCamera.Aspect * screenSize), Within(position.Y, bottom, top, screenSize), position.Z);
    }

    public override void GetMoveRangeY(out float minY, out float maxY)
    {
        base.GetMoveRangeY(out minY, out maxY);
        if (OwnerTransform == null)
            return;
        var owner = new Vector2(OwnerTransform!.Position.X, OwnerTransform.Position.Y);
        CameraWindowFunctionBase window = WindowSpring.IsMoving ? WindowSpring : Window;
        window.GetMoveRangeY(owner, ref minY, ref maxY);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ownSize = MyCamera.Size;
    }

    protected override void ResetFuctions()
    {
        ForwardFocus.ResetVelocity();
        PrevCharacterMidPos = CharacterMidPos;
    }

    protected override Vector2 GetTargetPosition(Vector3 cameraPos, Vector2 characterMidPos, float deltaTime)
    {
        var ahead = IsZoomingSkill ? cameraPos : new Vector3(ForwardFocus.CalcPosition(this, cameraPos, deltaTime), cameraPos.Z);
        if (!EventManager.I.IsPlayingVistrelEvent)
            WindowSpring.UpdateTimer(this, deltaTime);
        if (WindowSpring.IsMoving)
            return WindowSpring.CalcPosition(this, ahead, deltaTime);
        return IsZoomingSkill ? new Vector2(ahead.X, ahead.Y) : Window.CalcPosition(this, ahead, deltaTime);
    }

    protected override Vector3 LimitCameraPosition(Vector3 cameraPos)
    {
        var position = base.LimitCameraPosition(cameraPos);
        return CurrentLockCameraArea == null ? position : CurrentLockCameraArea!.LimitedSizeAndPositionToFieldEdge(this, cameraPos);
    }

    static float Within(float value, float min, float max, float half) =>
        max - min < 2 * half ? (min + max) / 2 : System.Math.Clamp(value, min + half, max - half);
}
