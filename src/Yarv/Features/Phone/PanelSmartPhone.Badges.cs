using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

// What waits in the apps.
public sealed partial class PanelSmartPhone
{
    readonly Dictionary<PhoneAppType, PhoneBadgeStatus> activeBadgeDic = [];

    public IReadOnlyDictionary<PhoneAppType, PhoneBadgeStatus> ActiveBadgeDic => activeBadgeDic;

    /// <summary>Replaces the badges of the apps that are named.</summary>
    public void SetiveBadgeDic(IReadOnlyList<PhoneBadgeStatus> badges)
    {
        foreach (var badge in badges)
            activeBadgeDic[badge.AppType] = badge;
    }

    /// <summary>Changes a badge that the phone knows, and leaves its button alone.</summary>
    public void UpdateBadgeDic(PhoneAppType app, int num)
    {
        if (activeBadgeDic.TryGetValue(app, out var badge))
            badge.BadgeParam = num;
    }

    public int GetBadge(PhoneAppType app) => activeBadgeDic.GetValueOrDefault(app)?.BadgeParam ?? 0;

    public void UpdateBadge(PhoneAppType app, int num)
    {
        UpdateBadgeDic(app, num);
        if (PanelHome != null)
            PanelHome.UpdateBadge(app, num);
    }

    /// <summary>Counts the threads whose last message the player hasn't read, or has still to answer.</summary>
    public void UpdateUpdateQuestBadge(QuestContactGroupListApiResponse? threads)
    {
        var isFirst = GlobalDataManager.I.QuestManager.HasFirstSmartphoneQuest();
        var waiting = threads?.UserMessageGroups.Count(thread => thread.MessageLogs is [.., var last] && !(isFirst && last.QuestId == 0)
            && (!last.IsRead || last.QuestState is QuestState.Acceptable or QuestState.Reportable or QuestState.Clearable));
        if (PanelHome != null)
            PanelHome.UpdateQuestButtonBadge(waiting ?? 0);
    }
}
