using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What a start of the game shows before it has any content.</summary>
public static class BootPanels
{
    extension(UIManager ui)
    {
        /// <summary>The pictures that a new player looks at while the school is being loaded.</summary>
        public PanelFirstDownloading? PanelFirstDownloading => ui.Part<Part>().FirstDownloading;

        /// <summary>Covers the screen until there is a transition to do so.</summary>
        public void CreateBootPanel()
        {
            var part = ui.Part<Part>();
            if (part.BootPanel == null && Resources.Load<SceneObject>("UI/PanelBoot") is { } template)
                part.BootPanel = EngineObject.Instantiate(template, ui.MainCanvasTransform);
        }

        public void DeleteBootPanel() => EngineObject.Destroy(ui.Part<Part>().BootPanel);

        public AssetBundleLoading CreateFirstDownloadingPanel(Action<PanelFirstDownloading> onComplete)
        {
            var part = ui.Part<Part>();
            return part.Template.LoadUITemplate("Title/PanelFirstDownloading", template =>
            {
                var panel = part.FirstDownloading = ui.CreatePanelToSystem<PanelFirstDownloading>(template)!;
                panel.OnCompleteClose = part.Template.Release;
                onComplete(panel);
            });
        }
    }

    sealed class Part : UIPart
    {
        public AssetHolder<SceneObject> Template { get; } = new();

        public PanelFirstDownloading? FirstDownloading { get; set; }

        public SceneObject? BootPanel { get; set; }

        protected internal override void Release() => Template.Release();
    }
}
