using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Tells a story in a talk. The player sees it although he skips the event.</summary>
public sealed class PlayStory : EventCall
{
    [Stored] public int StoryID;

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        EventManager.I.StopSkip();
        EventManager.I.PlayStory(StoryID, onEnd);
    }
}
