using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The tail by which a balloon points at who speaks. Its picture leans to the right.</summary>
static class BalloonTail
{
    /// <summary>From the balloon's ends.</summary>
    const float Margin = 21;

    /// <summary>Degrees that it leans more when it points out of the screen.</summary>
    const float Lean = 18;

    extension(RectTransform tail)
    {
        /// <param name="paper">The balloon, on whose lower edge the tail moves.</param>
        /// <param name="x">Of the speaker, from the balloon's middle. Beyond its ends the tail stays there.</param>
        /// <param name="isBeyondScreen">The speaker isn't to be seen.</param>
        public void PointAt(RectTransform paper, float x, bool isBeyondScreen)
        {
            var half = MathF.Max(paper.Rect.Width / 2 - Margin, 0);
            tail.LocalPosition = tail.LocalPosition with { X = System.Math.Clamp(x, -half, half) };
            var side = MathF.Round(x) < 0 ? -1 : 1;         // without trembling right above the speaker
            tail.LocalScale = new Vector3(side, 1, 1);
            tail.LocalAngles = new Vector3(0, 0, isBeyondScreen ? Lean * side : 0);
        }
    }
}
