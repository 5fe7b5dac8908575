using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Rain, snow and whatever else falls before the camera, and goes with it.</summary>
public sealed class WeatherObject : Component
{
    /// <summary>Place below the camera.</summary>
    [Stored] public Vector3 CameraOffset;
}
