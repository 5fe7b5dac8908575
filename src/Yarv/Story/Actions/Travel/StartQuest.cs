/*
 * Starts a quest through EventManager and holds the event until that routine ends.
 */
using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The player has a quest from now on.</summary>
public sealed class StartQuest : EventFlow
{
    [Stored] public int NpcId;
    [Stored] public int QuestId;

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play()
    {
        // Comes first, so that the quest starts with skipping stopped.
        EventManager.I.StopSkip();
        yield return EventManager.I.StartQuest(QuestId, NpcId);
    }
}
