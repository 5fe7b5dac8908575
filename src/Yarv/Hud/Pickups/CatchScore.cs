using System;
using System.Numerics;

namespace Yarv;

/// <summary>Points of a boss rush on their way to their counter.</summary>
public sealed class CatchScore : CurvedFlier
{
    public void SetupCatch(Vector3 from, Vector3 end, double seconds, Action? onComplete) => Fly(from, end, seconds, onComplete);
}
