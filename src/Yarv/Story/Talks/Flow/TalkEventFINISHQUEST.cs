using System.Collections;

namespace Yarv;

/// <summary>The player reports a quest and sees what he has won.</summary>
public sealed class TalkEventFINISHQUEST : TalkEventBase
{
    int questId;
    int npcId;

    public override IEnumerator? Play()
    {
        if (questId == 0)
            return null;
        Controller.StopSkip(false);
        return WithoutTaps(Panel.GiveWay(EventManager.I.FinishQuest(questId, npcId)));
    }

    protected override void Setup(TalkLine line)
    {
        if (line.Holds(7))
            (questId, npcId) = (line.Int(6), line.Int(7));
    }
}
