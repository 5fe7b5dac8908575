using System;

namespace Engine;

/// <summary>A fader that many cues hang on.</summary>
sealed class SoundCategory
{
    /// <summary>By how much of the full level the fader moves within a second.</summary>
    const float Down = 5, Up = 1;

    float lowest = 1, room = 1;

    public volatile float Volume = 1;

    /// <summary>Only one cue sounds at a time; see <see cref="Sound.TakeTurns"/>.</summary>
    public volatile bool TakesTurns;

    public float Gain => Volume * room;

    /// <summary>While this one sounds, the other goes down; see <see cref="Sound.GiveWay"/>.</summary>
    public SoundCategory? Major { get; private set; }

    public void GiveWay(SoundCategory major, float level) => (Major, lowest) = (major, level);

    /// <summary>Moves the fader on.</summary>
    public void Move(bool isMajorHeard, float seconds) =>
        room = isMajorHeard ? Math.Max(room - Down * seconds, lowest) : Math.Min(room + Up * seconds, 1);
}
