using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A camera of the game, for the world or the interface. It can hand what it has drawn to the shared capture.</summary>
[Needs(typeof(Camera))]
public abstract class CameraBase : BehaviourBase
{
    /// <summary>Slant of a perspective view: by how many half views it looks to the right and up of where it stands.</summary>
    [Stored] public Vector2 Obliqueness;

    bool isCapturing;
    bool isOneShotCapture;

    public Camera MyCamera { get; private set; } = null!;

    /// <summary>What an orthographic camera shows of the world.</summary>
    public Rect CullingRect { get; private set; }

    /// <summary>Half the height of the view, in world units.</summary>
    public float CameraSize => MyCamera.Orthographic
        ? MyCamera.Size
        : MathF.Abs(Transform.Position.Z) * MathF.Tan(MyCamera.FieldOfView * MathF.PI / 360);

    /// <summary>Copies what this camera draws into the shared capture.</summary>
    /// <param name="isOneShot">Only the next picture; what goes on continuously isn't disturbed.</param>
    public void StartCaptureScreen(bool isOneShot)
    {
        isOneShotCapture |= isOneShot;
        isCapturing |= !isOneShot;
    }

    /// <summary>Capturing ends as soon as no effect shows the capture any more.</summary>
    public void StopCaptureScreen() => isCapturing = isOneShotCapture = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        MyCamera = Get<Camera>()!;
    }

    protected override void OnLateFrame()
    {
        if (MyCamera.Orthographic)
        {
            var position = Transform.Position;
            CullingRect = Rect.Around(new Vector2(position.X, position.Y), new Vector2(MyCamera.Aspect, 1) * 2 * MyCamera.Size);
        }
        else if (Obliqueness != Vector2.Zero)
            Slant();
    }

    protected override void OnAfterRender()
    {
        if (isCapturing || isOneShotCapture || CameraManager.IsValid && CameraManager.I.ShowsCaptureOf(this))
            Draw.CopyStage(CameraManager.I.ScreenCapture);
        isOneShotCapture = false;
    }

    void Slant()
    {
        MyCamera.ResetProjection();
        MyCamera.Projection = MyCamera.Projection with { M31 = -Obliqueness.X, M32 = -Obliqueness.Y };
    }
}
