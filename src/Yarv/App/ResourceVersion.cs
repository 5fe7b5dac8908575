using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Extensions;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Notices that the servers have new content, and brings the player onto it by a new login. That leads back to where the player was,
/// without the title.
/// </summary>
public sealed class ResourceVersion : Singleton<ResourceVersion>
{
    /// <summary>Seconds from the notice to the new login.</summary>
    const float AutoUpdateWaitSeconds = 300;

    /// <summary>In the first lessons nobody is interrupted.</summary>
    const int TutorialEnd = 110;

    bool enableVersionUpNotification;
    bool hasUpdate;
    bool isAnnounced;
    bool shouldShowRecommendation;
    bool hasRung;
    bool fetchingVersions;
    Routine? countDown;

    /// <summary>The versions of all master tables; null until they have been fetched once.</summary>
    public List<VersionedMasterDataVersion>? MasterVersions { get; private set; }

    /// <summary>Of the master data as a whole, as the last answer told it.</summary>
    public int ServerMasterVersion { get; private set; }

    /// <summary>The hash of the asset manifest, as the last answer told it.</summary>
    public string ServerAssetVersion { get; private set; } = "";

    /// <summary>Makes the player log in anew, back to the same place. Nothing is asked.</summary>
    public static void SilentRelogin() => Relogin();

    /// <summary>As <see cref="SilentRelogin()"/>, to that place of the school.</summary>
    public static void SilentRelogin(SchoolSceneState scene)
    {
        Main.BootSchoolScene = scene;
        Relogin();
    }

    public void RegisterVersionHandler()
    {
        UnregisterVersionHandler();
        NetworkManager.I.OnReceiveMasterVersion += OnReceiveMasterVersion;
        NetworkManager.I.OnReceiveAssetVersion += OnReceiveAssetVersion;
    }

    /// <summary>A failed call leaves the versions as they are.</summary>
    /// <param name="onComplete">Runs in either case.</param>
    public Routine FetchMasterVersions(Action? onComplete = null) =>
        new SchoolVersionApi().Reqeust(response => MasterVersions = response.Versions, onComplete: onComplete);

    /// <summary>From now on the player may hear of updates.</summary>
    public void ActivateNotification() => enableVersionUpNotification = true;

    public bool HasUpdate() => hasUpdate;

    public bool ShouldShowDialog() => IsUpdatable() && (hasUpdate || EnterMap.IsExpired);

    /// <summary>The next touch of the phone should offer the update.</summary>
    public bool ShouldShowRecommendDialog() => ShouldShowDialog() && shouldShowRecommendation;

    /// <param name="onCancel">The player would rather go on for a while.</param>
    public bool ShowDialogIfNeeded(Action? onCancel = null)
    {
        if (!ShouldShowRecommendDialog())
            return false;
        ShowRecommendDialog(onCancel);
        return true;
    }

    public void ShowRecommendDialog(Action? onCancel = null)
    {
        StopCountDown();
        UIManager.I.OpenDialog(
            "データの更新があります\n更新しますか？\n(いいえを選択した場合5分後に自動で再ログインします)", DialogType.YesNo, Relogin, () =>
            {
                shouldShowRecommendation = false;
                onCancel?.Invoke();
                StartCountDown();
            });
    }

    /// <summary>Tells the player that the game has to log in anew. Whoever gets true doesn't open.</summary>
    public bool ShowForceReloginDialogIfUpdateAvailable()
    {
        if (!ShouldShowDialog())
            return false;
        ShowForceReloginDialog();
        return true;
    }

    /// <summary>The new login then leads to that place of the school.</summary>
    /// <inheritdoc cref="ShowForceReloginDialogIfUpdateAvailable()"/>
    public bool ShowForceReloginDialogIfUpdateAvailable(SchoolSceneState scene)
    {
        if (!ShouldShowDialog())
            return false;
        Main.BootSchoolScene = scene;
        ShowForceReloginDialog();
        return true;
    }

    /// <summary>Forgets all notices; what the servers have is still known.</summary>
    public void Cleanup()
    {
        UnregisterVersionHandler();
        enableVersionUpNotification = hasUpdate = isAnnounced = shouldShowRecommendation = hasRung = fetchingVersions = false;
        countDown = null;
    }

    /// <summary>Each answer of the servers tells it again; the player hears of it once.</summary>
    internal void OnDetectUpdate()
    {
        hasUpdate = true;
        if (!IsUpdatable())
            return;
        if (!isAnnounced)
        {
            isAnnounced = shouldShowRecommendation = true;
            StartCountDown();
        }

        if (shouldShowRecommendation && !hasRung)
            RingPhone();
    }

    static void ShowForceReloginDialog() => UIManager.I.OpenDialog("データ更新のため再ログインします", DialogType.Yes, Relogin);

    static void Relogin() => SceneManager.I.RebootTitle(false);

    void UnregisterVersionHandler()
    {
        if (!NetworkManager.IsValid)
            return;
        NetworkManager.I.OnReceiveMasterVersion -= OnReceiveMasterVersion;
        NetworkManager.I.OnReceiveAssetVersion -= OnReceiveAssetVersion;
    }

    void OnReceiveMasterVersion(int version)
    {
        if (version == 0)
            return;
        ServerMasterVersion = version;
        if (!MasterDataManager.IsValid || !MasterDataManager.I.IsInitialize || MasterDataManager.I.CurrentVersion == version || fetchingVersions)
            return;
        if (hasUpdate)
        {
            OnDetectUpdate();
            return;
        }

        fetchingVersions = true;
        var known = MasterVersions;
        FetchMasterVersions(() =>
        {
            fetchingVersions = false;
            if (!ReferenceEquals(known, MasterVersions))       // otherwise the call has failed, and the next answer asks again
                CompareTables();
        });
    }

    /// <summary>A new version doesn't matter as long as all tables of the game are still the same.</summary>
    void CompareTables()
    {
        if (MasterDataManager.I.CheckMasterUpdateExists(MasterVersions ?? []))
            OnDetectUpdate();
        else
            MasterDataManager.I.UpdateCurrentVersion(ServerMasterVersion);
    }

    void OnReceiveAssetVersion(string? version)
    {
        if (string.IsNullOrEmpty(version))
            return;
        ServerAssetVersion = version;
        if (AssetManager.IsManifestLoaded() && !AssetManager.CurrentManifestHashEqualsTo(version))
            OnDetectUpdate();
    }

    /// <summary>Who is in a dungeon plays it to its end.</summary>
    bool IsUpdatable() => enableVersionUpNotification && UserManager.I.MyUserModel is { TutorialStatus: >= TutorialEnd }
        && !(MmoManager.IsValid && MmoManager.I.CurrentRoomType is RoomType.Dungeon or RoomType.Tutorial);

    /// <summary>In the school there is none: it rings later.</summary>
    void RingPhone()
    {
        if (LocalPlayer.Hud() is not { } hud)
            return;
        hasRung = true;
        hud.SmartphoneButton.PlayCallingEffect();
    }

    void StartCountDown()
    {
        StopCountDown();
        countDown = RoutineHost.I.Run(CountDown());
    }

    void StopCountDown()
    {
        countDown?.Stop();
        countDown = null;
    }

    IEnumerator CountDown()
    {
        yield return Wait.Seconds(AutoUpdateWaitSeconds);
        while (!IsUpdatable())
            yield return null;
        ShowForceReloginDialog();
    }
}
