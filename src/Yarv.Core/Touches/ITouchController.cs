using System.Numerics;

namespace Yarv;

/// <summary>Steers the player's character by what the finger does.</summary>
public interface ITouchController
{
    /// <summary>Left and right are exchanged.</summary>
    bool IsFlipXInput { get; }

    /// <summary>The character's state allows the buttons of a long touch.</summary>
    bool IsOpenableSkillButton { get; }

    void OnDown();

    /// <summary>Each frame in which the finger moves.</summary>
    /// <param name="delta">From the pad's middle, in centimetres.</param>
    void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton);

    /// <summary>Each frame without a finger, and at the end of each touch.</summary>
    void OnUpdateNone();

    /// <summary>The touch is over, after everything else was told of it.</summary>
    void OnUpReset();

    /// <summary>A touch held for long moves or ends, and what the character does for it ends too.</summary>
    void OnEndLongTouch();

    /// <summary>The frame is over; what was asked for once is forgotten.</summary>
    void ResetEndUpdate();
}
