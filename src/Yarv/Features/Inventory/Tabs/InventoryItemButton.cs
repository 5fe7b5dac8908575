using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A thing of the player's as a square to tap. Lists use their squares again, for things of any kind.</summary>
public sealed class InventoryItemButton : Component
{
    const int MostCounted = 999;
    const double TurnTime = 1;
    const double RestTime = 0.5;

    static readonly Vector3 ProductSize = new(0.8f);
    static readonly Vector3 ArmorProductSize = new(0.9f);

    [Stored] public Image Ground;
    [Stored] public Sprite PlainGround;
    [Stored] public Sprite FoodGround;
    [Stored] public Sprite FashionGround;
    [Stored] public ElementTypeIconCollection ElementGrounds;
    [Stored] public RecipeIconBgCollection RecipeGrounds;

    [Stored] public RawImage Picture;
    [Stored] public Label NumText;
    [Stored] public RarityStar RarityStar;

    /// <summary>The element of a piece, or of the piece that a recipe makes.</summary>
    [Stored] public Image ElementIcon;
    [Stored] public ElementTypeIconCollection ElementIcons;

    /// <summary>The piece is worn for its looks.</summary>
    [Stored] public SceneObject FashionIcon;

    /// <summary>Type of a weapon, or who may wear a piece.</summary>
    [Stored] public Image TypeIcon;

    /// <summary>From the sword on.</summary>
    [Stored] public Sprite[] WeaponTypeIcons = [];
    [Stored] public GenderTypeIconCollection GenderIcons;

    /// <summary>How often a piece has grown. Its parent is the badge around it.</summary>
    [Stored] public Label UpgradeLevelText;

    /// <summary>The piece does more during the present event.</summary>
    [Stored] public Image SlayerIcon;
    [Stored] public Image FavoriteIcon;

    /// <summary>Somebody wears the piece: his face lies over the sign.</summary>
    [Stored] public AlphaGroup WornMark;
    [Stored] public RawImage WearerIcon;

    readonly AssetHolder<Texture> picture = new();
    readonly AssetHolder<Texture> wearer = new();
    readonly AssetHolder<Sprite> slayer = new();
    object? master;
    Tween? turns;

    /// <summary>The player's record of what is shown.</summary>
    public object? Thing { get; private set; }

    public void Setup(UserItem user, MasterItem master)
    {
        Begin(user, master, PlainGround);
        ShowNum(user.Amount);
        picture.LoadItemIcon(master.IconId, Picture);
    }

    public void Setup(UserFood user, MasterFood master)
    {
        Begin(user, master, FoodGround);
        ShowNum(user.Amount);
        picture.LoadItemIcon(master.IconId, Picture);
    }

    /// <summary>Shows what the recipe makes, drawn on it.</summary>
    public void Setup(UserRecipe user, MasterRecipe master)
    {
        Begin(user, master, RecipeGrounds.Get(master));
        ShowNum(user.RemainingUsageCount);
        picture.LoadProductIcon(master, Picture);
        Picture.Transform.LocalScale = ProductSize;
        if (master.GetCraftedEquipment() is not { } piece)
            return;
        Picture.Transform.LocalScale = EquipmentUtil.IsWeapon(piece.Type) ? Vector3.One : ArmorProductSize;
        RarityStar.SetRarity(piece.Rarity);
        ShowElement(piece.ElementType);
    }

    public void Setup(UserEquipment user, MasterEquipment master)
    {
        Begin(user, master, user.IsFashion ? FashionGround : master.ElementType == ElementType.None ? PlainGround : ElementGrounds.Get(master.ElementType));
        picture.LoadEquipmentIcon(master, Picture);
        RarityStar.SetRarity(master.Rarity);
        FashionIcon.Active = user.IsFashion;
        if (!user.IsFashion)
            ShowElement(master.ElementType);
        Show(TypeIcon, master.WeaponType > 0 ? WeaponTypeIcons[master.WeaponType - 1] : GenderIcons.Get((Gender)master.GenderLimit));
        ShowGrowth(EnchantUtils.GetTotalEnchantSlotLevel(user));
        ShowMarks();
        LoadWearer(user.EquipedCharaId);
        if (!user.IsFashion && GlobalDataManager.I.GetBonusEventId() == master.EventId)
            ShowBonus(master.EquipmentBonusGroupId);
    }

