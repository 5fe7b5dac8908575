using System.Numerics;
using Engine;
using Yarv;

namespace Viewer;

/// <summary>A figure of the canvas that can be hit.</summary>
sealed record HitFigure(RectTransform Figure, float Height) : IDamageTarget
{
    public bool IsMainCharacter => false;

    public bool IsOwnCharacter => false;

    public Vector3? HitPosition => null;

    /// <summary>Over its head.</summary>
    public Vector3 BalloonPositionUI => Vector3.Transform(new Vector3(0, Height, 0), Figure.Matrix);
}
