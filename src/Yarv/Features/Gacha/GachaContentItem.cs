/*
 * Fills one prize view from either a prize on offer or a prize won. Both Setup methods are
 * coroutines that the caller must run to the end: they pass characters to SetupJob and everything
 * else to SetupItem, wait for the pictures, and only then activate the object. The one for won
 * prizes adds name plate, stars, shine and the mark for new ones. OnCreated hides the optional
 * parts and the later steps mostly just switch on what they need, so a copy is meant for one
 * prize.
 */
using System;
using System.Collections;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A prize among others: one that can be won, or that has been. It shows itself when its pictures are there.</summary>
public sealed class GachaContentItem : Component
{
    /// <summary>From this rarity on, a prize that was won shines.</summary>
    const int Fine = 4;

    const float StampIconSizeRate = 0.85f;
    const float RecipeIconSizeRate = 0.7f;

    /// <summary>The element of a piece of equipment.</summary>
    [Stored] public Image EquipmentBg;

    [Stored] public Image RecipeBg;
    [Stored] public RecipeIconBgCollection RecipeBgCollection;
    [Stored] public RawImage EquipmentIcon;

    /// <summary>A weapon's type, or who may wear a piece.</summary>
    [Stored] public Image EquipmentType;

    [Stored] public Label EquipmentNum;

    /// <summary>The running event favours the piece.</summary>
    [Stored] public Image SlayerIcon;

    [Stored] public SceneObject JobBg;
    [Stored] public RawImage CharacterIcon;
    [Stored] public Label NameText;

    /// <summary>Under the name, by rarity.</summary>
    [Stored] public Image[] NameBaseImages = [];

    /// <summary>What has come instead of a pupil who is a friend already.</summary>
    [Stored] public RawImage OrbImage;

    [Stored] public Image NewImage;
    [Stored] public RarityStar Stars;

    /// <summary>For everybody, for women, for men.</summary>
    [Stored] public Sprite[] GenderIconSprites = [];

    [Stored] public SceneObject HaloParticle;

    /// <summary>By <see cref="ElementType"/>; below the one before.</summary>
    [Stored] public SceneObject[] ParticleTypes = [];

    readonly PrizePictures pictures = new();
    readonly EventBonusIcon bonus = new();

    public Action? OnClickItem { get; set; }

    static MasterDataManager Tables => MasterDataManager.I;

    public void OnClick() => OnClickItem?.Invoke();

    /// <summary>Something that can be won.</summary>
    public IEnumerator Setup(ModelGachaItem prize)
    {
        // Item may be null only for a character; SetupItem reads it at once.
        yield return prize.IsTypeEqual(GachaItemType.Chara) ? SetupJob(prize.Job, prize.Item) : SetupItem(prize.Item!);
        Object.Active = true;
    }

    /// <summary>Something that was won.</summary>
    public IEnumerator Setup(ModelGachaResultItem prize)
    {
        if (prize.IsTypeEqual(GachaItemType.Chara))
        {
            yield return SetupJob(prize.Job, prize.Item);
            // SetupJob has already used this item for the name; here its picture is added beside
            // the face.
            if (prize.Item is { } orb)
                yield return pictures.LoadThumbnail(orb, texture => Show(OrbImage, texture));
        }
        else
            yield return SetupItem(prize.Item!);

        // The rarity is the index: 3 shows the fourth plate, and a rarity beyond the array shows
        // none.
        foreach (var (i, plate) in NameBaseImages.Index())
            plate.Object.Active = i == prize.Rarity;
        Stars.SetRarity(HasStars(prize) ? prize.Rarity : 0);
        // Only equipment brings an element; a character, or a piece without a master row, shines
        // with the light for None.
        if (prize.Rarity >= Fine)
            SetupParticle(prize.IsTypeEqual(GachaItemType.Equipment) ? Tables.GetMasterDataEquipment(prize.Item!.Id)?.ElementType ?? ElementType.None : ElementType.None);
        NewImage.Object.Active = prize.IsNew;
        Object.Active = true;
    }

    protected override void OnCreated()
    {
        // Parts that not every prize uses. Nothing hides them again later, apart from those set
        // anew for each won prize.
        foreach (var part in (Component[])[EquipmentBg, RecipeBg, EquipmentType, EquipmentNum, SlayerIcon, OrbImage, NewImage])
            part.Object.Active = false;
        HaloParticle.Active = JobBg.Active = false;
    }

    protected override void OnDestroyed()
    {
        // Also runs for prizes that never called bonus.Show.
        bonus.Hide();
        pictures.CleanupResources();
    }

    static void Show(RawImage image, Texture texture)
    {
        image.Texture = texture;
        image.Object.Active = true;
    }

    /// <summary>What medals bring has no rank, but for equipment and what it is made from.</summary>
    static bool HasStars(ModelGachaResultItem prize) => !prize.IsMedalMode || prize.IsTypeEqual(MedalGachaItemType.Equipment)
        || prize.IsTypeEqual(MedalGachaItemType.Recipe) && IsForEquipment(prize.Item!.Id);

