using System.Numerics;

namespace Yarv;

public sealed class LockCameraAreaParams : BaseEventParams
{
    /// <summary>The area is given up once the fight there is won; −1 for none.</summary>
    public int LockArea;

    public Vector2 Size;

    /// <summary>Seconds in which the view slides there.</summary>
    public float SlideTime;

    /// <summary>The edges that the view keeps to, from the area's place.</summary>
    public float Left;

    /// <inheritdoc cref="Left"/>
    public float Right;

    /// <inheritdoc cref="Left"/>
    public float Bottom;

    /// <inheritdoc cref="Left"/>
    public float Top;

    /// <summary>0 leaves that of the field.</summary>
    public float CameraSize;

    /// <summary>Otherwise the field's edge counts.</summary>
    public bool HasLeft = true;

    /// <inheritdoc cref="HasLeft"/>
    public bool HasRight = true;

    /// <inheritdoc cref="HasLeft"/>
    public bool HasBottom = true;

    /// <inheritdoc cref="HasLeft"/>
    public bool HasTop = true;

    protected internal override void Pass(ParamLists lists)
    {
        lists.Next(ref LockArea).NextPair(ref Size).Next(ref SlideTime);
        lists.Next(ref Left).Next(ref Right).Next(ref Bottom).Next(ref Top).Next(ref CameraSize);
        lists.Next(ref HasLeft).Next(ref HasRight).Next(ref HasBottom).Next(ref HasTop);
    }
}
