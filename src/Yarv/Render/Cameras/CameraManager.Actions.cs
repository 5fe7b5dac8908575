/*
 * Plays the camera moves of timelines: the view goes to a wanted offset, size and angle, stays
 * there, and returns. One routine runs at a time, and a new move stops the one before. The state
 * to return to is shared between them, so a chain of interrupted moves still ends where the first
 * began.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

// How timelines lead the camera.
public sealed partial class CameraManager
{
    Routine? actionCamera;

    /// <summary>Offset, size and angles that the camera returns to when the last of several moves is over.</summary>
    (Vector2 Offset, float Size, Vector3 Angles)? undisturbed;

    internal void PlayActionCamera(ActionObjectEventCamera move, Character owner)
    {
        actionCamera?.Stop();
        var camera = MainCamera!;
        // Needs a main camera. Kept if a stopped move has left it set: when B interrupts A, B
        // returns to the view from before A, not to A's close-up.
        undisturbed ??= (camera.OverallOffset.Value, camera.CameraSize, camera.Transform.LocalAngles);
        actionCamera = Run(MoveForAction(camera, move, owner));
    }

    IEnumerator MoveForAction(GameCameraBase camera, ActionObjectEventCamera move, Character owner)
    {
        var (offset, size, angles) = undisturbed!.Value;
        if (move.Position != Vector2.Zero)
            camera.OverallOffset.Tween(OffsetFor(move, owner, offset), move.InDuration, move.InEase);
        if (move.Size > 0)
            camera.UpdateScreenSize(move.Size, move.InDuration, move.InEase);
        if (move.RotateZ != 0)
            camera.Transform.LocalTurnTo(angles with { Z = angles.Z + move.RotateZ }, move.InDuration).Ease(move.InEase);

        // The wait includes the way in: 2 s in all with 0.5 s back waits 1.5 s. If the way back is
        // longer than the whole, it starts at once.
        var back = MathF.Max(move.OutDuration, 0);
        camera.OverallOffset.Lock();
        try
        {
            yield return Wait.Seconds(MathF.Max(move.TotalDuration - back, 0));
        }
        finally
        {
            camera.OverallOffset.Unlock();
        }

        // Cleared before the check, so a camera that is gone leaves no old values to the next
        // move.
        undisturbed = null;
        if (camera == null)
            yield break;
        camera.OverallOffset.Tween(offset, back, move.OutEase);
        camera.UpdateScreenSize(size, back, move.OutEase);
        camera.Transform.LocalTurnTo(angles, back).Ease(move.OutEase);
    }

    /// <param name="before">What stays on an axis that the move leaves alone.</param>
    Vector2 OffsetFor(ActionObjectEventCamera move, Character owner, Vector2 before)
    {
        var view = CameraActionEventPosition.AsVector2() - MainCamera!.OverallOffset.Value;      // an earlier move may still hold it
        var wanted = owner.GetPosition2D() - view - (owner.IsLeft ? move.Position with { X = -move.Position.X } : move.Position);
        // With the owner at x 10, the view without its offset at 4 and a position of 2, the offset
        // becomes 4, or 8 if he faces left.
        return new Vector2(move.Position.X == 0 ? before.X : wanted.X, move.Position.Y == 0 ? before.Y : wanted.Y);
    }
}
