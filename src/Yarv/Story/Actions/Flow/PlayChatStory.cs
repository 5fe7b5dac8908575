using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Somebody calls: the phone opens with his messages, and the event goes on when the player has read them.</summary>
public sealed class PlayChatStory : EventFlow
{
    [Stored] public int StoryID;

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play()
    {
        EventManager.I.StopSkip();
        return EventManager.I.PlayChatStory(StoryID);
    }
}
