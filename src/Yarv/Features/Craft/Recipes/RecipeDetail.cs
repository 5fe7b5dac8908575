/*
 * Shows what a recipe or a change into fashion needs, and lets the player choose how many to make.
 * Either Setup first calls Begin to drop the former costs, then adds an icon for each need, and
 * last shows the costs. Materials that count are kept in one list, icons in another, because some
 * icons stand for things that aren't checked as material. For recipes the number panel drives
 * ShowCosts through OnChange; for pieces it is hidden and the amount is 1. Open and Close slide
 * the panel in and out.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All about a recipe or a piece to be changed: what it becomes, what that takes, and how often.</summary>
public sealed class RecipeDetail : Component
{
    const float HiddenY = -1000;
    const double OpenTime = 0.25;
    const double CloseTime = 0.2;

    static readonly Color Short = new(0.74f, 0.23f, 0.28f);

    [Stored] public RectTransform RootTransform;
    [Stored] public RecipeContent RecipeContent;
    [Stored] public RectTransform MaterialRoot;

    /// <summary>Copied for each material.</summary>
    [Stored] public MaterialIcon MaterialIconObject;
    [Stored] public Label NeedMoney;
    [Stored] public Label PosMoney;
    [Stored] public PanelCraftNumSetting CraftNumSetting;
    [Stored] public YarvButton BottomButton;

    readonly List<MaterialIcon> materialIcons = [];
    readonly List<MaterialData> materials = [];
    /// <summary>
    /// The price of a single craft, set by Begin.
    /// </summary>
    int money;

    public bool IsOpen { get; private set; }

    public IReadOnlyList<MaterialData> Materials => materials;

    /// <summary>How often the player wants it.</summary>
    public int CreateAmount => CraftNumSetting.Object.Active ? CraftNumSetting.Amount : 1;

    /// <summary>
    /// True also when there are no materials, and it leaves out money and the uses of the recipe.
    /// </summary>
    public bool IsEnoughMaterial => materials.TrueForAll(static material => material.IsEnough);

    /// <summary>Told of a material that was tapped.</summary>
    public Action<GeneralItem>? OnTouchMaterial { get; set; }

    static int Money => UserManager.I.Money;

    public void Setup(UserRecipe recipe)
    {
        var master = MasterDataManager.I.GetMasterRecipe(recipe.RecipeId)!;
        RecipeContent.SetupDetail(recipe);
        Begin(master.Money);
        // The recipe itself is shown as one needed thing, but doesn't join the materials; its uses
        // enter the limit below.
        if (master.RecipeCategory != ItemRules.PaperRecipe)
            AddIcon().Setup(master, 1, recipe.RemainingUsageCount);
        foreach (var material in master.Materials ?? [])
            Add(material);
        var uses = master.IsPermanent ? int.MaxValue : recipe.RemainingUsageCount;
        // The scarcest thing decides. Material for 5, 3 uses left and 1000 money at a price of 400
        // give min(5, 3, 2) = 2. A price of 0 sets no limit and avoids a division by zero.
        var limit = materials.Select(static material => material.Limit).Append(uses).Append(money > 0 ? Money / money : int.MaxValue).Min();
        // Calls ShowCosts by way of OnChange, so all icons must have been added by now.
        CraftNumSetting.Setup(limit);
        BottomButton.SetEnable(limit > 0);
    }

    /// <summary>A piece that can be changed into fashion.</summary>
    public void Setup(UserEquipment piece)
    {
        var master = MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId)!;
        RecipeContent.SetupDetail(piece);
        Begin(master.FashionEquipMoney);
        // The piece is always there, so its icon says 1 of 1 and it isn't added to the materials.
        AddIcon().Setup(ItemIds.Amount(piece.EquipmentId), 1, 1, OnTouchMaterial);
        Add(ItemIds.Amount(master.FashionEquipMatId, master.FashionEquipMatNum));
        // Must come before ShowCosts, as CreateAmount is 1 only while the number panel is
        // inactive.
        CraftNumSetting.Object.Active = false;
        BottomButton.SetEnable(IsEnoughMaterial && Money >= money);
        ShowCosts();
    }

    public IEnumerator Open()
    {
        Object.Active = true;
        // Starts out of view, so that the frame of waiting doesn't show an unfinished layout.
        RootTransform.AnchoredPosition = new Vector2(0, HiddenY);
        yield return Wait.EndOfFrame;       // the card and the materials have their sizes then
        yield return RootTransform.AnchorTo(Axis.Y, 0, OpenTime).Ease(Ease.OutQuad);
        IsOpen = true;
    }

    public IEnumerator Close()
    {
        yield return RootTransform.AnchorTo(Axis.Y, HiddenY, CloseTime).Ease(Ease.InQuad);
        CloseImmediate();
    }

    /// <summary>
    /// Close gets here only after its slide, so IsOpen stays true while the panel moves out.
    /// </summary>
    public void CloseImmediate() => Object.Active = IsOpen = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        CraftNumSetting.OnChange = ShowCosts;
    }

    void Begin(int price)
    {
        money = price;
        materials.Clear();
        foreach (var icon in materialIcons)
            Destroy(icon.Object);
        // ShowCosts goes through this list and must not meet destroyed icons.
        materialIcons.Clear();
    }

    MaterialIcon AddIcon()
    {
        var icon = Instantiate(MaterialIconObject, MaterialRoot);
        icon.Object.Active = true;
        materialIcons.Add(icon);
        return icon;
    }

    void Add(GeneralItem material)
    {
        // Categories that can't be materials get no icon and don't hinder the craft.
        if (MaterialData.Of(material, GlobalDataManager.I.ItemManager) is not { } data)
            return;
        materials.Add(data);
        AddIcon().Setup(material, material.Amount, data.PosNum, OnTouchMaterial);
    }

    void ShowCosts()
    {
        // As long, because 30,000,000 times 99 is 2,970,000,000, more than an int can hold.
        NeedMoney.Text = ((long)money * CreateAmount).ToString("#,0");
        PosMoney.Text = Money.ToString("#,0");
        // One price is enough to compare: the limit keeps larger amounts within the player's
        // money.
        PosMoney.Colour = Money < money ? Short : NeedMoney.Colour;
        foreach (var icon in materialIcons)
            icon.SetItemNum(CreateAmount);
    }
}
