using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Loads what the whole game shares, behind the loading screen, makes the player's party, and opens the school or the field.</summary>
public sealed class BootSceneManagerStateStartup : StateBehaviour<BootSceneManager>
{
    /// <summary>Up to here, the next lesson can't begin without its downloads.</summary>
    const int FirstLessons = 4;

    const int LastLesson = 254;

    const string GameServiceSignInRequestedKey = "OMBR_SIGN_IN_GAME_SERVICE";

    /// <summary>The school or the field.</summary>
    public BootSceneState State { get; set; } = BootSceneState.School;

    protected override void OnFirstFrame() => Run(StartUp());

    /// <summary>Only the first start does it by itself.</summary>
    static void SignIn()
    {
        if (Settings.Int(GameServiceSignInRequestedKey) != 0)
            return;
        GameService.SignIn();
        Settings.Set(GameServiceSignInRequestedKey, 1);
        Settings.Flush();
    }

    static IEnumerator LoadMasterData()
    {
        if (ResourceVersion.I.MasterVersions is null)
            yield return ResourceVersion.I.FetchMasterVersions();
        var masters = MasterDataManager.I;
        if (masters is { IsInitialize: false, IsLoading: false })
            masters.LoadAll(ResourceVersion.I.MasterVersions);
        while (!masters.IsInitialize)
            yield return null;
    }

    /// <summary>There is no going on without the player's deck.</summary>
    static IEnumerator FetchPlayer()
    {
        var deck = NetworkManager.Request(new DeckCurrentApi());
        yield return deck;
        if (deck.Response is not { } response)
        {
            SceneManager.I.RebootTitle(true);
            yield break;
        }

        UserManager.I.SetDeck(response.UserDeck, response.UserCharacters);
    }

    /// <summary>Comes while the player's characters are made. What fails here, the school can do without.</summary>
    static IEnumerator FetchRest(IWaitable player)
    {
        yield return player;
        if (SceneManager.I.Reboot)
            yield break;
        yield return NetworkManager.Request(
            new SchoolStartUpApi(), pages => MasterDataManager.I.UpdateMasterDataModel(pages.WebviewUrlList));
        yield return NetworkManager.Request(new GoldListApi(), GlobalDataManager.I.OnReceiveGoldList);
        yield return GlobalDataManager.I.UpdateAvailableFastTravelIds(true);
    }

    static IEnumerator WaitForFirstDownloads()
    {
        var loading = UIManager.I.PanelLoading!;
        loading.ShowPreDownloadProgress(PreDownload.Step.TerraEnd);
        PreDownload.Resume();
        yield return PreDownload.I.WaitForStep(PreDownload.Step.TerraEnd);
        loading.HidePreDownloadProgress();
    }

    /// <summary>The character plays with the pad, and takes its place there when it is made.</summary>
    static IEnumerator SetUpPlayer(IWaitable data, IWaitable player, IWaitable pad)
    {
        yield return CharacterManager.I.InitialLoadAsync();
        yield return new[] { data, player, pad }.ToTaskSet();
        var users = UserManager.I;
        if (SceneManager.I.Reboot)
            yield break;
        users.MyUser = users.AddUser<MyUser>(users.MyUserModel!);
        yield return users.MyUser.DeckMemberSetupAsync(users.CurrentDeck!, users.DeckCharacters);
        LocalNotificationManager.I.UpdateNoLoginNotification();
    }

    static void OpenSchool(SchoolSceneState first) => SceneManager.I.ChangeScene(SceneManager.SceneSchool, () =>
    {
        if (first != SchoolSceneState.None)
            SchoolSceneManager.I.First = first;
    });

    IEnumerator StartUp()
    {
        SignIn();
        var user = UserManager.I.MyUserModel!;
        StageManager.I.IsAutoUpdate = false;
        if (user.TutorialStatus <= LastLesson)
            PreDownload.I.Start();
        Preload.RequestLoad();
        EffectManager.I.BulkLoadRequest([Effects.Loading]);
        var (data, player, pad) = (Run(LoadMasterData()), Run(FetchPlayer()), UIManager.I.CreateDabpad());
        List<IWaitable> tasks =
        [
            Run(SetUpPlayer(data, player, pad)),
            Run(FetchRest(player)),
            Run(UIManager.I.InitGlobalMenu()),
            MessageManager.I.LoadEmojiAssetBundle(),
            Run(CameraManager.I.LoadAsyncAssetBundles()),
            SoundManager.I.InitializeSoundEffectData(),
        ];
        if (user.TutorialStatus <= FirstLessons)
            yield return WaitForFirstDownloads();
        yield return tasks.ToTaskSet();
        while (!StageManager.I.IsInitialized)
            yield return null;
        if (SceneManager.I.Reboot)
            yield break;

        ResourceVersion.I.ActivateNotification();
        GoOn();
    }

    /// <summary>A place of the school that was asked for goes before the room.</summary>
    void GoOn()
    {
        var first = Main.BootSchoolScene;
        Main.BootSchoolScene = SchoolSceneState.None;
        if (State == BootSceneState.Battle && first == SchoolSceneState.None)
            SceneManager.I.ChangeScene(SceneManager.SceneBattle);
        else
            OpenSchool(first);
    }
}
