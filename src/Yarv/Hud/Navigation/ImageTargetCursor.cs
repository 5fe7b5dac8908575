using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Also shows what stands at the place and how far it is.</summary>
public class ImageTargetCursor : NaviCursor
{
    [Stored] public Image TargetIcon;
    [Stored] public Label LengthText;

    int shownLength = -1;

    /// <summary>"999m", "1.0km".</summary>
    public static string GetLengthText(float length) => length < 1000
        ? MathF.Max(length, 0).ToString("f0") + "m"
        : (length / 1000).ToString("f1") + "km";

    public override void UpdateCursorRect(Rect screenRect, Rect positionRect)
    {
        base.UpdateCursorRect(screenRect, positionRect);
        TargetIcon.Transform.Rotation = Quaternion.Identity;
        if (Target != null)
            ShowLength(Target!.GetPosition2D());
    }

    /// <summary>From the edge of the view: nothing is said of what is seen.</summary>
    void ShowLength(Vector2 place)
    {
        if (LocalPlayer.MainChara() is not { } player || CameraManager.I.MainCamera.Alive() is not { } camera)
            return;
        var length = Vector2.Distance(place, player.GetPosition2D()) - camera.MyCamera.Size * camera.MyCamera.Aspect;
        LengthText.Enabled = length >= 0.5f;        // less would read 0m
        var metres = (int)MathF.Round(length);
        if (shownLength == metres)
            return;
        shownLength = metres;
        LengthText.Text = GetLengthText(length);
    }
}
