using Dravik;

namespace Yarv;

/// <summary>Stories that are told in talks. There are none yet.</summary>
public sealed class TalkManager : Singleton<TalkManager>
{
    public bool IsPlayingStory => false;

    /// <summary>Nobody is told of the end.</summary>
    public void InterruptPlayingTalk()
    {
    }
}
