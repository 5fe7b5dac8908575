using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>
/// Makes the game able to show and to load anything. Meanwhile it logs in; whoever has an account goes on to where he was, everybody else to
/// the title.
/// </summary>
public sealed class BootSceneManagerStateBoot : StateBehaviour<BootSceneManager>
{
    const string GraphicsLevelKey = "GraphicsLevel";
    const string TargetFrameRateKey = "TargetFrameRate";

    public BootSceneState State { get; set; } = BootSceneState.Title;

    protected override void OnFirstFrame() => Run(Boot());

    /// <summary>The values that the game was made for. A player's own choice stays.</summary>
    static void StoreFirstSettings()
    {
        if (Settings.Has(GraphicsLevelKey))
            return;
        Settings.Set(GraphicsLevelKey, (int)GraphicsLevel.High);
        Settings.Set(TargetFrameRateKey, 40);
        Settings.Flush();
    }

    IEnumerator Boot()
    {
        while (!Main.IsInitialized)
            yield return null;

        Clock.Hurry(true);
        AssetManager.InitializeAssetManager();
        LoadingConfig.Loading.Apply();
        StoreFirstSettings();
        NetworkManager.UI = UIManager.I.Part<NetworkUI>();
        UIManager.I.GoldOwned = static () => UserManager.I.Gold;
        var content = Run(FetchContent());
        yield return UIManager.I.InitDialog();
        yield return content;

        yield return UIManager.I.StartInit();
        StageManager.I.Run(StageManager.I.Initialize());        // the start-up waits for it
        AssetManager.OnDownloadProgress += UIManager.I.OnDownloadProgress;
        AssetManager.OnDownloadCompleteAll += UIManager.I.OnCompleteDownloadProgress;
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 0);
        UIManager.I.DeleteBootPanel();
        while (!SceneManager.I.IsCompleted)
            yield return null;

        GoOn();
    }

    /// <summary>
    /// Every answer tells which content the servers have now, so the login comes first. Nothing can be loaded until one has come.
    /// </summary>
    IEnumerator FetchContent()
    {
        yield return FetchUser();
        yield return ResourceVersion.I.FetchMasterVersions();
        while (ResourceVersion.I.ServerAssetVersion == "")
            yield return SceneManager.I.Reboot ? null : ResourceVersion.I.FetchMasterVersions();
        yield return AssetManager.LoadAsyncAssetBundleManifest(ResourceVersion.I.ServerAssetVersion);
    }

    IEnumerator FetchUser()
    {
        MessageKey? message = null;
        yield return UserManager.I.GetUser(
            onExists: () => State = MmoManager.I.CurrentRoomID == "" ? BootSceneState.School : BootSceneState.Battle,
            onNotExists: () => message = MessageKey.ERR_NOT_FOUND_USER,
            onFailed: () => message = MessageKey.ERR_DONT_GET_USER);
        if (message is { } key)
            yield return new WaitForCallback(answered => UIManager.I.OpenDialog(MessageManager.I.Get(key), DialogType.Yes, answered));
        if (UserManager.I.MyUserModel is { } user)
            CrashReporter.SetUserInfo(user.Id, user.Name);
    }

    void GoOn()
    {
        if (GlobalDataManager.IsForceTitle)
            State = BootSceneState.Title;
        GlobalDataManager.IsForceTitle = false;
        if (State == BootSceneState.Title)
            SetState<BootSceneManagerStateTitle>();
        else
            SetState<BootSceneManagerStateStartup>(startup => startup.State = State);
    }
}
