using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>How much a camera sees at its far end.</summary>
static class CameraPlanes
{
    public static Vector2 SizeAtFar(Camera camera)
    {
        var half = camera.Orthographic ? camera.Size : MathF.Tan(camera.FieldOfView * MathF.PI / 360) * camera.Far;
        return new Vector2(camera.Aspect, 1) * 2 * half;
    }
}
