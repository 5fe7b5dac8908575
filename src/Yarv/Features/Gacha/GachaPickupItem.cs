using System.Collections;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A prize that a machine boasts of: its picture, large, and what it is good for. Each kind of prize is told in its own way.</summary>
public sealed partial class GachaPickupItem : Component
{
    /// <summary>The picture stands so much lower where there are no stars.</summary>
    const float DropWithoutStars = 20;

    // Sides of the picture.
    const float DefaultIconSize = 240;
    const float ValueIconSize = 180;
    const float StampIconSize = 180;
    const float StarCoreIconSize = 200;
    const float RecipeIconSize = 140;

    /// <summary>Of all but pupils.</summary>
    [Stored] public SceneObject EquipmentRoot;

    [Stored] public Image RecipeBg;
    [Stored] public RecipeIconBgCollection RecipeBgCollection;
    [Stored] public RawImage EquipmentImage;

    /// <summary>Shines behind the picture.</summary>
    [Stored] public SceneObject HaloParticle;

    /// <summary>By <see cref="ElementType"/>; below the one before.</summary>
    [Stored] public SceneObject[] ParticleTypes = [];

    [Stored] public RarityStar Stars;
    [Stored] public Label Note;

    /// <summary>Of equipment.</summary>
    [Stored] public SceneObject StatusRoot;

    [Stored] public Label EquipmentName;

    /// <summary>A weapon's type, or who may wear a piece.</summary>
    [Stored] public Image EquipmentIcon;

    /// <summary>For everybody, for women, for men.</summary>
    [Stored] public Sprite[] GenderIconSprites = [];

    /// <summary>Attack or defence, and the element.</summary>
    [Stored] public ItemDetailParameter[] BaseParameters = [];

    /// <summary>For attack and for defence.</summary>
    [Stored] public Sprite[] AtkDefIconSprites = [];

    /// <summary>From fire on.</summary>
    [Stored] public Sprite[] ElementSprites = [];

    [Stored] public ItemDetailEquipmentSkills Abilities;

    /// <summary>The numbers are those of a piece that has grown.</summary>
    [Stored] public Label CautionMaxStateText;

    readonly PrizePictures pictures = new();
    (RectTransform Part, Vector2 Place)[] places = [];
    Vector3 haloPlace;
    bool isStarVisible;
    ScrollView? list;
    bool isWanted;
    bool isInView = true;

    public RectTransform MyRectTransform => Object.MakeRect();

    public AlphaGroup MyCanvasGroup => Get<AlphaGroup>()!;

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>Ends when everything can be seen, but for what <see cref="SetActiveNonUI"/> shows.</summary>
    public IEnumerator Setup(ModelGachaItem prize)
    {
        pictures.CleanupResources();
        EquipmentImage.Texture = null;
        isStarVisible = true;
        StopMovie();
        var isPupil = prize.IsTypeEqual(GachaItemType.Chara);
        (EquipmentRoot.Active, JobRoot.Active) = (!isPupil, isPupil);
        DestroyCharacter();
        yield return isPupil ? SetupJob(prize)
            : prize.IsTypeEqual(GachaItemType.Equipment) ? SetupEquipment(prize)
            : prize.IsTypeEqual(GachaItemType.Food) ? SetupFood(prize)
            : SetupItem(prize);
        PlaceParts(isStarVisible ? 0 : -DropWithoutStars);
    }

    /// <summary>Light, people and films lie before all screens. They go while another one covers this.</summary>
    public void SetActiveNonUI(bool active, double duration)
    {
        isWanted = active;
        ShowNonUI(duration);
    }

    protected override void OnCreated()
    {
        RectTransform[] parts = [RecipeBg.RectTransform, EquipmentImage.RectTransform, (RectTransform)Stars.Transform];
        places = [.. parts.Select(static part => (part, part.AnchoredPosition))];
        haloPlace = HaloParticle.Transform.LocalPosition;
        list = Get<ScrollView>(Scope.Parents);
    }

    protected override void OnFrame()
    {
        if (isInView == IsInView())
            return;
        isInView = !isInView;
        ShowNonUI(0);
    }

    protected override void OnDestroyed()
    {
        DestroyCharacter();
        pictures.CleanupResources();
    }

