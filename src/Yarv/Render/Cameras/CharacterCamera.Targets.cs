/*
 * Leads the camera to a quest's target and back as one routine. QuestTargetZoomEnumerator waits
 * until both sides are ready, sets up the curtain, the view and the copy, and owns them until it
 * ends. ShowTarget then flies in, holds the copy before the print, and fades the print on the way
 * home.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What a quest wants is held before a print of its surroundings, under a logo.
public sealed partial class CharacterCamera
{
    const float TargetPause = 1;
    const float TargetIn = 0.2f;
    const float TargetHold = 1.3f;
    const float TargetOut = 0.5f;
    const float TargetShare = 0.5f;
    const float LeastTargetSize = 2;

    /// <summary>Part of the view's size by which the target stands higher, for the logo's sake.</summary>
    const float TargetRise = 0.25f;

    /// <summary>Flies to what a quest wants, shows it and flies back.</summary>
    public static IEnumerator QuestTargetZoomEnumerator(CharacterCamera camera, BaseObject target)
    {
        while (target is Character { IsCompleteSetup: false } || LocalPlayer.MainChara() is { IsGround: false })
            yield return null;
        // The wait may take many frames in which any of them can vanish, so they are checked only
        // after it.
        if (camera == null || target == null || LocalPlayer.MainChara() is not { } player)
            yield break;
        player.SetState(CharacterStateType.Idle);
        // On leaving, these are disposed in reverse order: copy, view, curtain.
        using var curtain = FieldCurtain.Draw(camera);
        using var view = new PresentedView(camera, isEvent: false);
        using var copy = new PresentedCopy(target);
        player.PlayVoiceForEvent(CharacterVoiceUtils.voiceIdFindTarget);
        yield return Yielders.Get(TargetPause);
        if (camera != null)
            yield return ShowTarget(camera, target, view, copy);
    }

    static IEnumerator ShowTarget(CharacterCamera camera, BaseObject target, PresentedView view, PresentedCopy copy)
    {
        var (home, place) = (camera.BasePosition, target.GetCenterPosition());
        // A copy 10 high gives a size of 5 and a view centre 1.25 below the target; heights up to
        // 4 give the least size.
        var size = MathF.Max(copy.Height * TargetShare, LeastTargetSize);
        var below = new Vector3(0, size * TargetRise, 0);
        camera.UpdateScreenSize(size, TargetIn, Ease.InQuad);
        for (var time = 0f; time < TargetIn; time += (float)Clock.Delta)
        {
            // Follows a living target; once it is beaten or gone, the last known place serves for
            // the rest.
            if (target != null && target.Hp > 0)
                place = target.GetCenterPosition();
            camera.MoveCameraInstantlyToPosition(Vector3.Lerp(home, place - below, time * time / TargetIn / TargetIn));
            yield return null;
        }

        // The loop ends before its share reaches 1, so the exact place is set here, before the
        // print is made.
        camera.MoveCameraInstantlyToPosition(place - below);
        yield return view.Print();
        UIManager.I.PlayLogo(LogoType.TargetFound, false);
        copy.Show(place);
        for (var time = 0f; time < TargetHold; time += (float)Clock.Delta)
        {
            copy.Move();
            yield return null;
        }

        // Ends the copy before the flight back; the caller's using disposes it again, so Dispose
        // has to bear a second call.
        copy.Dispose();
        view.Fill();
        camera.UpdateScreenSize(camera.RestingSize, TargetOut, Ease.InOutQuad);
        for (var time = 0f; time < TargetOut; time += (float)Clock.Delta)
        {
            var share = time / TargetOut;
            PresentedView.ShowPrint(1 - share);
            // The goal is bounded anew in each frame because the view widens meanwhile. The share
            // eases at both ends: a quarter of the time covers about 16 percent of the way.
            camera.MoveCameraInstantlyToPosition(
                Vector3.Lerp(place - below, camera.GetBoundedPosition(home, camera.CameraSize), share * share * (3 - 2 * share)));
            yield return null;
        }
    }
}
