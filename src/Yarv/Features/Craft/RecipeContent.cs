using System.Globalization;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A card that tells about a thing: its picture, how many the player has, and what it does.</summary>
public sealed class RecipeContent : Component
{
    [Stored] public IconButton Thumbnail;
    [Stored] public Label ItemName;
    [Stored] public Label ItemStockText;
    [Stored] public Label ItemStockNum;
    [Stored] public ItemDetailBody Body;

    /// <param name="count">How many the player has, or how often he can use a recipe.</param>
    /// <param name="coreRarity">Only capsules have one.</param>
    public void SetupDetail(int id, ItemCategory category, int count, string text, CoreRare coreRarity, UserEquipment? userEquipment)
    {
        ItemName.Text = text;
        ItemStockText.Text = MessageManager.I.Get(category == ItemCategory.Recipe ? MessageKey.USAGE_COUNT : MessageKey.POSSESION_COUNT);
        ItemStockNum.Text = count.ToString(CultureInfo.InvariantCulture);
        ItemStockText.Transform.Parent!.Object.Active = category != ItemCategory.StarCore;
        if (category == ItemCategory.Recipe)
            Thumbnail.SetupIconRecipe(IconButtonMode.NONE, id, 0, 0, withTypeIcon: true);
        else
            Thumbnail.SetUpIcon(new GeneralItem { Category = category, Type = ItemRules.GetItemSubCategory(id), Id = id, Rarity = (int)coreRarity }, IconButtonMode.NONE);
        Body.Setup(id, category, userEquipment);
    }
}