    /// <summary>Tells all about the thing that is shown.</summary>
    public void Describe(PanelItemDetail detail)
    {
        detail.OnChangeFavorite = _ => ShowMarks();
        switch (Thing)
        {
            case UserItem item:
                detail.Setup((MasterItem)master!, item);
                break;
            case UserFood food:
                detail.Setup((MasterFood)master!, food);
                break;
            case UserRecipe recipe:
                detail.Setup((MasterRecipe)master!, recipe);
                break;
            case UserEquipment piece:
                detail.Setup((MasterEquipment)master!, piece);
                break;
        }
    }

    /// <summary>Shows nothing, and lets go of what was shown.</summary>
    public void Clear()
    {
        Forget();
        Object.Active = false;
    }

    protected override void OnDisabled()
    {
        ForgetBonus();
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        turns?.Kill();
        picture.Release();
        wearer.Release();
        slayer.Release();
        base.OnDestroyed();
    }

    static void Show(Image icon, Sprite? sprite)
    {
        icon.Sprite = sprite;
        icon.Object.Active = sprite != null;
    }

    void Forget()
    {
        (Thing, master) = (null, null);
        turns?.Kill();
        turns = null;
        ForgetBonus();
        picture.Clear(Picture);
        wearer.Clear(WearerIcon);
        slayer.Release();
    }

    void Begin(object newThing, object newMaster, Sprite? ground)
    {
        Forget();
        (Thing, master) = (newThing, newMaster);
        Ground.Sprite = ground;
        Picture.Transform.LocalScale = Vector3.One;
        NumText.Text = "";
        RarityStar.SetRarity(0);
        ShowGrowth(0);
        foreach (var mark in (ReadOnlySpan<SceneObject>)[ElementIcon.Object, FashionIcon, TypeIcon.Object, SlayerIcon.Object, FavoriteIcon.Object, WornMark.Object])
            mark.Active = false;
        Object.Active = true;
    }

    void ShowNum(int num) => NumText.Text = num switch
    {
        > MostCounted => $"{MostCounted}+",
        > 0 => num.ToString(),
        _ => "",
    };

    void ShowElement(ElementType element) => Show(ElementIcon, ElementIcons.Get(element));

    void ShowGrowth(int level)
    {
        UpgradeLevelText.Text = $"+{level}";
        UpgradeLevelText.Transform.Parent!.Object.Active = level > 0;
    }

    /// <summary>A favourite that somebody wears has one place for both marks: they take turns.</summary>
    void ShowMarks()
    {
        if (Thing is not UserEquipment piece)
            return;
        turns?.Kill();
        var (isWorn, isFavorite) = (piece.EquipedCharaId > 0, piece.IsLock > 0);
        (WornMark.Object.Active, FavoriteIcon.Object.Active) = (isWorn, isFavorite);
        WornMark.Alpha = 1;
        FavoriteIcon.Colour = Color.White.Faded(isWorn ? 0 : 1);
        if (isWorn && isFavorite)
            turns = new TweenSequence()
                .Interval(RestTime)
                .Append(FavoriteIcon.FadeTo(1, TurnTime).Ease(Ease.InOutQuad))
                .Join(WornMark.FadeTo(0, TurnTime).Ease(Ease.InOutQuad))
                .Interval(RestTime)
                .Loops(-1, Loop.BackAndForth);
    }

    void LoadWearer(long characterId)
    {
        if (characterId == 0 || MasterDataManager.I.MasterDataBaseCharas.Get(UserManager.I.MyUser.GetBaseCharaId(characterId)) is not { } person)
            return;
        wearer.LoadIcon(AssetPath.Character.EquipIcon.Of(person.TemplateId, person.Id), WearerIcon);
    }

    void ShowBonus(int groupId)
    {
        var bonus = MasterDataManager.I.MasterBonusGroups.Values.FirstOrDefault(row => row.GroupId == groupId);
        if (bonus is null || !EnchantUtils.TryGetInfo(bonus.EnchantEffectId, bonus.EnchantEffectArg, out _, out _, out _, out var icon))
            return;
        slayer.Load(AssetPath.SkillInfoIcon.Of(icon), sprite => Show(SlayerIcon, sprite));
        GlobalDataManager.I.ExpireBonusAction += HideBonus;
    }

    void HideBonus()
    {
        slayer.Release();
        SlayerIcon.Object.Active = false;
    }

    void ForgetBonus()
    {
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.ExpireBonusAction -= HideBonus;
    }
}
