using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows one of the player's quests until he has read it.</summary>
public sealed class OpenQuestInformationEvent : EventFlow
{
    [Stored] public int QuestId;

    protected override IEnumerator Play()
    {
        EventManager.I.StopSkip();
        yield return EventManager.I.OpenQuestInformation(QuestId);
    }
}
