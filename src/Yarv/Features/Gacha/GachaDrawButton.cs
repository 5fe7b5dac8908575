/*
 * Shows how many draws a button gives and what they cost, keeps the model for later readers, and
 * returns the icon's load so that the caller can wait for it.
 */
using System.Globalization;
using Engine;

namespace Yarv;

/// <summary>Turns a machine once or several times.</summary>
public sealed class GachaDrawButton : Component
{
    [Stored] public Label CountText;
    [Stored] public Label PriceText;
    [Stored] public LoadAsyncImage PriceIcon;

    public ModelGachaButton Model { get; private set; }

    /// <returns>The load of its picture.</returns>
    public IWaitable Setup(ModelGachaButton model)
    {
        Model = model;
        CountText.Text = $"{model.DrawCount}回";
        // 1500 reads "1,500" whatever the device's culture, and 0 reads "0".
        PriceText.Text = model.NeedNum.ToString("#,0", CultureInfo.InvariantCulture);
        var icon = model.PriceIconId;
        return PriceIcon.LoadAsync(AssetPath.ItemIcon.Thumbnail.GetAssetBundleName(icon), AssetPath.ItemIcon.Thumbnail.GetAssetName(icon));
    }
}
