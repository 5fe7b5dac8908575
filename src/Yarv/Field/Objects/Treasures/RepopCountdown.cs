using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The time over something that is used up until it can be used again. Its label is loaded when it is first wanted.</summary>
/// <param name="tail">What stands behind the time.</param>
sealed class RepopCountdown(int fontSize = 0, string tail = "")
{
    readonly AssetHolder<SceneObject> template = new();
    CollectionItemRepopTime? label;
    bool isShown;

    /// <param name="place">In the field.</param>
    /// <param name="time">In the room's time, UTC.</param>
    public void Show(Vector3 place, DateTime time)
    {
        isShown = true;
        if (label != null || template.HasAsset)
            Setup(place, time);
        else
            template.LoadUITemplate("CollectionItemRepopTime", _ => Setup(place, time));
    }

    public void Hide()
    {
        isShown = false;
        template.Cancel();
        if (label != null)
            label.Object.Active = false;
    }

    public void Release()
    {
        isShown = false;
        template.Release();
        if (label != null)
            EngineObject.Destroy(label.Object);
    }

    void Setup(Vector3 place, DateTime time)
    {
        if (!isShown || !UIManager.IsValid || UIManager.I.PanelCharacterInformation.Alive() is not { } layer)
            return;
        if (label == null)
            label = Make(layer);
        label.Object.Active = true;
        label.Setup(place, time);
    }

    CollectionItemRepopTime Make(PanelCharacterInformation layer)
    {
        var made = EngineObject.Instantiate(template.Asset!, layer.Transform).Get<CollectionItemRepopTime>()!;
        if (fontSize > 0)
            made.SetupText(fontSize, tail);
        return made;
    }
}
