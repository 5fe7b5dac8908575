using System.Collections.Generic;
using System.Text;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// Names of items, as sentences need them.
public sealed partial class MessageManager
{
    const string UnknownItem = "不明なアイテム";
    const int PaperRecipe = 1;

    /// <summary>Most items that the notice of presents lists.</summary>
    const int ListedPresents = 10;

    static MasterDataManager Masters => MasterDataManager.I;

    public string GetItemName(int itemId, int amount) => (ItemIds.Category(itemId), MasterName(itemId)) switch
    {
        (_, null) or (ItemCategory.None or ItemCategory.Value or ItemCategory.Furniture, _) => UnknownItem,
        (ItemCategory.Stamp, var name) => "【スタンプ】" + name,
        (ItemCategory.StarCore, var name) when amount != 1 => Get(MessageKey.CORE_COUNT, name, amount),
        (ItemCategory.Recipe, var name) => name + (Masters.MasterDataRecipes.Get(itemId)!.RecipeCategory == PaperRecipe ? "のレシピ" : "の石板"),
        (ItemCategory.HonoraryTitle, var name) => "【称号】" + name,
        (_, var name) => name,
    };

    /// <summary>The name alone, as shops show it; empty for what nobody knows.</summary>
    public static string GetPlainName(int itemId) =>
        Masters.MasterDataRecipes.Get(itemId) is { } recipe ? ItemRules.GetRecipeName(recipe) : MasterName(itemId) ?? "";

    /// <summary>The name alone, also of money and the like.</summary>
    public string GetPlainName(GeneralItem item) => ValueKeys(item.Type) is var (one, _) ? Get(one) : GetPlainName(item.Id);

    /// <summary>With its amount, if it is money or the like.</summary>
    public string GetItemName(GeneralItem item) =>
        ValueKeys(item.Type) is not var (one, many) ? GetItemName(item.Id, item.Amount)
        : item.Amount == 1 ? Get(one)
        : Get(many, item.Amount);

    /// <summary>Tells what the player will find in the present box.</summary>
    public string GetSendPresentBoxMessage(IReadOnlyList<GeneralItem> items)
    {
        var text = new StringBuilder("以下のアイテムが\nプレゼントボックスに送られました。\n");
        for (var i = 0; i < items.Count && i < ListedPresents; i++)
        {
            text.Append('\n').Append(ValueKeys(items[i].Type) is var (name, _) ? Get(name) : MasterName(items[i].Id));
            if (items[i].Amount > 1)
                text.Append($" ×{items[i].Amount}");
        }

        if (items.Count > ListedPresents)
            text.Append($"\nその他{items.Count - ListedPresents}アイテム");
        return text.ToString();
    }

    static string? MasterName(int itemId) => ItemIds.Category(itemId) switch
    {
        ItemCategory.Item => Masters.MasterDataItems.Get(itemId)?.Name,
        ItemCategory.Stamp => Masters.MasterDataStamp.Get(itemId)?.Name,
        ItemCategory.StarCore => Masters.MasterCores.Get(itemId)?.Name,
        ItemCategory.Recipe => Masters.MasterDataRecipes.Get(itemId)?.Name,
        ItemCategory.Equipment => Masters.MasterDataEquipments.Get(itemId)?.Name,
        ItemCategory.Food => Masters.MasterFoods.Get(itemId)?.Name,
        ItemCategory.HonoraryTitle => Masters.MasterHonoraryTitleList.Get(itemId)?.Name,
        _ => null,
    };

    /// <summary>Texts for one and for many of what is counted and has no rows of its own.</summary>
    static (MessageKey One, MessageKey Many)? ValueKeys(ItemSubCategory type) => type switch
    {
        ItemSubCategory.Money => (MessageKey.MONEY, MessageKey.MONEY_COUNT),
        ItemSubCategory.StarEnergy => (MessageKey.STAR_ENERGY, MessageKey.STAR_ENERGY_COUNT),
        ItemSubCategory.Gold => (MessageKey.GOLD, MessageKey.GOLD_COUNT),
        ItemSubCategory.CoreTicket => (MessageKey.CORE_TICKET, MessageKey.CORE_TICKET_COUNT),
        ItemSubCategory.GachaTicket => (MessageKey.GACHA_TICKET, MessageKey.GACHA_TICKET_COUNT),
        _ => null,
    };
}
