using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Moves a point after a target, faster and faster. When the target changes sides, it begins anew.</summary>
public sealed class Tracker(float acceleration = 2.5f, float minDistance = 0.05f)
{
    /// <summary>Share of the way that is left, per second.</summary>
    float speedRatio;

    float prevDiffX;

    /// <param name="time">In seconds.</param>
    public Vector3 CalcPosition(Vector3 currentPos, Vector3 targetPos, float time)
    {
        var fixedStep = (float)Clock.TickLength;
        for (var elapsed = 0f; elapsed < time; elapsed += fixedStep)
        {
            var step = float.Min(fixedStep, time - elapsed);
            var way = targetPos.X - currentPos.X;
            if (way * prevDiffX < 0)
                speedRatio = 0;
            prevDiffX = way;
            currentPos.X = Approach(currentPos.X, targetPos.X, step);
            currentPos.Y = Approach(currentPos.Y, targetPos.Y, step);
            if (currentPos.X == targetPos.X && currentPos.Y == targetPos.Y)
            {
                (speedRatio, prevDiffX) = (0, 0);
                break;
            }

            speedRatio += step * acceleration;
        }

        return currentPos;
    }

    float Approach(float from, float to, float step) =>
        float.Abs(to - from) < minDistance ? to : from + step * (to - from) * speedRatio;
}
