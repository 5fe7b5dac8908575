/*
 * Fills the detail panel for one thing and opens what its buttons lead to. The Setup overloads go
 * through Begin, which empties the panel and hides its optional parts, and then switch on the
 * blocks that suit the kind of thing. The general Setup looks up the master row and hands it to
 * the matching overload without a player's record. Callbacks such as OnClickSell must be set
 * before Setup, because they decide which buttons appear. Setup in turn must come before the panel
 * opens, as OnStartOpen then hides the rows that have no active button.
 */
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What is shown of each kind of thing.
public sealed partial class PanelItemDetail
{
    /// <summary>
    /// Positions in SymbolBgSprites. Plain is 0 and the elements take 1 to 5, so these carry on
    /// from 6, and moving a sprite in the array means changing them too.
    /// </summary>
    const int FoodBg = 6;
    const int FashionBg = 7;
    const int PaperBg = 8;
    const int TabletBg = 9;

    /// <summary>Until this lesson nobody knows how equipment grows.</summary>
    const int GrowthLesson = 210;

    const string RoutePanel = "CraftRoom/PanelNonMaterialDialog";
    const string UpgradePanel = "EquipmentUpgrade/PanelEquipmentUpgrade";

    /// <summary>
    /// What the buttons act on when tapped. Begin clears all four, so a Setup assigns them after
    /// it. Two can be set together: a recipe that makes equipment fills both recipe and equipment.
    /// </summary>
    GeneralItem? material;
    MasterRecipe? recipe;
    MasterEquipment? equipment;
    UserEquipment? userEquipment;

    static MasterDataManager Masters => MasterDataManager.I;

    /// <summary>A thing that needn't be the player's. What the tables don't know stays empty.</summary>
    public void Setup(GeneralItem item, bool showHowToGet)
    {
        // A case counts only when its table has the row, so Food with an unknown id ends in
        // default, with a blank name and no picture. Only the Item case heeds showHowToGet; the
        // other kinds leave that button hidden.
        switch (item.Category)
        {
            case ItemCategory.Value:
                SetupValueData(item.Type);
                break;
            case ItemCategory.Item when Masters.GetMasterDataItem(item.Id) is { } row:
                Setup(row, null, showHowToGet);
                break;
            case ItemCategory.Stamp when Masters.MasterDataStamp.Get(item.Id) is { } row:
                Setup(row);
                break;
            case ItemCategory.StarCore when Masters.MasterCores.Get(item.Id) is { } row:
                // The rarity comes from the item, not from the master row, and takes part in
                // choosing the picture.
                Setup(row, (CoreRare)item.Rarity);
                break;
            case ItemCategory.Recipe when Masters.GetMasterRecipe(item.Id) is { } row:
                Setup(row, null);
                break;
            case ItemCategory.Equipment when Masters.GetMasterDataEquipment(item.Id) is { } row:
                Setup(row, null);
                break;
            case ItemCategory.Food when Masters.GetMasterFood(item.Id) is { } row:
                Setup(row, null);
                break;
            default:
                Begin("", 0);
                break;
        }
    }

    /// <summary>Money, tickets and all else that is only counted.</summary>
    public void SetupValueData(ItemSubCategory type)
    {
        Begin(ItemRules.GetValueItemName(type), 0);
        LoadItemIcon(ItemRules.GetValueItemIconId(type));
        Body.Setup(ItemRules.GetValueItemUsage(type), ItemRules.GetValueItemDesc(type));
    }

    public void Setup(MasterStamp stamp)
    {
        Begin(stamp.Name, 0);
        LoadIcon(AssetPath.Stamp.ThumbnailOf(stamp.ImgId));
        Body.Setup(stamp.Id, ItemCategory.Stamp);
    }

    public void Setup(MasterCore core, CoreRare rarity)
    {
        Begin(core.Name, 0);
        LoadItemIcon(IconButton.GetCoreIconId(core, rarity));
        Body.Setup(core.Id, ItemCategory.StarCore);
    }

    /// <summary>
    /// Without the player's record neither an amount nor the sell button is shown. A record with
    /// amount 0 still shows 0, because only null hides the count.
    /// </summary>
    public void Setup(MasterItem item, UserItem? user, bool showHowToGet = true)
    {
        Begin(item.Name, 0);
        ShowAmount(user?.Amount);
        ShowItem(item);
        // Set even without a record, then with amount 0, so that OnClickHowToGet has something to
        // look up.
        material = ItemIds.Amount(item.Id, user?.Amount ?? 0);
        HowToGetButton.Active = showHowToGet && HasTemplate(RoutePanel);
        SellButton.Active = user is not null && item.IsSell && OnClickSell is not null;
    }

