using System;
using System.Globalization;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Points to a place of the field: it stands there, or at the edge of the screen with an arrow.</summary>
public class NaviCursor : CacheableObject
{
    /// <summary>Arrow and icon.</summary>
    [Stored] public RectTransform Cursor;

    /// <summary>Turns to the place.</summary>
    [Stored] public RectTransform RotateRoot;

    /// <summary>Null while it points nowhere.</summary>
    public NaviTargetObject? Target { get; set; }

    /// <summary>"999m", "1.0km".</summary>
    public static string GetLengthText(float length) => length < 1000
        ? MathF.Max(length, 0).ToString("f0", CultureInfo.InvariantCulture) + "m"
        : (length / 1000).ToString("f1", CultureInfo.InvariantCulture) + "km";

    /// <summary>Puts the cursor onto its target.</summary>
    public virtual void UpdateCursor()
    {
        if (Target == null)
            return;
        Target.UpdateUiPosition(CameraManager.I);
        Transform.Position = Target.PositionUI;
    }

    /// <summary>Keeps the cursor where it may stand.</summary>
    /// <param name="positionRect">Around the middle of its parent.</param>
    public virtual void UpdateCursorRect(Rect positionRect)
    {
        var wanted = Transform.LocalPosition;
        var (width, height) = (positionRect.Width / 2, positionRect.Height / 2);
        var stands = new Vector3(System.Math.Clamp(wanted.X, -width, width), System.Math.Clamp(wanted.Y, -height, height), 0);
        var way = wanted - stands;
        Transform.LocalPosition = stands;
        RotateRoot.LocalAngles = new Vector3(
            0, 0, way.X == 0 && way.Y == 0 ? -90 : float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
