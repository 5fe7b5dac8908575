using System;
using Dravik;

namespace Yarv;

/// <summary>Stories that are told in talks. There are none yet.</summary>
public sealed class TalkManager : Singleton<TalkManager>
{
    public bool IsPlayingStory => false;

    /// <summary>Tells a story. None has a script yet: each ends as it begins.</summary>
    /// <param name="onEnd">Always runs.</param>
    public void StartStory(int messageId, Action onEnd) => onEnd();

    /// <summary>Nobody is told of the end.</summary>
    public void InterruptPlayingTalk()
    {
    }
}