    /// <summary>
    /// An unknown recipe gives null and so counts as not for equipment. Decides both the stars of
    /// medal prizes and whether a recipe shows its amount.
    /// </summary>
    static bool IsForEquipment(int recipeId) => Tables.GetMasterRecipe(recipeId)?.CraftItemCategory == ItemCategory.Equipment;

    IEnumerator SetupJob(ModelGachaJob job, GeneralItem? item)
    {
        JobBg.Active = true;
        // Without a row only the background appears, with no name or face set; the calling Setup
        // still goes on.
        if (Tables.MasterPlayerCharacterJobs.Get(job.JobId) is not { } row)
            yield break;
        // An orb that came instead gives its own name. If it has no item row, the name falls back
        // to the character or job.
        NameText.Text = item is not null && Tables.GetMasterDataItem(item.Id) is { } orb ? orb.Name : NameOf(row);
        yield return pictures.LoadJobFace(row, texture => Show(CharacterIcon, texture));
    }

    /// <summary>Whoever comes with his first job is the prize himself.</summary>
    static string NameOf(MasterPlayerCharacterJob job) =>
        job.JobType == UserCharacterEquipmentExtensions.BaseJob && Tables.MasterDataPlayerCharas.Get(job.PlayerCharaId) is { } pupil
            && Tables.MasterDataBaseCharas.Get(pupil.BaseCharaId) is { } body ? body.Name : job.Name;

    IEnumerator SetupItem(GeneralItem item)
    {
        // A recipe without a master row fails its condition and gets the plain name from the last
        // arm, while an unknown core or stamp gets an empty one.
        NameText.Text = item.Category switch
        {
            ItemCategory.Value => ItemRules.GetValueItemName(item.Type),
            ItemCategory.Recipe when Tables.GetMasterRecipe(item.Id) is { } recipe => ItemRules.GetRecipeName(recipe),
            ItemCategory.StarCore => Tables.MasterCores.Get(item.Id)?.Name ?? "",
            ItemCategory.Stamp => Tables.MasterDataStamp.Get(item.Id)?.Name ?? "",
            _ => MessageManager.GetPlainName(item.Id),
        };
        yield return pictures.LoadThumbnail(item, texture => Show(EquipmentIcon, texture));
        // Equipment and stamps never show an amount, recipes only if they make equipment. Three of
        // a material read "×3"; an amount of 0 is hidden.
        var isCounted = item.Category switch
        {
            ItemCategory.Equipment or ItemCategory.Stamp => false,
            ItemCategory.Recipe => IsForEquipment(item.Id),
            _ => true,
        };
        EquipmentNum.Object.Active = isCounted && item.Amount > 0;
        EquipmentNum.Text = $"×{item.Amount}";
        // Multiplies the present size, so a second Setup on the same copy would shrink it again:
        // 100 becomes 85, then 72.25.
        if (item.Category == ItemCategory.Stamp)
            EquipmentIcon.RectTransform.SizeDelta *= StampIconSizeRate;
        else if (item.Category == ItemCategory.Recipe)
            ShowRecipe(item.Id);
        else if (item.Category == ItemCategory.Equipment && Tables.GetMasterDataEquipment(item.Id) is { } piece)
            yield return SetupEquipment(piece);
    }

    void ShowRecipe(int id)
    {
        EquipmentIcon.RectTransform.SizeDelta *= RecipeIconSizeRate;
        // Without a master row the icon is still made smaller, but no background appears behind
        // it.
        if (Tables.GetMasterRecipe(id) is { } recipe)
            (RecipeBg.Sprite, RecipeBg.Object.Active) = (RecipeBgCollection.Get(recipe), true);
    }

    IEnumerator SetupEquipment(MasterEquipment piece)
    {
        // For None nothing is loaded and the background stays hidden.
        if (piece.ElementType != ElementType.None)
            yield return pictures.LoadElementTypeIcon(piece.ElementType, sprite => (EquipmentBg.Sprite, EquipmentBg.Object.Active) = (sprite, true));
        // Anything but a weapon takes its sprite by GenderLimit as a plain index, so that value
        // must lie within GenderIconSprites.
        if (EquipmentUtil.IsWeapon(piece.Type))
            yield return pictures.LoadWeaponTypeIcon((WeaponType)piece.WeaponType, sprite => EquipmentType.Sprite = sprite);
        else
            EquipmentType.Sprite = GenderIconSprites[piece.GenderLimit];
        // Only after the sprite is set, since loading a weapon's icon can take several frames.
        EquipmentType.Object.Active = true;
        bonus.Show(piece, SlayerIcon);
    }

    void SetupParticle(ElementType type)
    {
        HaloParticle.Active = true;
        // Lights exactly the entry whose index equals the element's number and puts out the
        // others.
        foreach (var (i, light) in ParticleTypes.Index())
            light.Active = i == (int)type;
    }
}
