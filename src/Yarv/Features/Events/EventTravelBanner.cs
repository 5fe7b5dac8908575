using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A way to an event, in <see cref="PanelEventListBoard"/>.</summary>
public sealed class EventTravelBanner : Component
{
    [Stored] public LoadAsyncImage Picture;
    [Stored] public Label StopName;

    Action? clicked;

    /// <returns>The load of its picture.</returns>
    public AssetBundleLoading Setup(string stopName, AssetAddress asset, Action onClick)
    {
        (StopName.Text, clicked) = (stopName, onClick);
        return Picture.LoadAsync(asset);
    }

    public void OnClick() => clicked?.Invoke();
}