    public void Setup(MasterFood food, UserFood? user)
    {
        Begin(food.Name, FoodBg);
        ShowAmount(user?.Amount);
        ShowFood(food);
        SellButton.Active = user is not null && food.IsSell && OnClickSell is not null;
    }

    /// <summary>The recipe itself, and what it makes.</summary>
    public void Setup(MasterRecipe master, UserRecipe? user)
    {
        Begin(ItemRules.GetRecipeName(master), master.RecipeCategory == ItemRules.PaperRecipe ? PaperBg : TabletBg);
        recipe = master;
        // A permanent recipe shows ∞. Otherwise the player's remaining uses go before the master's
        // count: with UsageCount 5 and 2 uses left it shows 2, and without a record 5.
        ShowStack("回数", master.IsPermanent ? "∞" : $"{user?.RemainingUsageCount ?? master.UsageCount}");
        // Picture and text are those of the product. Equipment is passed without a piece, so its
        // stars appear, and the upgrade button if ShowEquipment allows it.
        if (master.CraftItemCategory == ItemCategory.Food && Masters.GetMasterFood(master.CraftItemId) is { } food)
            ShowFood(food);
        else if (master.CraftItemCategory == ItemCategory.Equipment && Masters.GetMasterDataEquipment(master.CraftItemId) is { } piece)
            ShowEquipment(piece, null);
        else if (Masters.GetMasterDataItem(master.CraftItemId) is { } item)
            ShowItem(item);
        RecipeButton.Active = true;
    }

    /// <summary>
    /// Returns without touching the panel if the master row is missing, since Begin is only reached
    /// through the other overload.
    /// </summary>
    public void Setup(UserEquipment piece)
    {
        if (Masters.GetMasterDataEquipment(piece.EquipmentId) is { } master)
            Setup(master, piece);
    }

    public void Setup(MasterEquipment master, UserEquipment? piece)
    {
        var isFashion = piece is { IsFashion: true };
        // Looks go before the element: a fashion piece of any element gets FashionBg. Otherwise
        // the element's number is itself the position in SymbolBgSprites.
        Begin(master.Name, isFashion ? FashionBg : (int)master.ElementType);
        userEquipment = piece;
        var grown = piece is null ? 0 : EnchantUtils.GetTotalEnchantSlotLevel(piece);
        // A total of 3 shows +3. With 0, or without a piece, the empty text hides the pill.
        ShowLevel(grown > 0 ? $"+{grown}" : "");
        ShowEquipment(master, piece);
        FavoriteRoot.Active = piece is not null;
        EquipButton.Active = piece is not null && OnClickEquip is not null;
        // Comes after ShowEquipment, because ShowFavorite reads the equipment field set there to
        // decide on selling and swapping. Without a piece both buttons stay hidden.
        if (piece is not null)
            ShowFavorite(piece);
    }

    /// <summary>A present of the login bonus.</summary>
    public void SetupForLoginBonus(GeneralItem item, string description) => SetupForRushPointReward(item, "ログインボーナス", description);

    /// <summary>A present, and what it is for.</summary>
    public void SetupForRushPointReward(GeneralItem item, string title, string description)
    {
        // Has to run first, as Begin hides the title and the detail text that are switched on
        // below.
        Setup(item, false);
        (TitleText.Text, DetailText.Text) = (title, description);
        TitleText.Transform.Parent!.Object.Active = DetailText.Object.Active = true;
    }

    /// <summary>The materials of the recipe.</summary>
    public void OnClickRecipe()
    {
        if (recipe is { } shown)
            ShowPanel<ItemDetailRecipe>(panel =>
            {
                // Without the template the material icons get no callback, just as the panel's own
                // button for it stays hidden.
                panel.OnClickHowToGet = HasTemplate(RoutePanel) ? ShowRoutes : null;
                panel.SetupRecipe(shown);
            });
    }

    public void OnClickUpgrade()
    {
        // The piece may be null here, as when the equipment is only the product of a recipe.
        if (equipment is { } master)
            ShowPanel<PanelEquipmentUpgrade>(panel => panel.Setup(master, userEquipment, upgradable: false));
    }

    public void OnClickHowToGet()
    {
        if (material is { } wanted)
            ShowRoutes(wanted);
    }

    static bool HasTemplate(string name) => AssetManager.Has(AssetPath.UI.GetTemplateAssetBundleName(name));

    void ShowRoutes(GeneralItem wanted) => ShowPanel<PanelNonMaterialDialog>(panel => panel.Setup(wanted));

