using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Leads the player through his quests. Whoever knows what has become of one tells.
public sealed partial class PanelTargetNavi
{
    /// <summary>Frames after which each cursor goes to the place that is nearest now.</summary>
    const int UpdateSpan = 21;

    /// <summary>By <see cref="QuestIconType"/>.</summary>
    [Stored] public Sprite[] QuestIcons = [];

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public Sprite[] QuestFrames = [];

    readonly List<QuestNaviModel> questNavis = [];
    int frames;
    Vector2 lastPlace;
    (int Things, int Enemies) last;

    /// <summary>Those that are under way, oldest first.</summary>
    public IReadOnlyList<QuestNaviModel> QuestNavis => questNavis;

    public Sprite GetCursorIcon(UserOpenQuest quest) => QuestIcons[(int)(RowOf(quest)?.GetQuestIconType(quest.QuestState) ?? QuestIconType.Human)];

    public Sprite GetCursorIconFrame(UserOpenQuest quest) => QuestFrames[CategoryOf(quest).Look];

    public static Color GetCursorIconColor(UserOpenQuest quest) => QuestCategoryColor.GetQuestCategoryOverlayColor(CategoryOf(quest));

    /// <summary>Nothing that the quest wants now is anywhere in a province.</summary>
    /// <param name="data">That of another province; otherwise the one where the player is.</param>
    public bool QuestNotFoundProvince(UserOpenQuest quest, NaviData? data = null)
    {
        if (data == null)
            data = naviDataHolder.Asset;
        return RowOf(quest) is not { } master
            || !Array.Exists(NaviWay.Of(quest, master), way => NaviTargetSearch.Search(data, way.Type, way.Value, quest.QuestId, default) is not null);
    }

    /// <summary>Begins with the quests as they are now. There are none in the first lessons.</summary>
    public void SetUpQuestNavi()
    {
        if (IsTutorial)
        {
            CleanupQuestNavi();
            return;
        }

        var quests = GlobalDataManager.I.QuestManager.OpenQuestModels;
        for (var i = questNavis.Count - 1; i >= 0; i--)
            if (!quests.Exists(quest => quest.QuestId == questNavis[i].Quest.QuestId))
                RemoveQuestNavi(questNavis[i]);
        foreach (var quest in quests)
        {
            AddQuestNavi(quest);
            UpdateCursor(quest);
        }
    }

    /// <summary>Does nothing for a quest that is known, or of which no row tells.</summary>
    public void AddQuestNavi(UserOpenQuest quest)
    {
        if (IsTutorial || Find(quest.QuestId) is not null || TimeManager.I.IsExpired(quest.ExpireAt)
            || GlobalDataManager.I.QuestManager.GetMasterOpenQuest(quest.QuestId) is not { } master)
            return;
        var model = new QuestNaviModel(this, quest, master);
        questNavis.Add(model);
        if (LocalPlayer.Hud() is { } hud)
            hud.CreateQuestNaviButton(model);
        model.Update(quest);
    }

    /// <summary>The quest has got farther, or back.</summary>
    public void UpdateCursor(UserOpenQuest quest) => Find(quest.QuestId)?.Update(quest);

    public void UpdateAllCursor()
    {
        foreach (var model in questNavis)
            model.Update(model.Quest);
    }

    public void RemoveQuestNavi(int questId)
    {
        if (Find(questId) is { } model)
            RemoveQuestNavi(model);
    }

    /// <summary>Draws the player's eye to the cursors of a quest.</summary>
    /// <param name="delay">In seconds.</param>
    public void QuestNaviButtonEffect(int questId, float delay) => Find(questId)?.PlayEffect(delay);

    public void CleanupQuestNavi()
    {
        while (questNavis.Count > 0)
            RemoveQuestNavi(questNavis[0]);
    }

    /// <summary>Where the way of a quest leads from here; null if that isn't known.</summary>
    public Vector2? GoalOf(int questId) => Find(questId)?.Goal;

    static MasterOpenQuest? RowOf(UserOpenQuest quest) => GlobalDataManager.I.QuestManager.GetMasterOpenQuest(quest.QuestId);

    static QuestCategory CategoryOf(UserOpenQuest quest) => RowOf(quest) is { } master
        ? GlobalDataManager.I.QuestManager.GetMasterScenario(master.ScenarioId)?.Category ?? master.QuestCategory
        : QuestCategory.Side;

    QuestNaviModel? Find(int questId)
    {
        foreach (var model in questNavis)
            if (model.Quest.QuestId == questId)
                return model;
        return null;
    }

    /// <summary>Another place can be nearer only if the player has walked, or something has come or gone.</summary>
    void UpdateQuests(Vector2 place)
    {
        frames = (frames + 1) % UpdateSpan;
        var present = (PlacementObjectManager.I.Version, CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Count);
        if (frames != 0 || questNavis.Count == 0 || present == last && Vector2.DistanceSquared(place, lastPlace) < 1)
            return;
        (lastPlace, last) = (place, present);
        foreach (var model in questNavis)
            model.Retarget();
    }

    void RemoveQuestNavi(QuestNaviModel model)
    {
        model.RemoveAll();
        questNavis.Remove(model);
        if (LocalPlayer.Hud() is { } hud)
            hud.DeleteQuestNaviButton(model);
    }
}
