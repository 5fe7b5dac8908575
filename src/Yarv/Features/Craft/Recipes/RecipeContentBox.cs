/*
 * Fills one row of the recipe list and reports a tap on it with the player's recipe. Setup comes
 * first, as it stores the entry that the other methods read. SetEnoughInformation then takes the
 * caller's verdict on material and money and turns it into a single reason. The pulse of the new
 * mark is started once on creation and goes on by itself.
 */
using System;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A recipe in the list: what it makes, how strong that is, and why it can't be made now.</summary>
public sealed class RecipeContentBox : Component
{
    const double PulseTime = 0.5;
    const float PulseScale = 1.2f;

    [Stored] public IconButton Thumbnail;
    [Stored] public Label ItemName;
    [Stored] public Label StateText;
    [Stored] public Label StateParam;

    /// <summary>The first effect of food that has any.</summary>
    [Stored] public LoadAsyncImage EnchantIcon;

    [Stored] public SceneObject NewImage;
    [Stored] public CraftQuestNavi QuestNavi;

    /// <summary>Behind recipes on blue tablets.</summary>
    [Stored] public SceneObject LimitBg;

    /// <summary>At most one of them is shown.</summary>
    [Stored] public SceneObject NotEnoughRecipeObject;
    [Stored] public SceneObject NotEnoughMaterialObject;
    [Stored] public SceneObject NotEnoughMoneyObject;

    Action<UserRecipe>? onTouchEvent;

    public RecipeEntry Recipe { get; private set; } = null!;

    /// <summary>
    /// Weapons are matched before other equipment, since both are MasterEquipment and only a
    /// WeaponType above 0 tells them apart. Plain items get empty texts.
    /// </summary>
    public void Setup(RecipeEntry recipe, QuestNaviState quest, Action<UserRecipe> onTouch)
    {
        (Recipe, onTouchEvent) = (recipe, onTouch);
        Thumbnail.SetUpIcon(ItemIds.Amount(recipe.Master.CraftItemId), IconButtonMode.NONE);
        ItemName.Text = recipe.Master.Name;
        LimitBg.Active = recipe.Master.RecipeCategory == ItemRules.BlueTabletRecipe;
        NewImage.Active = recipe.User.IsNew;
        QuestNavi.Setup(quest);
        // Clears the icon first, or a recipe without an effect would go on showing that of the one
        // before.
        EnchantIcon.Cleanup();
        // Only the first effect counts, and an enchant that the tables don't know leaves the icon
        // empty.
        if (recipe.Product is MasterFood { FoodEffects: [var effect, ..] } && MasterDataManager.I.MasterDataEnchant.Get(effect.EnchantId) is { } enchant)
            EnchantIcon.LoadAsync(AssetPath.EnchantIcon.Of(enchant.IconId));
        (StateText.Text, StateParam.Text) = recipe.Product switch
        {
            MasterEquipment { WeaponType: > 0 } weapon => ("攻撃", $"+{weapon.BaseParams?.Atk ?? 0}"),
            MasterEquipment piece => ("防御", $"+{piece.BaseParams?.Def ?? 0}"),
            MasterFood food => ("HP回復", $"+{food.RecoverHpVal}{(food.IsRecoveryRate ? "％" : "")}"),
            _ => ("", ""),
        };
    }

    public void SetEnoughInformation(bool enoughMaterial, bool enoughMoney)
    {
        // The reasons have an order: used up, then material, then money. With no uses left and no
        // money, only the first one shows.
        NotEnoughRecipeObject.Active = !Recipe.IsUsable;
        NotEnoughMaterialObject.Active = Recipe.IsUsable && !enoughMaterial;
        NotEnoughMoneyObject.Active = Recipe.IsUsable && enoughMaterial && !enoughMoney;
    }

    /// <summary>
    /// Does nothing until Setup has given a handler.
    /// </summary>
    public void OnTouchAction() => onTouchEvent?.Invoke(Recipe.User);

    /// <summary>
    /// Loops without end between normal size and 1.2 times that, half a second each way.
    /// </summary>
    protected override void OnCreated() =>
        NewImage.Transform.ScaleTo(PulseScale, PulseTime).Ease(Ease.InQuad).Loops(-1, Loop.BackAndForth).On(NewImage);
}
