using System.Collections;

namespace Yarv;

/// <summary>The player reports a quest and sees what he has won.</summary>
public sealed class TalkEventFINISHQUEST : TalkEventBase
{
    int questId;
    int npcId;

    public override IEnumerator? Play() => questId == 0 ? null : WithoutTaps(Finish());

    protected override void Setup(TalkLine line)
    {
        if (line.Holds(7))
            (questId, npcId) = (line.Int(6), line.Int(7));
    }

    IEnumerator Finish()
    {
        yield return GlobalDataManager.I.QuestManager.FinishQuest(questId, npcId, []);
    }
}
