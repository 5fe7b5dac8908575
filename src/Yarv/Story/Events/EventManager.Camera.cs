using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

// The view while an event plays. It stands still until the script moves it, and afterwards follows the player as before.
public sealed partial class EventManager
{
    const float CameraReturnTime = 1;
    const float ShortestZoom = 0.5f;

    CameraBackup? backup;
    Tween? cameraReturn;
    Tween? lens;
    Character? eventLookCharacter;
    Vector2 eventLookCharacterOffset;
    Routine? looking;

    /// <summary>An event has turned the view or changed its lens, which then goes back, too.</summary>
    public bool WillResetCamera { get; set; }

    /// <summary>From the beginning of an event until the view follows the player again.</summary>
    public bool UsingCameraInEvent => backup is not null || cameraReturn is { Alive: true };

    /// <summary>Remembers the view as it is. Who takes it while another has it changes nothing.</summary>
    /// <param name="force">Remembers it anew.</param>
    /// <param name="isCameraFreeze">It doesn't follow the player any more.</param>
    public void InitCamera(bool force, bool isCameraFreeze)
    {
        if (CanControllPlayerEvent || backup is not null && !force)
            return;
        TakeCamera(force);
        if (isCameraFreeze)
            FreezeCamera();
    }

    /// <summary>Before any change: also a script that leaves the player his hands gives back the view that he had.</summary>
    public void TakeCamera(bool force = false)
    {
        if (FindCamera() is not { } camera || backup is not null && !force)
            return;
        cameraReturn?.Complete();
        backup = new CameraBackup(
            camera, backup?.Offset ?? camera.OverallOffset.Value, camera.Transform.LocalAngles, camera.MyCamera.FieldOfView, camera.MyCamera.Near);
    }

    /// <summary>The view stays where it is.</summary>
    public static void FreezeCamera()
    {
        if (FindCamera() is { } camera)
            Follow(camera, false);
    }

    /// <summary>The event or talk is over: the view goes back to the player.</summary>
    public void ReturnCamera()
    {
        StopLookCameraCharacter();
        ResetCamera(CameraReturnTime);
    }

    /// <summary>Hands the view back.</summary>
    /// <param name="duration">In seconds, for a view that the event has changed.</param>
    public void ResetCamera(float duration)
    {
        var before = backup;
        backup = null;
        if (before is null || FindCamera() is not { } camera || camera != before.Camera)
            return;
        camera.EaseOverallOffset(before.Offset);
        var size = camera is CharacterCamera own ? own.RestingSize : 0;
        if (size <= 0 || Dravik.Math.FloatEqual(size, camera.CameraSize))
            Follow(camera, true);
        else
        {
            camera.UpdateScreenSize(size, MathF.Max(duration, ShortestZoom), Ease.InQuad);
            cameraReturn = Tween.Call(duration, static () => { }).On(camera).OnComplete(() => Follow(camera, true));
        }

        if (!WillResetCamera)
            return;
        WillResetCamera = false;
        if (camera is CharacterCamera turned)
            turned.SetRotation(before.Angles, duration);
        SetLens(before.FieldOfView, before.Near, duration);
    }

    /// <summary>Brings a point of the world into the middle.</summary>
    /// <param name="onEndAction">Runs after that time, whatever else moves the view.</param>
    public void SetCameraPosition(Vector2 position, float duration, Ease easeType, Action? onEndAction)
    {
        if (FindCamera() is { } camera)
            camera.OverallOffset.Tween(position - camera.Transform.Position.AsVector2() + camera.OverallOffset.Value, duration, easeType);
        Run(WaitAndCall(duration, onEndAction));
    }

    public void SetCameraPosition(Character character, float duration, Vector2 offset, Action? onEndAction) =>
        SetCameraPosition(character.GetPosition2D() + offset, duration, Ease.InOutQuad, onEndAction);

    public void SetCameraRelativePosition(Vector2 position, float duration, Ease easeType, Action? onEndAction)
    {
        if (FindCamera() is { } camera)
            camera.OverallOffset.Tween(camera.OverallOffset.Value + position, MathF.Max(duration, 0), easeType);
        Run(WaitAndCall(duration, onEndAction));
    }

    /// <param name="zoom">Half the height of the view.</param>
    public static void SetCameraZoom(float zoom, float duration, Ease easeType)
    {
        if (FindCamera() is { } camera)
            camera.UpdateScreenSize(zoom, duration, easeType);
    }

    public void SetLens(float fieldOfView, float near, float duration)
    {
        lens?.Kill();
        if (FindCamera() is { MyCamera: var camera })
            lens = new TweenSequence()
                .Append(Tween.To(camera, static l => l.FieldOfView, static (l, value) => l.FieldOfView = value, fieldOfView, duration).Ease(Ease.InOutQuad))
                .Join(Tween.To(camera, static l => l.Near, static (l, value) => l.Near = value, near, duration));
    }

    /// <summary>Keeps a character at its place in the view, wherever it goes.</summary>
    /// <param name="offset">From the character to the middle of the view; null for where that is now.</param>
    public void SetLookCameraCharacter(Character target, Vector2? offset)
    {
        StopLookCameraCharacter();
        if (FindCamera() is not { } camera)
            return;
        eventLookCharacter = target;
        eventLookCharacterOffset = offset ?? camera.Transform.Position.AsVector2() - target.GetPosition2D();
        looking = Run(UpdateLookCharacter());
    }

    public void StopLookCameraCharacter()
    {
        eventLookCharacter = null;
        looking?.Stop();
        looking = null;
    }

    static GameCameraBase? FindCamera() => CameraManager.IsValid ? CameraManager.I.MainCamera.Alive() : null;

    static void Follow(GameCameraBase camera, bool isOn) => (camera.FollowX, camera.FollowY) = (isOn, isOn);

    static IEnumerator WaitAndCall(float duration, Action? onEnd)
    {
        if (duration > 0)
            yield return Wait.Seconds(duration);
        onEnd?.Invoke();
    }

    IEnumerator UpdateLookCharacter()
    {
        while (eventLookCharacter != null && FindCamera() is { } camera && CommonEventAction.IsPlayingEventOrTalk())
        {
            camera.OverallOffset.Value = eventLookCharacter.GetPosition2D() + eventLookCharacterOffset - camera.BasePosition.AsVector2();
            yield return null;
        }
    }

    sealed record CameraBackup(GameCameraBase Camera, Vector2 Offset, Vector3 Angles, float FieldOfView, float Near);
}
