namespace Yarv;

/// <summary>Goes on some lines farther down if a quest is open.</summary>
public sealed class TalkEventJUMPQUESTING : JumpEvent
{
    protected override int FindNextLine(TalkLine line) =>
        GlobalDataManager.I.QuestManager.CheckRequiredQuest(line.Int(6)) ? line.Int(7) : 0;
}
