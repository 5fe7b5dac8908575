using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Talks and stories, as the school's screens use them. Whoever plays them puts itself into <see cref="Current"/>.</summary>
public interface IStoryPlayer
{
    static IStoryPlayer() => World.OnReload(static () => Current = null);

    static IStoryPlayer? Current { get; set; }

    bool IsPlayingStory { get; }

    /// <summary>Answers whether the player has yet to see a scenario.</summary>
    IEnumerator CheckNotPlayVistrel(int scenarioId, Action<bool> onEnd);

    /// <summary>Plays a scenario to its end, with all other windows of talks hidden meanwhile.</summary>
    IEnumerator PlayStory(int scenarioId);

    /// <summary>Remembers on the server that the player has seen it.</summary>
    IEnumerator RegistVistrelHistory(int scenarioId);
}
