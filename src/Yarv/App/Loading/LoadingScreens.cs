/*
 * Extends UIManager with the loading sign, the covers for transitions and the reaction to taps.
 * StartInit loads the three templates and SetupLoading makes panels of them; until then, requests
 * to open or close the sign do nothing. The panel and the count of open requests live in Part,
 * which every member reaches through the manager. News of downloads goes straight to the panel and
 * leaves that count alone.
 */
using System.Collections;
using Dravik;
using Engine;
using LoadState = Yarv.PanelLoading.LoadState;

namespace Yarv;

/// <summary>What the player sees while the game is busy.</summary>
public static class LoadingScreens
{
    extension(UIManager ui)
    {
        /// <summary>Null until <see cref="StartInit"/> has run, as are the sheets that cover the screen.</summary>
        public PanelLoading? PanelLoading => ui.Part<Part>().Panel;

        /// <summary>Makes what lies above all screens. The game begins covered, until the first fade.</summary>
        public IEnumerator StartInit()
        {
            var part = ui.Part<Part>();
            // All three loads are started while the array is filled, so they run side by side and
            // the loop only waits for them.
            AssetBundleLoading[] loads =
            [
                part.Loading.LoadUITemplate("PanelLoading"),
                part.Transition.LoadUITemplate("PanelTransition"),
                part.TapReaction.LoadUITemplate("PanelTapReaction"),
            ];
            foreach (var load in loads)
                yield return load;
            ui.SetupLoading(part.Loading.Asset!, part.Transition.Asset!, part.TapReaction.Asset!);
        }

        /// <summary>Shows the loading sign until as many calls of <see cref="CloseLoadingUI"/> have come. Connecting isn't counted.</summary>
        public void OpenLoadUI(LoadState state = LoadState.Load) => ui.Part<Part>().Open(state);

        public void CloseLoadingUI() => ui.Part<Part>().Close();

        /// <summary>Hears of downloads.</summary>
        public void OnDownloadProgress(string url, int downloadedLength, int contentLength) => ui.OnApiProgress();

        /// <summary>Hears that none is left.</summary>
        public void OnCompleteDownloadProgress()
        {
            // Goes past the count in Part, so requests that are still open keep their place in it.
            if (ui.PanelLoading != null)
                ui.PanelLoading!.CloseLoadingUI();
        }

        /// <summary>An answer is arriving.</summary>
        internal void OnApiProgress()
        {
            // Only changes a panel that is already open; an arriving answer doesn't bring up the
            // sign by itself.
            if (ui.PanelLoading != null && ui.PanelLoading!.IsOpened)
                ui.PanelLoading!.OpenLoadingUI(LoadState.DownLoad);
        }

        internal void SetupLoading(SceneObject loading, SceneObject transition, SceneObject tapReaction)
        {
            ui.Part<Part>().Setup(ui.CreatePanelToSystem<PanelLoading>(loading)!);
            ui.SetupTapReaction(tapReaction);

            var transitions = ScreenTransitionManager.I;
            var cover = ui.CreatePanelToSystem<PanelTransition>(transition)!;
            cover.OpenImmediate();
            transitions.SetPanelTransition("Default", cover);
            var eventCover = ui.CreatePanelToSystem<PanelTransition>(transition)!;
            // Both covers come from one template and differ by one in depth. The priorities are
            // worked out anew after the depth has changed.
            eventCover.Depth = cover.Depth - 1;
            ui.UpdatePanelPriorityByDepth();
            eventCover.CloseImmediate();
            transitions.SetPanelTransition("Event", eventCover);
        }
    }

    sealed class Part : UIPart
    {
        /// <summary>
        /// Counted calls of Open that still wait for their Close. Not below zero between calls.
        /// </summary>
        int opened;

        public AssetHolder<SceneObject> Loading { get; } = new();

        public AssetHolder<SceneObject> Transition { get; } = new();

        public AssetHolder<SceneObject> TapReaction { get; } = new();

        public PanelLoading? Panel { get; private set; }

        public void Setup(PanelLoading panel)
        {
            Panel = panel;
            panel.CloseImmediate();
        }

        public void Open(LoadState state)
        {
            // Requests before Setup are dropped and not counted.
            if (Panel == null)
                return;
            Panel.OpenLoadingUI(state);
            if (state != LoadState.Connect)
                opened++;
        }

        public void Close()
        {
            // After two calls of Open, the first Close leaves 1 and returns, the second reaches 0
            // and hides the sign. One Close too many gives -1, which is set back to 0 so that the
            // next Open counts from there.
            if (Panel == null || --opened > 0)
                return;
            opened = 0;
            Panel.CloseLoadingUI();
        }

        protected internal override void Release()
        {
            Loading.Release();
            Transition.Release();
            TapReaction.Release();
        }
    }
}
