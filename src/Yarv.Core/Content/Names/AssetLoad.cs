using System;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Loads the icons that stand beside weapons everywhere.</summary>
public static class AssetLoad
{
    public static AssetBundleLoading ElementTypeIcon(
        AssetHolder<Sprite> holder, ElementType type, Action<Sprite>? onComplete = null, Action<ErrorBase>? onError = null) =>
        holder.LoadUI(AssetPath.Equip.Weapon.ElementTypeIconOf(type), onComplete, onError);

    /// <summary>Types without an icon empty the holder at once; there is nothing to wait for then.</summary>
    public static AssetBundleLoading? WeaponTypeIcon(
        AssetHolder<Sprite> holder, WeaponType type, Action<Sprite?>? onComplete = null, Action<ErrorBase>? onError = null)
    {
        var asset = AssetPath.Equip.Weapon.WeaponTypeIconOf(type);
        if (asset.Name.Length > 0)
            return holder.LoadUI(asset, onComplete, onError);
        onComplete?.Invoke(null);
        holder.Release();
        return null;
    }
}
