namespace Yarv;

/// <summary>Goes on some lines farther down if the player has taken a quest.</summary>
public sealed class TalkEventJUMPQUESTING : JumpEvent
{
    protected override int FindNextLine(TalkLine line) =>
        GlobalDataManager.I.QuestManager.OpenQuestModels.Exists(quest => quest.QuestId == line.Int(6) && quest.IsQuesting)
            ? line.Int(7)
            : 0;
}
