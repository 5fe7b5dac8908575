using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Loads what the whole game shares, behind the loading screen, and opens the school.</summary>
public sealed class BootSceneManagerStateStartup : StateBehaviour<BootSceneManager>
{
    /// <summary>Up to here, the next lesson can't begin without its downloads.</summary>
    const int FirstLessons = 4;

    const int LastLesson = 254;

    protected override void OnFirstFrame() => Run(StartUp());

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

    /// <summary>There is no going on without the player's deck; what else fails here, the school can do without.</summary>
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

    static void OpenSchool()
    {
        var first = Main.BootSchoolScene;
        Main.BootSchoolScene = SchoolSceneState.None;
        SceneManager.I.ChangeScene(SceneManager.SceneSchool, () =>
        {
            if (first != SchoolSceneState.None)
                SchoolSceneManager.I.First = first;
        });
    }

    IEnumerator StartUp()
    {
        var user = UserManager.I.MyUserModel!;
        if (user.TutorialStatus <= LastLesson)
            PreDownload.I.Start();
        Preload.RequestLoad();
        List<IWaitable> tasks =
        [
            Run(LoadMasterData()),
            Run(FetchPlayer()),
            Run(UIManager.I.InitGlobalMenu()),
            MessageManager.I.LoadEmojiAssetBundle(),
            SoundManager.I.InitializeSoundEffectData(),
        ];
        if (user.TutorialStatus <= FirstLessons)
            yield return WaitForFirstDownloads();
        yield return tasks.ToTaskSet();
        if (SceneManager.I.Reboot)
            yield break;

        ResourceVersion.I.ActivateNotification();
        OpenSchool();
    }
}
