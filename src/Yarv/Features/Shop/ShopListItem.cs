/*
 * Fills one entry of a shop's list from the server's record of the goods and from what the player
 * holds. SetItem comes first: it keeps both, writes name, price and pictures, has UpdateView
 * derive badges and colours, and sets UpdateResetTime going at intervals. UpdateResetTime counts
 * down to the daily reset; once that has passed it changes the record itself and calls UpdateView
 * again. RemainCount on the record decides between sold out, limited and unlimited.
 */
using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something on a shop's shelf, with its price, and why the player can't have it.</summary>
public sealed class ShopListItem : Component
{
    static readonly Color Short = new(0.74f, 0.23f, 0.28f);

    [Stored] public RawImage ItemIcon;
    [Stored] public Label ItemName;
    [Stored] public LoadAsyncImage PriceIcon;
    [Stored] public Label PriceValue;

    /// <summary>What a food does beyond healing.</summary>
    [Stored] public LoadAsyncImage EnchantIcon;
    [Stored] public Sprite SpIconSprite;

    /// <summary>Its parent, as that of the next ones, is the badge around it.</summary>
    [Stored] public Label NotEnoughMoney;
    [Stored] public Label RemainValue;
    [Stored] public Label ResetTimeText;
    [Stored] public SceneObject SoldOutRoot;
    [Stored] public SceneObject NewIcon;

    /// <summary>What a recipe is written on.</summary>
    [Stored] public Image RecipeBg;
    [Stored] public RecipeIconBgCollection RecipeIconBgCollection;

    /// <summary>Behind the picture, in the colour of its element.</summary>
    [Stored] public Image ElementGround;
    [Stored] public ElementTypeIconCollection ElementGrounds;
    [Stored] public RarityStar RarityStar;

    readonly AssetHolder<Texture> icon = new();
    /// <summary>
    /// A snapshot from SetItem. UpdateView compares the price with it, so a change in what the
    /// player holds needs another SetItem to show.
    /// </summary>
    int possessionCount;
    /// <summary>
    /// The colour that RemainValue was made with, kept because UpdateView overwrites the label's
    /// own.
    /// </summary>
    Color plainColour;

    /// <summary>
    /// Null until SetItem, though the type doesn't say so. It is the caller's record itself, and
    /// UpdateResetTime writes to it.
    /// </summary>
    public ShopItemData Goods { get; private set; } = null!;

    /// <summary>
    /// Read back from the scene, so it holds true after UpdateView has run.
    /// </summary>
    public bool IsSoldOut => SoldOutRoot.Active;

    static MasterDataManager Masters => MasterDataManager.I;

    /// <param name="possession">What the player has of what the shop takes.</param>
    public void SetItem(ShopItemData goods, int possession)
    {
        (Goods, possessionCount) = (goods, possession);
        var master = goods.Master;
        ItemName.Text = MessageManager.GetPlainName(master.ItemId).Replace("のレシピ", "の\nレシピ");      // would break within the word
        PriceValue.Text = master.Price.ToString("#,0");
        PriceIcon.LoadAsync(AssetPath.ItemIcon.Thumbnail.Of(goods.IconId));
        NewIcon.Active = goods.IsNew;
        ShowPicture(master);
        // Before the timer, because UpdateResetTime asks IsSoldOut, which is set here.
        UpdateView();
        Every(0, 1, UpdateResetTime);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        plainColour = RemainValue.Colour;
    }

