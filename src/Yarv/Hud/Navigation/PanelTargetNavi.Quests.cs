using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// Leads the player through his quests. It looks every few frames what has become of them, so nobody has to tell.
public sealed partial class PanelTargetNavi
{
    const int UpdateSpan = 21;

    readonly List<QuestNaviModel> questNavis = [];
    int frames;

    /// <summary>Those that are under way, oldest first.</summary>
    public IReadOnlyList<QuestNaviModel> QuestNavis => questNavis;

    /// <summary>Begins with the quests as they are now. There are none in the first lessons.</summary>
    public void SetUpQuestNavi()
    {
        if (IsTutorial)
        {
            CleanupQuestNavi();
            return;
        }

        var manager = GlobalDataManager.I.QuestManager;
        var quests = manager.OpenQuestModels;
        for (var i = questNavis.Count - 1; i >= 0; i--)
            if (!quests.Exists(quest => quest.QuestId == questNavis[i].Quest.QuestId))
                RemoveQuestNavi(questNavis[i]);
        foreach (var quest in quests)
            UpdateQuestNavi(quest, manager);
    }

    public void CleanupQuestNavi()
    {
        while (questNavis.Count > 0)
            RemoveQuestNavi(questNavis[0]);
    }

    void UpdateQuests()
    {
        frames = (frames + 1) % UpdateSpan;
        if (frames == 0)
            SetUpQuestNavi();
    }

    void UpdateQuestNavi(UserOpenQuest quest, QuestManager manager)
    {
        var model = questNavis.Find(known => known.Quest.QuestId == quest.QuestId);
        if (model is null)
        {
            if (TimeManager.I.IsExpired(quest.ExpireAt) || manager.GetMasterOpenQuest(quest.QuestId) is not { } master)
                return;
            questNavis.Add(model = new QuestNaviModel(this, quest, master));
            if (LocalPlayer.Hud() is { } hud)
                hud.CreateQuestNaviButton(model);
        }

        model.Update(quest);
    }

    void RemoveQuestNavi(QuestNaviModel model)
    {
        model.RemoveAll();
        questNavis.Remove(model);
        if (LocalPlayer.Hud() is { } hud)
            hud.DeleteQuestNaviButton(model);
    }
}
