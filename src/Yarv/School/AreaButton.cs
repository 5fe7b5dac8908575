using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The button that floats over a place of the schoolyard while the player's character stands there.</summary>
public sealed class AreaButton(Action onClick) : IDisposable
{
    readonly AssetHolder<SceneObject> openButtonAsset = new();
    PanelAreaButton? panel;

    /// <summary>It is there, or about to be.</summary>
    public bool IsShown { get; private set; }

    /// <summary>The character has come. More often does no harm.</summary>
    public void Show()
    {
        if (IsShown)
            return;
        IsShown = true;
        openButtonAsset.LoadUITemplate(
            "QuestDoorButton",
            template =>
            {
                if (IsShown)
                    Make(template);
                else
                    openButtonAsset.ReleaseAsset();
            },
            _ => IsShown = false);
    }

    /// <summary>The character has left.</summary>
    public void Dispose()
    {
        IsShown = false;
        if (panel != null)
            UIManager.I.DestroyPanel(panel);
        panel = null;
        openButtonAsset.Release();
    }

    /// <param name="place">In the world of the interface.</param>
    public void MoveTo(Vector3 place)
    {
        if (panel == null)
            return;
        panel.Transform.Position = place;
        panel.Transform.LocalPosition = panel.Transform.LocalPosition with { Z = 0 };
    }

    void Make(SceneObject template)
    {
        panel = UIManager.I.CreatePanelToMain<PanelAreaButton>(template);
        if (panel == null)
            return;
        panel.MyRectTransform.SizeDelta = template.Rect!.SizeDelta;
        panel.Button.OnClick.Add(onClick);
    }
}