    static string Text(MessageKey key) => MessageManager.I.Get(key);

    /// <summary>The list doesn't clip what lies before it.</summary>
    bool IsInView()
    {
        if (list == null || list.Viewport.Alive() is not { } window)
            return true;
        var (middle, half) = (window.InversePoint(Transform.Position).Y, MyRectTransform.Rect.Height / 2);
        return middle + half <= window.Rect.Top && middle - half >= window.Rect.Y;
    }

    void ShowNonUI(double duration)
    {
        var isShown = isWanted && isInView;
        HaloParticle.Active = isShown;
        ShowCharacter(isShown, (float)duration);
        ShowMovie(isShown, duration);
    }

    void PlaceParts(float offset)
    {
        foreach (var (part, place) in places)
            part.AnchoredPosition = place + new Vector2(0, offset);
        HaloParticle.Transform.LocalPosition = haloPlace + new Vector3(0, offset, 0);
    }

    /// <summary>Shows what is told of one kind of things.</summary>
    void ShowStatus(SceneObject status)
    {
        RecipeBg.Object.Active = false;
        foreach (var one in (SceneObject[])[StatusRoot, FoodStatusRoot, ItemStatusRoot])
            one.Active = one == status;
        Note.Text = "";
    }

    void ShowPicture(Texture texture) => EquipmentImage.Texture = texture;

    void ShowPicture(float size)
    {
        EquipmentImage.RectTransform.SizeDelta = new Vector2(size);
        EquipmentImage.Object.Active = EquipmentImage.Texture != null;
    }

    void SetupParticleType(ElementType type)
    {
        foreach (var (i, light) in ParticleTypes.Index())
            light.Active = i == (int)type;
    }

    IEnumerator SetupEquipment(ModelGachaItem prize)
    {
        ShowStatus(StatusRoot);
        Stars.SetRarity(prize.Rarity);
        if (Tables.GetMasterDataEquipment(prize.Item!.Id) is not { } piece)
            yield break;
        var isWeapon = EquipmentUtil.IsWeapon(piece.Type);
        if (piece.Type == ItemSubCategory.Body)
        {
            EquipmentImage.Object.Active = false;
            Note.Text = Text(MessageKey.GACHA_NO_CHARACTER);
            yield return LoadCharacter(piece);
        }
        else
        {
            yield return pictures.LoadEquipmentIconTexture(piece.Id, ShowPicture);
            ShowPicture(DefaultIconSize);
        }

        if (isWeapon)
            yield return pictures.LoadWeaponTypeIcon((WeaponType)piece.WeaponType, sprite => EquipmentIcon.Sprite = sprite);
        else
            EquipmentIcon.Sprite = GenderIconSprites[piece.GenderLimit];
        EquipmentName.Text = piece.Name;
        ShowStrength(piece, isWeapon);
        Abilities.Setup(piece, Abilities.Skills.Length);
        SetupParticleType(piece.ElementType);
        CautionMaxStateText.Object.Active = EnchantUtils.IsEquipCanUpgrade(piece);
    }

    /// <summary>As much as the piece can become worth.</summary>
    void ShowStrength(MasterEquipment piece, bool isWeapon)
    {
        var (values, strength, row) = (EquipmentValues.Of(piece, null), BaseParameters[0], BaseParameters[1]);
        strength.SetLabel(Text(isWeapon ? MessageKey.ATTACK : MessageKey.DEFENSE));
        strength.SetValue($"{(isWeapon ? values.Atk : values.Def)}");
        strength.SetIcon(AtkDefIconSprites[isWeapon ? 0 : 1]);

        var kind = isWeapon ? "属性攻撃" : "属性カット";
        var value = isWeapon ? values.ElementAtk : values.ElementCut;
        var element = isWeapon ? piece.ElementType : BattleUtility.GetArmorResistElement(piece.ElementType);
        if (piece.ElementType == ElementType.None || value == 0)
        {
            row.DisableIcon();
            row.SetLabel(kind);
            row.SetValue("ー");
            return;
        }

        row.SetIcon(ElementSprites[(int)element - 1]);
        row.SetLabel(element.ToJapanese() + kind);
        row.SetValue($"{value}");
    }
}
