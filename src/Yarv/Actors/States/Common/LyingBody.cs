using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A body that falls on its back lies behind its place. Where a wall is, it is drawn before that, and not inside.</summary>
sealed class LyingBody
{
    /// <summary>How far a lying body goes behind its place.</summary>
    const float Reach = 2.1f;

    /// <summary>Seconds until it lies, or stands again.</summary>
    const float FallTime = 0.4f;

    static readonly Vector2 Waist = new(0, 0.5f);
    static readonly Hit2D[] Walls = new Hit2D[1];

    float share;

    public void Stand(Character character) => (share, character.LyingOffset) = (0, Vector3.Zero);

    /// <param name="isDown">Whether it falls or lies; otherwise it gets up.</param>
    public void Advance(Character character, bool isDown)
    {
        share = Math.Clamp(share + (isDown ? 1 : -1) * (float)Clock.Delta / FallTime, 0, 1);
        var back = new Vector2(-character.MoveDirection, 0);
        var isAtWall = Physics2D.Raycast(character.GetPosition2D() + Waist, back, Reach, CommonLayerMask.StageLayerMask, Walls) > 0;
        var hidden = isAtWall ? Reach - Walls[0].Distance : 0;
        character.LyingOffset = new Vector3(-back * hidden * share, 0);
    }
}
