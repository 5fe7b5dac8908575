using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Takes the view away from the player while the camera presents somebody, and gives everything back, however that ends.</summary>
sealed class PresentedView : IDisposable
{
    readonly CharacterCamera camera;
    readonly LockingContext? input;
    int? mask;

    /// <param name="isEvent">The player can't act meanwhile, and nothing can happen to him.</param>
    public PresentedView(CharacterCamera camera, bool isEvent)
    {
        this.camera = camera;
        (camera.IsZoomingEvent, camera.IsZoomingSkill) = (true, false);
        if (!isEvent)
            return;
        input = InputManager.I.Lock(this);
        UserManager.I.MyUser.StartEvent(false);
    }

    /// <summary>Shows nothing but the stage and what is presented on it.</summary>
    public void Clear()
    {
        mask = camera.MyCamera.Mask;
        camera.MyCamera.Mask = 1 << LayerID.Stage | 1 << LayerID.StagePassGround | 1 << LayerID.Overlay | 1 << LayerID.Default;
        ShowSurroundings(false);
        camera.StartCaptureScreen(false);
    }

    /// <summary>What moves leaves a trail. Something must have been captured.</summary>
    public static void Blur(bool isOn)
    {
        if (CameraManager.IsValid && CameraManager.I.CaptureFeedbackBlur.Alive() is { } blur)
            (blur.Alpha, blur.Object.Active) = (isOn ? 0.5f : 0, isOn);
    }

    /// <summary>Leaves of all that is seen now only a print, before which something can be presented.</summary>
    public IEnumerator Print()
    {
        ShowSurroundings(false);
        mask = camera.MyCamera.Mask;
        camera.StartCaptureScreen(true);
        yield return Wait.EndOfFrame;
        camera.MyCamera.Mask = 1 << LayerID.Overlay;
        ShowPrint(1);
    }

    /// <param name="amount">1 hides all behind it, 0 ends it.</param>
    public static void ShowPrint(float amount)
    {
        if (!CameraManager.IsValid)
            return;
        CameraManager.I.ShowSpeedLines(amount, CharacterCamera.Yellow);
        if (CameraManager.I.CaptureScreentone.Alive() is { } print)
            print.SetAmount(amount);
    }

    /// <summary>Brings the others back.</summary>
    public void Fill()
    {
        if (mask is not { } before)
            return;
        mask = null;
        ShowSurroundings(true);
        Blur(false);
        if (camera == null)
            return;
        camera.MyCamera.Mask = before;
        camera.StopCaptureScreen();
    }

    public void Dispose()
    {
        Fill();
        ShowPrint(0);
        if (camera != null)
            camera.IsZoomingEvent = false;
        if (input is null)
            return;
        input.Dispose();
        if (LocalPlayer.User() is { } user)
            user.EndEvent();
    }

    static void ShowSurroundings(bool isShown)
    {
        if (UIManager.IsValid && UIManager.I.PanelCharacterInformation.Alive() is { } information)
        {
            if (isShown)
                information.Show();
            else
                information.Hide();
        }

        if (StageManager.IsValid && StageManager.I.ScreenEffect.Alive() is { } light)
            light.Object.Active = isShown;
    }
}
