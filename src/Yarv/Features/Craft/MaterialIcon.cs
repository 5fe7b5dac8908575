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

    /// <summary>Shown while there is too little.</summary>
    [Stored] public SceneObject? NonMaterialImage;

    Action<GeneralItem>? onTouch;
    int needNum;

    public GeneralItem? GeneralItem { get; private set; }

    public bool IsEnough { get; private set; }

    /// <param name="useNum">For one time.</param>
    /// <param name="onTouch">Told of the material when it is tapped.</param>
    public void Setup(GeneralItem item, int useNum, int posNum, Action<GeneralItem>? onTouch)
    {
        (GeneralItem, IsEnough, this.onTouch) = (item, posNum >= useNum, onTouch);
        SetThumbnailImage(item, ItemName);
        ShowNumbers(useNum, posNum);
    }

    /// <summary>The tablet with the recipe, which is used up too.</summary>
    public void Setup(MasterRecipe recipe, int useNum, int posNum)
    {
        (GeneralItem, IsEnough, onTouch) = (null, posNum >= useNum, null);
        SetThumbnailImage(ItemIds.Amount(recipe.CraftItemId), null);
        ItemName.Text = "石板";
        ShowNumbers(useNum, posNum);
    }

    /// <summary>Shows what so many times take.</summary>
    public void SetItemNum(int times) => UseNumText.Text = $"/{needNum * times}";

    public void OnTouchAction()
    {
        if (GeneralItem is { } item)
            onTouch?.Invoke(item);
    }

    void ShowNumbers(int useNum, int posNum)
    {
        needNum = useNum;
        PosNumText.Text = $"{posNum}";
        PosNumText.Colour = IsEnough ? UseNumText.Colour : Short;
        if (NonMaterialImage != null)
            NonMaterialImage.Active = !IsEnough;
        SetItemNum(1);
    }
}
