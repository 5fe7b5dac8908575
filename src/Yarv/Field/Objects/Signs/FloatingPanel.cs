using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The place of one panel over a thing of the field. It loads the panel when it is wanted, and drops one that arrives too late. Its owner
/// calls <see cref="Follow"/> when the camera has moved, and <see cref="Release"/> at its end.
/// </summary>
public class FloatingPanel<T>(string templateName) where T : PanelBase
{
    readonly AssetHolder<SceneObject> template = new();
    T? panel;
    Tween? closing;
    bool isOpen;

    /// <summary>Null while it is closed or loading.</summary>
    public T? Panel => panel == null ? null : panel;

    /// <summary>Also one that is still loading or just closing.</summary>
    public bool IsBusy => isOpen || closing is { Alive: true };

    /// <summary>Does nothing for one that is open, loading or closing.</summary>
    /// <param name="onMade">Gets the panel, with the size that its template has.</param>
    public void Open(Action<T> onMade)
    {
        if (!IsBusy)
            Load(onMade);
    }

    /// <param name="shrinkTime">Seconds in which it shrinks. It takes no more touches meanwhile.</param>
    public void Close(float shrinkTime = 0)
    {
        if (!isOpen)
            return;
        isOpen = false;
        template.Cancel();
        if (panel == null)
            return;
        panel.MyCanvasGroup.BlocksPointer = false;
        Tween.Kill(panel.Transform);
        if (shrinkTime > 0)
            closing = panel.Transform.ScaleTo(0, shrinkTime).OnComplete(Destroy);
        else
            Destroy();
    }

    /// <summary>Closes at once and gives the template back.</summary>
    public void Release()
    {
        Close();
        closing?.Kill();
        Destroy();
        template.Release();
    }

    /// <summary>Puts the panel where the camera shows that point of the world.</summary>
    /// <param name="screenOffset">In stage pixels.</param>
    public void Follow(CameraManager cameras, Vector3 point, Vector2 screenOffset = default)
    {
        if (panel == null || !cameras.TryGet2DPosition(point, new Vector3(screenOffset, 0), out var place))
            return;
        panel!.Transform.Position = place;
        panel.Transform.LocalPosition = panel.Transform.LocalPosition with { Z = 0 };
    }

    /// <summary>Apart from <see cref="Open"/>, which many call in each frame: a closure is made as soon as its method begins.</summary>
    void Load(Action<T> onMade)
    {
        isOpen = true;
        if (template.HasAsset)
            Make(template.Asset!, onMade);
        else
            template.LoadUITemplate(templateName, loaded => Make(loaded, onMade));
    }

    void Make(SceneObject loaded, Action<T> onMade)
    {
        panel = UIManager.I.CreatePanelToMain<T>(loaded);
        if (panel == null)
            return;
        panel.MyRectTransform.SizeDelta = loaded.MakeRect().SizeDelta;
        onMade(panel);
    }

    void Destroy()
    {
        if (panel != null && UIManager.IsValid)
            UIManager.I.DestroyPanel(panel);
        panel = null;
    }
}