    protected override void OnDestroyed()
    {
        icon.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// Switches the label's parent, so that an empty text takes the badge around it away too.
    /// </summary>
    static void Show(Label badge, string text)
    {
        badge.Text = text;
        badge.Transform.Parent!.Object.Active = text != "";
    }

    /// <summary>
    /// The largest unit alone, rounded down: 1 day and 23 hours give "1日", 59 minutes and 59
    /// seconds "59分". Less than a second, or a time that has passed, gives "-".
    /// </summary>
    static string FormatTimeSpan(TimeSpan span) => span switch
    {
        { Days: > 0 } => $"{span.Days}日",
        { Hours: > 0 } => $"{span.Hours}時間",
        { Minutes: > 0 } => $"{span.Minutes}分",
        { Seconds: > 0 } => $"{span.Seconds}秒",
        _ => "-",
    };

    void ShowPicture(MasterShopItem master)
    {
        // Stays null except for equipment and recipes that make some. Stars and element colour
        // hang on it below, so other goods get rarity 0 and no ground.
        MasterEquipment? piece = null;
        // Foods alone fill it again, in ShowEffect; without this an entry that is used again would
        // keep the effect of its last food.
        EnchantIcon.Cleanup();
        RecipeBg.Object.Active = master.Category == ItemCategory.Recipe;
        switch (master.Category)
        {
            case ItemCategory.Food when Masters.GetMasterFood(master.ItemId) is { } food:
                icon.LoadItemIcon(food.IconId, ItemIcon);
                ShowEffect(food);
                break;
            case ItemCategory.Recipe when Masters.GetMasterRecipe(master.ItemId) is { } recipe:
                RecipeBg.Sprite = RecipeIconBgCollection.Get(recipe);
                icon.LoadProductIcon(recipe, ItemIcon);
                piece = recipe.GetCraftedEquipment();
                break;
            case ItemCategory.Equipment when Masters.GetMasterDataEquipment(master.ItemId) is { } equipment:
                icon.LoadEquipmentIcon(piece = equipment, ItemIcon);
                break;
            case ItemCategory.StarCore when Masters.MasterCores.Get(master.ItemId) is { } core:
                icon.LoadItemIcon(IconManager.GetCapsuleIconId(core, Goods.CoreRarity), ItemIcon);
                break;
            case ItemCategory.Stamp when Masters.MasterDataStamp.Get(master.ItemId) is { } stamp:
                icon.LoadStampIcon(stamp, ItemIcon);
                break;
            case ItemCategory.Item when Masters.GetMasterDataItem(master.ItemId) is { } item:
                icon.LoadItemIcon(item.IconId, ItemIcon);
                break;
        }

        RarityStar.SetRarity(piece?.Rarity ?? 0);
        ElementGround.Object.Active = piece is { ElementType: not ElementType.None };
        if (ElementGround.Object.Active)
            ElementGround.Sprite = ElementGrounds.Get(piece!.ElementType);
    }

    /// <summary>
    /// The first effect counts. If there is none, or the tables don't know its enchantment, a food
    /// that restores SP shows that instead; otherwise the icon stays as ShowPicture cleared it.
    /// </summary>
    void ShowEffect(MasterFood food)
    {
        if (food.FoodEffects is [var effect, ..] && Masters.MasterDataEnchant.Get(effect.EnchantId) is { } enchant)
            EnchantIcon.LoadAsync(AssetPath.EnchantIcon.Of(enchant.IconId));
        else if (food.RecoverSpVal > 0)
            EnchantIcon.SetSprite(SpIconSprite);
    }

    void UpdateView()
    {
        // −1 stands for any number, 0 for sold out.
        var remain = Goods.RemainCount();
        // Measured by the price of a single one: with 250 held and a price of 300 the player is
        // poor.
        var (canBuy, isPoor) = (remain != 0, possessionCount < Goods.Master.Price);
        SoldOutRoot.Active = !canBuy;
        PriceValue.Colour = canBuy && isPoor ? Short : ItemName.Colour;
        Show(NotEnoughMoney, canBuy && isPoor ? Goods.IsForMoney ? "オンブー不足" : "所持数不足" : "");
        // Gives way to the other badges: hidden without a limit, when the player is too poor, and
        // when sold out until the reset. With 2 of 3 bought it reads "1個"; sold out for good,
        // "0個".
        Show(RemainValue, remain < 0 || isPoor && canBuy || !canBuy && Goods.ResettableLimit ? "" : $"{remain}個");
        RemainValue.Colour = remain > 1 ? plainColour : Short;
    }

    /// <summary>When the time has come, the player can have today's goods again.</summary>
    void UpdateResetTime()
    {
        if (!Goods.IsValidResetTime)
        {
            Show(ResetTimeText, "");
            return;
        }

        var span = Goods.UserShopItem.ResetPurchaseAt - TimeManager.I.UtcNow();
        Show(ResetTimeText, IsSoldOut && Goods.ResettableLimit ? FormatTimeSpan(span) : "");
        // From here on the day is over. The record is put right without asking the server: the
        // next reset moves on by a day and today's count falls to 0, so with 3 a day and 3 bought
        // RemainCount goes from 0 back to 3, unless the overall limit is lower. UpdateView has to
        // follow, as it reads these numbers.
        if (span > TimeSpan.Zero)
            return;
        (Goods.UserShopItem.ResetPurchaseAt, Goods.UserShopItem.NumDay) = (Goods.UserShopItem.ResetPurchaseAt.AddDays(1), 0);
        UpdateView();
    }
}
