using System;
using System.Numerics;

namespace Viewer;

/// <summary>Squashes and stretches a figure, and lets it swing back.</summary>
struct Bounce
{
    const float Stiffness = 420;
    const float Damping = 19;

    float stretch;
    float speed;

    public void Push(float by) => speed += by;

    public Vector3 Step(float seconds)
    {
        // Short steps keep a stiff spring calm at any frame rate.
        for (var left = seconds; left > 0; left -= 0.005f)
        {
            var step = MathF.Min(left, 0.005f);
            speed -= (stretch * Stiffness + speed * Damping) * step;
            stretch += speed * step;
        }

        return new Vector3(1 - stretch * 0.7f, 1 + stretch, 1);
    }
}
