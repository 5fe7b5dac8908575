using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Opens a quest board of the field, as a tap on its sign would. It stays open after the event. Who skips that doesn't want it.</summary>
public sealed class OpenQuestBoard : EventStep
{
    [Stored] public int BoardId;

    protected override void Do()
    {
        if (!EventManager.I.IsSkip
            && StageManager.I.SchoolMoveObjects.Find(sign => sign is LightingQuestSignageObject board && board.BoardId == BoardId) is { } found)
            found.Enter();
    }
}
