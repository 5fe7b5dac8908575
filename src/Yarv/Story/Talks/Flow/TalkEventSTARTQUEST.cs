/*
 * Starts the quest of cell 6 with the id of cell 7; without cell 7 both stay 0 and Play does
 * nothing.
 */
using System.Collections;

namespace Yarv;

/// <summary>The player has a quest from now on.</summary>
public sealed class TalkEventSTARTQUEST : TalkEventBase
{
    int questId;
    int npcId;

    public override IEnumerator? Play() => questId == 0 ? null : WithoutTaps(EventManager.I.StartQuest(questId, npcId));

    protected override void Setup(TalkLine line)
    {
        if (line.Holds(7))
            (questId, npcId) = (line.Int(6), line.Int(7));
    }
}
