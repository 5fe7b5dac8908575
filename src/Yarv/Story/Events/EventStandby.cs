using System;
using System.Numerics;

namespace Yarv;

/// <summary>An event that somebody has asked for.</summary>
/// <param name="PlayerStartPos">Where the player's character walks before it begins.</param>
/// <param name="FastStart">It doesn't wait until that character stands still.</param>
/// <param name="CanControlPlayer">The game goes on beside it.</param>
/// <param name="DoCharaFade">All others leave the stage.</param>
sealed record EventStandby(int EventId, Vector2? PlayerStartPos, bool FastStart, bool CanControlPlayer, bool DoCharaFade)
{
    /// <summary>Of all who have asked for the same event.</summary>
    public Action? OnFinish { get; set; }
}
