using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>A quest of the player's is over. The event goes on when he has seen what it has brought.</summary>
public sealed class FinishQuest : EventFlow
{
    [Stored] public int QuestId;
    [Stored] public int NpcId;

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play()
    {
        EventManager.I.StopSkip();
        yield return EventManager.I.FinishQuest(QuestId, NpcId);
    }
}
