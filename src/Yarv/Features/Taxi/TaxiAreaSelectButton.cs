using System;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A province in <see cref="TaxiAreaSelectDialog"/>.</summary>
public sealed class TaxiAreaSelectButton : Component
{
    [Stored] public LoadAsyncImage Bg;
    [Stored] public Label AreaName;

    /// <summary>Marks the province that is shown.</summary>
    [Stored] public SceneObject PlayerIcon;

    Action? clicked;

    /// <returns>The load of the province's picture.</returns>
    public AssetBundleLoading Setup(MasterProvince province, bool isShown, Action<MasterProvince> onClick)
    {
        (AreaName.Text, PlayerIcon.Active, clicked) = (province.Name, isShown, () => onClick(province));
        return Bg.LoadAsync(AssetPath.Taxi.AreaButton.Of(province.Id));
    }

    public void OnClick() => clicked?.Invoke();
}
