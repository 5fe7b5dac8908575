using System.Numerics;

namespace Yarv;

/// <summary>Something of the field that balloons and signs hang over.</summary>
public interface IHasBalloonPosition
{
    /// <summary>In the world of the interface.</summary>
    Vector3 BalloonPositionUI { get; }
}
