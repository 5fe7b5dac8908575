using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Lets a new player choose a character first, and registers the player afterwards under the name that the global data hold. No start
/// leads here by itself: whoever wants it changes the state.
/// </summary>
public sealed class BootSceneManagerStateIntroduction : StateBehaviour<BootSceneManager>
{
    const double FadeTime = 0.5;

    readonly AssetHolder<SceneObject> panelAsset = new();
    PanelIntroduction panel = null!;
    Routine? ending;

    public override void Exit(IStateBehaviour<BootSceneManager>? next)
    {
        panelAsset.Release();
        base.Exit(next);
    }

    protected override void OnFirstFrame() => Run(Open());

    /// <summary>The few tables that the choice needs, long before all are loaded. The player has read why a call has failed.</summary>
    static IEnumerator FetchCharacters()
    {
        while (!SceneManager.I.Reboot)
        {
            var api = new DebugMasterDataApi { Param = { MasterNameList = ["BaseCharacters", "PlayerCharacters", "Equipments"] } };
            var request = NetworkManager.Request(api);
            yield return request;
            if (request.Response is not { } rows)
                continue;
            MasterDataManager.I.UpdateMasterData(rows);
            break;
        }
    }

    IEnumerator Open()
    {
        yield return FetchCharacters();
        yield return AssetManager.LoadAsyncAssetBundleManifest(ResourceVersion.I.ServerAssetVersion);
        yield return panelAsset.LoadUITemplate("Introduction/PanelIntroduction");
        if (!panelAsset.HasAsset)
            yield break;        // the player has read why, and is on his way to the title
        panel = UIManager.I.CreatePanelToMain<PanelIntroduction>(panelAsset)!;
        panel.Initialize();
        panel.OnEnd = () => ending ??= Run(Register());
        panel.OnCompleteOpen = panel.StartFirstQuestion;
        SoundManager.I.LoadEnvironment("Time", "Day");
        ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, 0, () => panel.Open());
    }

    IEnumerator Register()
    {
        SoundManager.I.StopBGM(0.5f, 0.5f);
        SoundManager.I.StopEnvironmentAll();
        yield return new WaitForCallback(done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, FadeTime, done));
        panel.DestroyPanel();

        var users = UserManager.I;
        yield return users.CreateUser(GlobalDataManager.I.UserName);
        yield return users.GetUser();
        if (users.MyUserModel is not null)
            SetState<BootSceneManagerStateStartup>();
        else
            SceneManager.I.RebootTitle(true);       // there the account, if there is one, is asked for again
    }
}
