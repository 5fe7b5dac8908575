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
            if (part.BootPanel != null || Resources.Load<SceneObject>("UI/PanelBoot") is not { } template)
                return;
            part.BootPanel = EngineObject.Instantiate(template, ui.MainCanvasTransform);
            Resources.Release(template);        // its pictures are large, and it is seldom shown
        }

        public void DeleteBootPanel() => EngineObject.Destroy(ui.Part<Part>().BootPanel);

        public AssetBundleLoading CreateFirstDownloadingPanel(Action<PanelFirstDownloading> onComplete)
        {
            var part = ui.Part<Part>();
            return part.Template.LoadUITemplate("Title/PanelFirstDownloading", template =>
            {
                var panel = part.FirstDownloading = ui.CreatePanelToSystem<PanelFirstDownloading>(template)!;
                panel.OnCompleteClose = () =>
                {
                    part.Template.Release();
                    part.FirstDownloading = null;       // or its pictures would stay
                };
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
