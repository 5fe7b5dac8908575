using System.Collections;
using Dravik;
using Engine;
using LoadState = Yarv.PanelLoading.LoadState;

namespace Yarv;

// What the player sees while the game is busy, or while touches do nothing.
public sealed partial class UIManager
{
    readonly AssetHolder<SceneObject> panelLoadTemplate = new();
    readonly AssetHolder<SceneObject> panelTransitionTemplate = new();
    readonly AssetHolder<SceneObject> panelTapReactionTemplate = new();
    readonly AssetHolder<SceneObject> panelGlobalMenuTemplate = new();
    PanelTapReaction? panelTapReaction;
    int loadUICounter;
    int tapReactionCounter;

    /// <summary>Null until <see cref="StartInit"/> has run, as are the sheets that cover the screen.</summary>
    public PanelLoading? PanelLoading { get; private set; }

    /// <summary>Null until <see cref="InitGlobalMenu"/> has run.</summary>
    public PanelGlobalMenu? PanelGlobalMenu { get; private set; }

    /// <summary>Makes what lies above all screens. The game begins covered, until the first fade.</summary>
    public IEnumerator StartInit()
    {
        AssetBundleLoading[] loads =
        [
            panelLoadTemplate.LoadUITemplate("PanelLoading"),
            panelTransitionTemplate.LoadUITemplate("PanelTransition"),
            panelTapReactionTemplate.LoadUITemplate("PanelTapReaction"),
        ];
        foreach (var load in loads)
            yield return load;
        SetupLoading(panelLoadTemplate.Asset!, panelTransitionTemplate.Asset!, panelTapReactionTemplate.Asset!);
    }

    public IEnumerator InitGlobalMenu()
    {
        yield return panelGlobalMenuTemplate.LoadUITemplate("PanelGlobalMenu");
        SetupGlobalMenu(panelGlobalMenuTemplate.Asset!);
    }

    /// <summary>Shows the loading sign until as many calls of <see cref="CloseLoadingUI"/> have come. Connecting isn't counted.</summary>
    public void OpenLoadUI(LoadState state = LoadState.Load)
    {
        if (PanelLoading == null)
            return;
        PanelLoading.OpenLoadingUI(state);
        if (state != LoadState.Connect)
            loadUICounter++;
    }

    public void CloseLoadingUI()
    {
        if (PanelLoading == null || --loadUICounter > 0)
            return;
        loadUICounter = 0;
        PanelLoading.CloseLoadingUI();
    }

    /// <summary>Hears of downloads.</summary>
    public void OnDownloadProgress(string url, int downloadedLength, int contentLength) => OnApiProgress();

    /// <summary>Hears that none is left.</summary>
    public void OnCompleteDownloadProgress()
    {
        if (PanelLoading != null)
            PanelLoading.CloseLoadingUI();
    }

    /// <summary>Shows the finger's trail until as many calls of <see cref="CloseTapReaction"/> have come.</summary>
    public void OpenTapReaction()
    {
        tapReactionCounter++;
        ShowTapReaction();
    }

    public void CloseTapReaction()
    {
        tapReactionCounter = System.Math.Max(tapReactionCounter - 1, 0);
        ShowTapReaction();
    }

    /// <summary>An answer is arriving.</summary>
    internal void OnApiProgress()
    {
        if (PanelLoading != null && PanelLoading.IsOpened)
            PanelLoading.OpenLoadingUI(LoadState.DownLoad);
    }

    internal void SetupLoading(SceneObject loading, SceneObject transition, SceneObject tapReaction)
    {
        PanelLoading = CreatePanelToSystem<PanelLoading>(loading)!;
        PanelLoading.CloseImmediate();
        panelTapReaction = CreatePanelToSystem<PanelTapReaction>(tapReaction)!;
        ShowTapReaction();

        var transitions = ScreenTransitionManager.I;
        var cover = CreatePanelToSystem<PanelTransition>(transition)!;
        cover.OpenImmediate();
        transitions.SetPanelTransition("Default", cover);
        var eventCover = CreatePanelToSystem<PanelTransition>(transition)!;
        eventCover.Depth = cover.Depth - 1;
        UpdatePanelPriorityByDepth();
        eventCover.CloseImmediate();
        transitions.SetPanelTransition("Event", eventCover);
    }

    internal void SetupGlobalMenu(SceneObject template)
    {
        PanelGlobalMenu = CreatePanelToMain<PanelGlobalMenu>(template)!;
        PanelGlobalMenu.CloseImmediate();
    }

    void ShowTapReaction()
    {
        if (panelTapReaction == null)
            return;
        if (tapReactionCounter > 0)
            panelTapReaction.OpenImmediate();
        else
            panelTapReaction.CloseImmediate();
    }

    void ReleaseLoading()
    {
        panelLoadTemplate.Release();
        panelTransitionTemplate.Release();
        panelTapReactionTemplate.Release();
        panelGlobalMenuTemplate.Release();
    }
}
