using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The way to the cameras. It leads from the world to the interface, keeps the capture that effects show, and tells everything that goes
/// with the camera when that has moved.
/// </summary>
[UpdateOrder(UpdateOrders.CameraManager)]
public sealed partial class CameraManager : SingletonComponent<CameraManager>
{
    /// <summary>Half the height of the usual view, in world units.</summary>
    public const float DefaultCameraSize = 11.5f;

    readonly List<Action<CameraManager>> running = new(100);

    /// <summary>What goes with the camera. Who joins or leaves during a run does so from the next on.</summary>
    public List<Action<CameraManager>> OnCameraLateUpdateActions { get; } = new(100);

    /// <summary>The camera of the running scene that looks at the world.</summary>
    public GameCameraBase? MainCamera { get; private set; }

    /// <summary>The main camera while it is that of the field.</summary>
    public CharacterCamera? CachedCharacterCamera { get; private set; }

    /// <summary>The camera shows how a great enemy comes or falls: what can wait leaves the view free.</summary>
    public bool IsPresenting => CachedCharacterCamera.Alive() is { } camera && camera.IsZoomingEvent;

    /// <summary>The field's camera may keep the player's target in view.</summary>
    public bool EnabledSecondTarget { get; set; } = true;

    public float DefaultCameraSizeWithOffset => DefaultCameraSize + CalculateCameraOffset();

    /// <summary>Where the view was before a skill drew it closer, or is.</summary>
    public Vector3 CameraActionEventPosition => beforeSkill ?? MainCamera!.Transform.Position;

    /// <summary>What the player's settings add to a camera's size.</summary>
    public float CalculateCameraOffset() => GlobalDataManager.I.SettingManager.CameraZoomOffset;

    public void SetMainCamera(GameCameraBase camera)
    {
        camera.Transform.SetParent(Transform);
        MainCamera = camera;
        CachedCharacterCamera = camera as CharacterCamera;
        if (camera.Get<SoundListener>() == null)
            camera.Add<SoundListener>();
        camera.MyCamera.Clear = ClearMode.Colour;
        BindSky(camera.MyCamera);
    }

    /// <summary>Full screens switch the world off while they hide it.</summary>
    public void SetMainCameraEnable(bool enable)
    {
        if (MainCamera != null)
            MainCamera.MyCamera.Enabled = enable;
        UIManager.I.UICamera.Clear = enable ? ClearMode.Depth : ClearMode.Colour;
    }

    /// <summary>Where the main canvas shows a point of the world.</summary>
    /// <param name="screenOffset">In stage pixels.</param>
    /// <param name="position_2d">In the world of the interface.</param>
    public bool TryGet2DPosition(Vector3 position_3d, Vector3 screenOffset, out Vector3 position_2d)
    {
        position_2d = default;
        if (MainCamera == null)
            return false;
        position_2d = ScreenToMainCanvas(MainCamera!.MyCamera.WorldToScreen(position_3d) + screenOffset);
        return true;
    }

    public Vector3 ScreenToMainCanvas(Vector3 screenPos) => UIManager.I.MainCanvas.ToWorld(new Vector2(screenPos.X, screenPos.Y));

    /// <summary>What lies under a point of the screen, in depth.</summary>
    public Ray Get3DRay(Vector2 screenPosition) => MainCamera!.MyCamera.Ray(screenPosition);

    /// <summary>The nearest box under a point of the screen.</summary>
    /// <param name="layer_mask">Of the boxes that count.</param>
    public bool GetHitInfoAtRayCastfromScreen(Vector2 screenPosition, [NotNullWhen(true)] out BoxCollider3D? info, int layer_mask)
    {
        BoxCollider3D[] nearest = [null!];
        info = BoxCollider3D.Raycast(Get3DRay(screenPosition), nearest, layer_mask) > 0 ? nearest[0] : null;
        return info != null;
    }

    /// <summary>The player's character has come into another field.</summary>
    public void OnSetupField(MyUser myUser, Field field)
    {
        myUser.UpdateValidRect();
        if (CachedCharacterCamera != null)
            CachedCharacterCamera.SetupField(field);
        RunFollowers();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CreateCaptureTexture();
        Screen.Resized += CreateCaptureTexture;
    }

    protected override void OnLateFrame()
    {
        if (MainCamera != null)
            RunFollowers();
    }

    protected override void OnDestroyed()
    {
        Screen.Resized -= CreateCaptureTexture;
        Destroy(ScreenCapture);
        base.OnDestroyed();
    }

    void RunFollowers()
    {
        running.AddRange(OnCameraLateUpdateActions);
        foreach (var follow in running)
            try
            {
                follow(this);
            }
            catch (Exception e)
            {
                Log.Exception(e);
            }

        running.Clear();
    }
}