    /// <summary>Forgets what was shown before.</summary>
    void Begin(string name, int symbolBg)
    {
        (material, recipe, equipment, userEquipment) = (null, null, null, null);
        icon.Release();
        weaponTypeIcon.Release();
        // Stays off until LoadIcon has the new texture, so the picture of the previous thing isn't
        // seen under the new name.
        IconImage.Enabled = false;
        NameText.Text = name;
        SymbolBg.Sprite = SymbolBgSprites[symbolBg];
        RarityStar.SetRarity(0);
        ShowLevel("");
        // A new optional part belongs in this list. Left out, it would stay visible when the panel
        // is set up again for a thing that lacks it.
        SceneObject[] parts =
        [
            NameIcon.Object, StackNumRoot, FavoriteRoot, TitleText.Transform.Parent!.Object, DetailText.Object,
            RecipeButton, UpgradeButton, EquipButton, HowToGetButton, SwapButton, SellButton,
        ];
        foreach (var part in parts)
            part.Active = false;
    }

    void ShowAmount(int? amount)
    {
        if (amount is { } known)
            ShowStack("所持数", $"{known}");
    }

    void ShowStack(string label, string value)
    {
        StackNumRoot.Active = true;
        (StackNumLabelText.Text, StackNumText.Text) = (label, value);
    }

    void ShowLevel(string level)
    {
        LevelText.Text = level;
        LevelText.Transform.Parent!.Object.Active = level != "";
    }

    void ShowItem(MasterItem item)
    {
        LoadItemIcon(item.IconId);
        Body.Setup(item.Id, ItemCategory.Item);
    }

    void ShowFood(MasterFood food)
    {
        LoadItemIcon(food.IconId);
        Body.Setup(food.Id, ItemCategory.Food);
    }

    void ShowEquipment(MasterEquipment master, UserEquipment? piece)
    {
        equipment = master;
        RarityStar.SetRarity(master.Rarity);
        ShowKind(master);
        Body.Setup(master.Id, ItemCategory.Equipment, piece);
        // A missing piece passes the first test, so equipment that isn't owned can have the button
        // too. The last test wants at least one growth entry for this equipment.
        UpgradeButton.Active = piece is not { IsFashion: true } && EventManager.TutorialState >= GrowthLesson && HasTemplate(UpgradePanel)
            && Masters.MasterGrowEquipmentTrees.GetListFromEquipmentId(master.Id) is [_, ..];
    }

    void ShowKind(MasterEquipment master)
    {
        // Weapon type 0 means a piece that is worn. Its small icon tells who may wear it, with
        // GenderLimit as the position in GenderIconSprites: 1 picks the one for women.
        if (master.WeaponType == 0)
        {
            ShowNameIcon(GenderIconSprites[master.GenderLimit]);
            LoadIcon(AssetPath.Equip.IconOf(master.Type, master.TextureBaseId, master.TextureOptId));
            return;
        }

        AssetLoad.WeaponTypeIcon(weaponTypeIcon, (WeaponType)master.WeaponType, ShowNameIcon);
        LoadIcon(AssetPath.Equip.Weapon.IconTextureOf(master.ModelId, master.TextureBaseId));
    }

    void ShowNameIcon(Sprite? sprite)
    {
        // The sprite comes through a callback, by which time the panel may have been destroyed.
        if (this == null)
            return;
        NameIcon.Sprite = sprite;
        NameIcon.Object.Active = sprite != null;
    }

    /// <summary>Favourites and what is worn are neither sold nor swapped.</summary>
    void ShowFavorite(UserEquipment piece)
    {
        (FavoriteOn.Active, FavoriteOff.Active) = (piece.IsLock > 0, piece.IsLock < 1);
        // Worked out anew after a change of favourite, when SwapFavorite calls this and then
        // ShowButtonRows. Locking a free piece therefore takes both buttons away, and unlocking
        // brings them back where the master row and the callbacks allow it.
        SellButton.Active = OnClickSell is not null && equipment is { IsSell: true } && IsFree(piece);
        SwapButton.Active = OnClickSwap is not null && equipment is { IsSwap: true } && IsFree(piece);
    }

    void LoadItemIcon(int id) => LoadIcon(AssetPath.ItemIcon.TextureOf(id));

    void LoadIcon(AssetAddress asset) => icon.Load(asset, texture =>
    {
        // The texture may arrive after the image has been destroyed.
        if (IconImage == null)
            return;
        (IconImage.Texture, IconImage.Enabled) = (texture, true);
    });
}
