using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

// Which events the player has seen. The server knows; each is asked for once.
public sealed partial class EventManager
{
    /// <summary>True for those that were seen.</summary>
    readonly Dictionary<int, bool> vistrelHistoryCache = [];

    readonly List<int> vistrelHistoryRequestList = [];
    int loadingVistrelHistoryCount;

    bool IsLoadingVistrelHistory => loadingVistrelHistoryCount > 0;

    /// <summary>Asks for the event together with others, at the next <see cref="RequestVistrelHistory"/>.</summary>
    public void AddVistrelHistryRequest(int eventId)
    {
        if (eventId > 0 && !vistrelHistoryRequestList.Contains(eventId))
            vistrelHistoryRequestList.Add(eventId);
    }

    public void RequestVistrelHistory()
    {
        if (vistrelHistoryRequestList.Count > 0)
            RequestVistrelHistoryCash([.. vistrelHistoryRequestList]);
    }

    /// <summary>Asks for those that aren't known yet.</summary>
    /// <param name="onComplete">Runs in any case, at once if there is nothing to ask for.</param>
    public void RequestVistrelHistoryCash(IReadOnlyCollection<int> eventIds, Action? onComplete = null)
    {
        vistrelHistoryRequestList.RemoveAll(eventIds.Contains);
        if (FindUnknown(eventIds).Count > 0)
            Run(CheckVistrelHistory(eventIds, onComplete));
        else
            onComplete?.Invoke();
    }

    /// <summary>Also for talks, which are counted together with events.</summary>
    /// <param name="onEnd">Gets whether the player has not seen the event. One without a script counts as seen.</param>
    public void CheckNotPlayVistrel(int eventId, Action<bool> onEnd)
    {
        if (HasScript(eventId) || AssetManager.Has(AssetPath.StoryTalk.GetAssetBundleName(eventId)))
            RequestVistrelHistoryCash([eventId], () => onEnd(CheckNotPlayVistrelInCache(eventId)));
        else
            onEnd(false);
    }

    /// <summary>True also for what nobody has asked for.</summary>
    public bool CheckNotPlayVistrelInCache(int eventId) => !vistrelHistoryCache.GetValueOrDefault(eventId);

    /// <summary>For events that play each time.</summary>
    public void ForceSetVistrelHistoryCash(int eventId, bool isPlayed) => vistrelHistoryCache[eventId] = isPlayed;

    /// <summary>For an event or a talk that the player sees once in his life.</summary>
    /// <param name="play">Gets the action that ends the waiting for it.</param>
    public IEnumerator PlayOnce(int eventId, Action<Action> play)
    {
        var isNew = false;
        yield return new WaitForCallback(done => CheckNotPlayVistrel(eventId, notPlayed =>
        {
            isNew = notPlayed;
            done();
        }));
        if (!isNew)
            yield break;
        yield return new WaitForCallback(play);
        yield return RegistVistrelHistory(new VistrelHistory { Id = eventId, IsRead = true });
    }

    public IEnumerator RegistVistrelHistory(VistrelHistory history, Action<bool>? onEnd = null) => RegistVistrelHistory([history], onEnd);

    /// <summary>Tells the server. Here the entries count at once.</summary>
    /// <param name="onEnd">Always runs, with whether the server has taken them.</param>
    public IEnumerator RegistVistrelHistory(List<VistrelHistory> histories, Action<bool>? onEnd = null)
    {
        foreach (var entry in histories)
            vistrelHistoryCache[entry.Id] = entry.IsRead;
        var request = NetworkManager.Request(new QuestRegistVistrelReadApi { Param = { Ids = histories } });
        loadingVistrelHistoryCount++;
        try
        {
            yield return request;
        }
        finally
        {
            loadingVistrelHistoryCount--;       // also when the stage goes on which somebody waits for it
        }

        onEnd?.Invoke(request.Response is { Success: true });
    }

    public IEnumerator WaitCompleteVistrelHistoryCashe(Action? onComplete)
    {
        while (IsLoadingVistrelHistory)
            yield return null;
        onComplete?.Invoke();
    }

    List<int> FindUnknown(IEnumerable<int> eventIds) => [.. eventIds.Where(id => id > 0 && !vistrelHistoryCache.ContainsKey(id)).Distinct()];

    /// <summary>One call goes out after the other, since the answer to one may be all that the next one wants.</summary>
    IEnumerator CheckVistrelHistory(IReadOnlyCollection<int> eventIds, Action? onComplete)
    {
        while (IsLoadingVistrelHistory)
            yield return null;
        if (FindUnknown(eventIds) is { Count: > 0 } unknown)
        {
            loadingVistrelHistoryCount++;
            var request = NetworkManager.Request(new QuestCheckVistrelHistoryApi { Param = { Ids = unknown } });
            yield return request;
            loadingVistrelHistoryCount--;
            foreach (var entry in request.Response?.IsReadIds ?? [])
                vistrelHistoryCache.TryAdd(entry.Id, entry.IsRead);
        }

        onComplete?.Invoke();
    }
}
