using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A material with the number that is needed and the number that the player has.</summary>
public sealed class MaterialIcon : ItemIconImage
{
    static readonly Color Short = new(0.74f, 0.23f, 0.28f);

    [Stored] public Label ItemName;
    [Stored] public Label UseNumText;
    [Stored] public Label PosNumText;

    Action<GeneralItem>? onTouch;

    public GeneralItem? GeneralItem { get; private set; }

    public bool IsEnough { get; private set; }

    /// <param name="onTouch">Told of the material when it is tapped.</param>
    public void Setup(GeneralItem item, int useNum, int posNum, Action<GeneralItem>? onTouch)
    {
        (GeneralItem, IsEnough, this.onTouch) = (item, posNum >= useNum, onTouch);
        SetThumbnailImage(item, ItemName);
        (UseNumText.Text, PosNumText.Text) = ($"/{useNum}", $"{posNum}");
        PosNumText.Colour = IsEnough ? UseNumText.Colour : Short;
    }

    public void OnTouchAction()
    {
        if (GeneralItem is { } item)
            onTouch?.Invoke(item);
    }
}
