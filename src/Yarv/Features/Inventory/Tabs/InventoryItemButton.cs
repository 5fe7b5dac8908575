/*
 * Draws one thing of the player's on a square that is used over and over. Each Setup first calls
 * Begin, which drops the former thing and turns off every optional sign, and then switches on only
 * what its own kind needs. The thing and its master row are kept as plain objects, always set as a
 * pair, so that Describe can later pick the right details by the type of the thing. Pictures are
 * loaded through two holders, which Forget empties for the next thing and OnDestroyed releases for
 * good.
 */
using System;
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
    readonly EventBonusIcon bonus = new();
    readonly PieceMarks marks = new();
    /// <summary>
    /// The row that belongs to Thing. Its type follows from the type of Thing, and the casts in
    /// Describe rely on that.
    /// </summary>
    object? master;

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
        // Has to come after Begin, which sets the scale back to full size.
        Picture.Transform.LocalScale = ProductSize;
        // A recipe that makes no equipment ends here: its product stays at 0.8, without stars or
        // element. A weapon is drawn at full size and other equipment at 0.9.
        if (master.GetCraftedEquipment() is not { } piece)
            return;
        Picture.Transform.LocalScale = EquipmentUtil.IsWeapon(piece.Type) ? Vector3.One : ArmorProductSize;
        RarityStar.SetRarity(piece.Rarity);
        ShowElement(piece.ElementType);
    }

    public void Setup(UserEquipment user, MasterEquipment master)
    {
        // Looks come before the element: a fashion piece gets the fashion ground whatever its
        // element is, and it shows no element and no event bonus further down either.
        Begin(user, master, user.IsFashion ? FashionGround : master.ElementType == ElementType.None ? PlainGround : ElementGrounds.Get(master.ElementType));
        picture.LoadEquipmentIcon(master, Picture);
        RarityStar.SetRarity(master.Rarity);
        FashionIcon.Active = user.IsFashion;
        if (!user.IsFashion)
            ShowElement(master.ElementType);
        // Types of weapons count from 1 and the icons from 0, so type 1 takes icon 0. Pieces with
        // type 0 are no weapons and show who may wear them instead.
        Show(TypeIcon, master.WeaponType > 0 ? WeaponTypeIcons[master.WeaponType - 1] : GenderIcons.Get((Gender)master.GenderLimit));
        ShowGrowth(EnchantUtils.GetTotalEnchantSlotLevel(user));
        ShowMarks();
        LoadWearer(user.EquipedCharaId);
        if (!user.IsFashion)
            bonus.Show(master, SlayerIcon);
    }

    /// <summary>Tells all about the thing that is shown.</summary>
    public void Describe(PanelItemDetail detail)
    {
        // Reads Thing when it is called, not now, so the marks drawn are those of whatever the
        // square shows by then.
        detail.OnChangeFavorite = _ => ShowMarks();
        // A cleared square has no Thing, so no case fits and the details aren't filled.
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

    protected override void OnDestroyed()
    {
        marks.Stop();
        bonus.Hide();
        picture.Release();
        wearer.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// Without a sprite the whole icon is hidden, so callers can hand over the result of a lookup
    /// as it is.
    /// </summary>
    static void Show(Image icon, Sprite? sprite)
    {
        icon.Sprite = sprite;
        icon.Object.Active = sprite != null;
    }

    /// <summary>
    /// Both Begin and Clear need this: marks, bonus and pictures belong to the former thing and
    /// would otherwise stay on the next one.
    /// </summary>
    void Forget()
    {
        (Thing, master) = (null, null);
        marks.Stop();
        bonus.Hide();
        picture.Clear(Picture);
        wearer.Clear(WearerIcon);
    }

    /// <summary>
    /// Has to be the first step of each Setup, since it undoes what the others set: number, stars,
    /// growth, scale and signs.
    /// </summary>
    void Begin(object newThing, object newMaster, Sprite? ground)
    {
        Forget();
        (Thing, master) = (newThing, newMaster);
        Ground.Sprite = ground;
        Picture.Transform.LocalScale = Vector3.One;
        NumText.Text = "";
        RarityStar.SetRarity(0);
        ShowGrowth(0);
        // A square that showed a worn weapon may show food next, and the Setup for food touches
        // none of these signs.
        foreach (var mark in (ReadOnlySpan<SceneObject>)[ElementIcon.Object, FashionIcon, TypeIcon.Object, SlayerIcon.Object, FavoriteIcon.Object, WornMark.Object])
            mark.Active = false;
        Object.Active = true;
    }

    /// <summary>
    /// 999 is shown as it is, 1000 becomes "999+", and 0 or less leaves the text empty.
    /// </summary>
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
        // Hides the badge around the text, not just the text, so at level 0 the "+0" written above
        // isn't seen.
        UpgradeLevelText.Transform.Parent!.Object.Active = level > 0;
    }

    void ShowMarks()
    {
        if (Thing is UserEquipment piece)
            marks.Show(piece, WornMark, FavoriteIcon);
    }

    void LoadWearer(long characterId)
    {
        // The id 0 means that nobody wears the piece. Then, or when the wearer isn't in the
        // tables, the picture stays as Forget left it.
        if (characterId == 0 || MasterDataManager.I.MasterDataBaseCharas.Get(UserManager.I.MyUser.GetBaseCharaId(characterId)) is not { } person)
            return;
        wearer.LoadIcon(AssetPath.Character.EquipIcon.Of(person.TemplateId, person.Id), WearerIcon);
    }
}
