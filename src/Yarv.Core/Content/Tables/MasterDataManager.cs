using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Extensions;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>
/// The game's master data: everything that the server publishes and the client only reads. Tables that the server has changed are fetched,
/// all others come from the device.
/// </summary>
public sealed partial class MasterDataManager : SingletonComponent<MasterDataManager>
{
    const string LoadFailed = "データの読み込みに失敗しました\nリトライしますか?";

    readonly Dictionary<string, int> currentSaveVersions = [];
    IReadOnlyCollection<VersionedMasterDataVersion>? listedVersions;
    Dictionary<string, int> masterVersions = [];
    bool autoRetry = true;

    /// <summary>Nobody may read the tables before. It stays true from the first complete load on.</summary>
    public bool IsInitialize { get; private set; }

    public bool IsLoading { get; private set; }

    /// <summary>Of the master data as a whole, as the server counts it.</summary>
    public int CurrentVersion { get; private set; }

    /// <summary>The pages that the web view may open, by type.</summary>
    public Dictionary<WebviewType, WebviewUrl> MasterWebviewUrls { get; } = [];

    public List<MasterEnemyReward> MasterEnemyRewards { get; private set; } = [];

    /// <summary>Forgets all stored tables. Those in memory stay.</summary>
    public static void ClearCache() => MasterDataFiles.DeleteAll();

    /// <summary>
    /// Fetches the tables whose version isn't stored yet and loads all. The task also ends after a failure: the first is followed by
    /// another try, the next by a question to the player. Whoever needs the tables waits for <see cref="IsInitialize"/>.
    /// </summary>
    public Task LoadAll(IReadOnlyCollection<VersionedMasterDataVersion>? versionList)
    {
        if (IsLoading)
            return this.RunTaskWithDefault(WaitLoadComplete());

        listedVersions = versionList;
        masterVersions = [];
        foreach (var listed in versionList ?? [])
            if (Masters.ContainsKey(listed.Name))
                masterVersions[listed.Name] = listed.Version;
        var missing = masterVersions.Keys.Where(name => !MasterDataFiles.Exists(name, masterVersions[name])).ToList();
        IsLoading = true;
        return this.RunTaskWithDefault(LoadAllTask(missing));
    }

    public IEnumerator WaitLoadComplete()
    {
        while (IsLoading)
            yield return null;
    }

    /// <summary>Loads again in the versions that the server has now.</summary>
    public void VersionCheckAndLoad()
    {
        var versions = listedVersions;
        new SchoolVersionApi().Reqeust(response => versions = response.Versions, onComplete: () => LoadAll(versions));
    }

    /// <summary>Whether the server has another version of a table than the game.</summary>
    public bool CheckMasterUpdateExists(IEnumerable<VersionedMasterDataVersion> versions) =>
        versions.Any(listed => Masters.TryGetValue(listed.Name, out var table) && table.Version != listed.Version);

    public void UpdateCurrentVersion(int version) => CurrentVersion = version;

    /// <summary>Fetches tables anew that have expired since they were stored.</summary>
    public IEnumerator ReacquireCache(params IEnumerable<string> fileNames)
    {
        yield return WaitLoadComplete();
        var expired = MasterDataFiles.Present(fileNames);
        if (expired.Count == 0)
            yield break;
        IsLoading = true;
        expired.ForEach(MasterDataFiles.Delete);
        yield return LoadAllTask(expired);
    }

    public MasterItem? GetMasterDataItem(int id) => MasterDataItems.Get(id);

    public MasterFood? GetMasterFood(int id) => MasterFoods.Get(id);

    public MasterEquipment? GetMasterDataEquipment(int id) => MasterDataEquipments.Get(id);

    public MasterRecipe? GetMasterRecipe(int id) => MasterDataRecipes.Get(id);

    /// <summary>In the order of the ids; unknown ones are left out.</summary>
    public MasterSkill[] GetMasterSkillDatas(IEnumerable<int>? skillIds) =>
        [.. (skillIds ?? []).Select(MasterDataSkills.Get).OfType<MasterSkill>()];

    /// <summary>A page replaces the one of its type.</summary>
    public void UpdateMasterDataModel(IEnumerable<WebviewUrl>? list)
    {
        foreach (var page in list ?? [])
            MasterWebviewUrls[page.Type] = page;
    }

    /// <summary>Takes over the rows that a new player needs before the tables are loaded.</summary>
    public void UpdateMasterData(DebugMasterDataApiResponse response)
    {
        MasterDataBaseCharas.Set(response.BaseCharacters);
        MasterDataPlayerCharas.Set(response.PlayerCharacters);
        MasterDataEquipments.Set(response.Equipments);
        MasterDataItems.Set(response.Items);
        MasterDataHits.Set(response.Hits);
        MasterDataSkillRanges.Set(response.SkillRanges);
        MasterDataSkills.Set(response.Skills);
        MasterDataLearnSkills.Set(response.LearnSkills);
        MasterDataBullets.Set(response.Bullets);
        MasterProvinces.Set(response.Provinces);
        MasterZones.Set(response.Zones);
        MasterEnemys.Set(response.Enemies);
        MasterCores.Set(response.Cores);
        MasterEnemyRewards = response.EnemyRewards ?? MasterEnemyRewards;
        LinkSkills();
    }

    IEnumerator LoadAllTask(List<string> updateMasters)
    {
        Exception? failure;
        try
        {
            if (updateMasters.Count > 0)
                yield return Fetch(updateMasters);
            var loading = new MasterDataLoading([.. Masters.Values.Select(table => (table, GetVersion(table.Name)))]);
            yield return loading;
            failure = loading.Failure;
            if (failure is null)
            {
                loading.Publish();
                LinkSkills();
            }
        }
        finally
        {
            IsLoading = false;
        }

        if (failure is null)
            IsInitialize = autoRetry = true;
        else
            Retry(failure);
    }

    /// <summary>The file that was stored last counts, also when the server has changed the table since it sent its list.</summary>
    int GetVersion(string name) => currentSaveVersions.TryGetValue(name, out var saved) ? saved : masterVersions.GetValueOrDefault(name);

    Routine Fetch(List<string> requestList)
    {
        var api = new SchoolMasterApi { Param = { Tables = requestList } };
        return api.Reqeust(response =>
        {
            CurrentVersion = api.MasterVersion;
            foreach (var master in response.VersionedDataList)
                if (requestList.Contains(master.Name))
                    SaveMaster(master);
        });
    }

    /// <summary>A table that can't be stored fails when it is loaded.</summary>
    void SaveMaster(VersionedMasterData master)
    {
        try
        {
            MasterDataFiles.Store(master);
            currentSaveVersions[master.Name] = master.Version;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The table {master.Name} could not be stored: {e.Message}");
        }
    }

    void Retry(Exception failure)
    {
        Log.Warning($"Loading the master data failed: {failure.Message}");
        if (autoRetry)
        {
            autoRetry = false;
            VersionCheckAndLoad();
        }
        else
            AssetManager.RetryDialog?.Invoke(LoadFailed, VersionCheckAndLoad, () => NetworkManager.RebootTitle?.Invoke());
    }

    void LinkSkills()
    {
        foreach (var skill in MasterDataSkills.Values)
        {
            skill.SearchRange = MasterDataSkillRanges.Get(skill.RangeId);
            skill.Hits = new List<MasterHit>(2);
        }

        foreach (var hit in MasterDataHits.Values)
            MasterDataSkills.Get(hit.SkillId)?.Hits.Add(hit);
    }
}
