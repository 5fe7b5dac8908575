/*
 * Runs the title from its first frame until the start-up state takes over. Open loads the
 * background and the panels, sets their callbacks and fades in. A tap to go on, or to decide on a
 * name, passes through Answer, which lets one routine run at a time: GoOn or Register. Both change
 * the state only once UserManager holds a user model, and Exit then destroys what Open has made.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The title. A tap leads a known player into the school. A new one writes a name and is registered first; whoever has an account on this
/// device never is.
/// </summary>
public sealed class BootSceneManagerStateTitle : StateBehaviour<BootSceneManager>
{
    const string BgmName = "BGM_title";

    readonly AssetHolder<SceneObject> panelTitleAsset = new();
    readonly AssetHolder<SceneObject> panelNameEntryAsset = new();
    PanelTitle panelTitle = null!;
    PanelNameEntry panelNameEntry = null!;
    SceneObject? bg;
    Camera? bgCamera;

    /// <summary>What the last tap has begun. Further taps wait for its end.</summary>
    Routine? answer;

    /// <summary>
    /// The state may end before Open has finished, so the camera and the panels are checked for
    /// null. The panels are destroyed before the holders release the templates they were made from.
    /// </summary>
    public override void Exit(IStateBehaviour<BootSceneManager>? next)
    {
        Destroy(bg);
        // The camera sits on an object made just for it, so the whole object goes, and
        // ApplySlenderCamera with it.
        if (bgCamera != null)
            Destroy(bgCamera.Object);
        if (panelTitle != null)
            panelTitle.DestroyPanel();
        if (panelNameEntry != null)
            panelNameEntry.DestroyPanel();
        panelTitleAsset.Release();
        panelNameEntryAsset.Release();
        base.Exit(next);
    }

    protected override void OnFirstFrame() => Run(Open());

    static IEnumerator FadeOut()
    {
        SoundManager.I.StopBGM(1, 0.5f, SoundManager.TITLE_BGM_PRIORITY);
        // The fade gets done as its callback, so whoever waits for this routine goes on only when
        // the screen is black.
        yield return new WaitForCallback(done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 1, done));
    }

    /// <summary>Whom the servers take for a program has to pass a page first, and then taps again.</summary>
    static IEnumerator LogIn() => UserManager.I.GetUser(onDetectBot: static page =>
    {
        if (page is not null)
            UIManager.I.CreateWebPage(page.Url, true, page.Type);
    });

    IEnumerator Open()
    {
        yield return AssetManager.LoadAsyncResource<SceneObject>("Title/op_bg", template => bg = Instantiate(template!.Asset, Transform));
        bgCamera = CreateCamera();
        yield return new[]
        {
            panelTitleAsset.LoadUITemplate("Title/PanelTitle"),
            panelNameEntryAsset.LoadUITemplate("Title/PanelNameEntry"),
        }.ToTaskSet();

        // Both templates must be loaded by now. The callbacks are set before the title opens, so
        // that no tap finds them missing.
        panelTitle = UIManager.I.CreatePanelToMain<PanelTitle>(panelTitleAsset)!;
        panelTitle.OnNext = () => Answer(GoOn());
        panelNameEntry = UIManager.I.CreatePanelToMain<PanelNameEntry>(panelNameEntryAsset)!;
        panelNameEntry.OnDecide = () => Answer(Register());
        panelNameEntry.OnCancel = () => panelNameEntry.Close();
        // Cancelling only starts the closing; the object is switched off when that has finished.
        panelNameEntry.OnCompleteClose = () => panelNameEntry.Object.Active = false;
        panelNameEntry.Object.Active = false;

        panelTitle.ShowTakeover(!UserManager.I.HasAccount);
        panelTitle.Open();
        panelTitle.StartAnimation();
        SoundManager.I.RequestBGM(BgmName, 1, 0.5f, SoundManager.TITLE_BGM_PRIORITY);
        ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, 0.3f);
    }

    Camera CreateCamera()
    {
        var place = new SceneObject("CameraObject", Transform).Transform;
        place.LocalPosition = new Vector3(0, 0, -5);
        var camera = place.Object.Add<Camera>();
        (camera.Orthographic, camera.Size, camera.Far, camera.Mask) = (true, 5, 10, Layers.Mask("Default"));
        var wider = place.Object.Add<ApplySlenderCamera>();
        (wider.Target, wider.SlenderOrthographicSize) = (camera, 5.2f);
        return camera;
    }

    void Answer(IEnumerator steps)
    {
        // Calling GoOn or Register only makes the iterator, and none of its steps run before Run
        // takes it. A tap that comes too early is therefore dropped without effect.
        if (answer is not { Waiting: true })
            answer = Run(steps);
    }

    /// <summary>A login that has failed is repeated: the account is still there.</summary>
    IEnumerator GoOn()
    {
        var users = UserManager.I;
        if (users is { MyUserModel: null, HasAccount: true })
            yield return LogIn();
        // Read again, since LogIn may just have filled it. With an account but still no user
        // model, neither branch is taken, and the next tap tries again.
        if (users.MyUserModel is not null)
        {
            yield return FadeOut();
            SetState<BootSceneManagerStateStartup>();
        }
        else if (!users.HasAccount)
        {
            panelTitle.ShowTakeover(true);
            yield return panelNameEntry.Setup(panelTitle, bgCamera!);
            // The routine ends here without waiting for the name. While it ran, Answer would drop
            // the call to Register.
            panelNameEntry.Open();
        }
    }

    IEnumerator Register()
    {
        if (panelNameEntry.UserName == "")
        {
            UIManager.I.OpenDialog("名前を入力してください", DialogType.Close);
            yield break;
        }

        // Whatever fails, the player has read why and may decide again.
        using var input = panelNameEntry.InputLocker.Hold(this);
        var users = UserManager.I;
        // Once an account exists, for instance after a registration whose login failed, a second
        // try skips this and goes straight to LogIn.
        if (!users.HasAccount)
            yield return users.CreateUser(panelNameEntry.UserName, static registered =>
            {
                if (registered.Success)
                    TimeManager.I.ResetPlayTime();
            });
        yield return LogIn();
        if (users.MyUserModel is null)
            yield break;
        // This has to end before the state changes, because Exit destroys the background and the
        // panels, and by then black or the pictures should cover them.
        yield return GetReady();
        SetState<BootSceneManagerStateStartup>();
    }

    /// <summary>With something to download, the player looks at pictures until the school is there.</summary>
    IEnumerator GetReady()
    {
        var size = PreDownload.I.CalcDownloadSize(PreDownload.Step.TitleEnd, PreDownload.Step.CharacterSelectEnd);
        if (size <= 0)
        {
            yield return FadeOut();
            yield break;
        }

        yield return UIManager.I.ShowPanel<PanelFirstDownloadDialog>(dialog => dialog.Setup(size), this);
        yield return UIManager.I.CreateFirstDownloadingPanel(static pictures => pictures.Show(PreDownload.Step.TerraEnd));
        // The property becomes null when the pictures have closed, so the loop also ends if that
        // happens before they were seen open.
        while (UIManager.I.PanelFirstDownloading != null && !UIManager.I.PanelFirstDownloading!.IsOpened)
            yield return null;
    }
}
