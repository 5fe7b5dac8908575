/*
 * Searches the quest manager's open quests for QuestingId each time it is asked; with no open
 * quests it is false.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The player has taken that quest.</summary>
public sealed class IsQuesting : Condition
{
    [Stored] public int QuestingId;

    public override bool Validate()
    {
        foreach (var quest in GlobalDataManager.I.QuestManager.OpenQuestModels)
            if (quest.QuestId == QuestingId)
                return true;
        return false;
    }
}
