using System;
using Dravik;
using Engine;

namespace Yarv;

// What a start of the game shows before it has any content.
public sealed partial class UIManager
{
    readonly AssetHolder<SceneObject> firstDownloadingTemplate = new();
    SceneObject? bootPanel;

    /// <summary>The pictures that a new player looks at while the school is being loaded.</summary>
    public PanelFirstDownloading? PanelFirstDownloading { get; private set; }

    /// <summary>Covers the screen until there is a transition to do so.</summary>
    public void CreateBootPanel()
    {
        if (bootPanel == null && Resources.Load<SceneObject>("UI/PanelBoot") is { } template)
            bootPanel = Instantiate(template, MainCanvasTransform);
    }

    public void DeleteBootPanel() => Destroy(bootPanel);

    public AssetBundleLoading CreateFirstDownloadingPanel(Action<PanelFirstDownloading> onComplete) =>
        firstDownloadingTemplate.LoadUITemplate("Title/PanelFirstDownloading", template =>
        {
            PanelFirstDownloading = CreatePanelToSystem<PanelFirstDownloading>(template)!;
            PanelFirstDownloading.OnCompleteClose = firstDownloadingTemplate.Release;
            onComplete(PanelFirstDownloading);
        });
}
