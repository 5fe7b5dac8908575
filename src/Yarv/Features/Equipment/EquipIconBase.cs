using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One of the player's pieces of equipment, with all that is to know of it at a glance.</summary>
public abstract class EquipIconBase : Component
{
    [Stored] public RawImage EquipImage;
    [Stored] public Image EquipBackGround;

    /// <summary>Plain, then those of the elements.</summary>
    [Stored] public Sprite[] Grounds = [];

    /// <summary>For what is worn for its looks.</summary>
    [Stored] public SceneObject FashionBackGround;

    /// <summary>Told if there is no picture.</summary>
    [Stored] public Label EquipName;

    [Stored] public Image ElementTypeImage;
    [Stored] public RarityStar RarityStar;
    [Stored] public UpgradeBadge UpgradeLevel;
    [Stored] public Image FavoriteMark;
    [Stored] public Image SlayerIcon;

    /// <summary>Somebody wears the piece; the ring is there if it is the character whom the player changes.</summary>
    [Stored] public AlphaGroup WornMark;

    [Stored] public SceneObject OwnRing;
    [Stored] public RawImage EquipCharaIcon;

    /// <summary>All that tells of a piece, and what stands there instead.</summary>
    [Stored] public SceneObject ImageRoot;

    [Stored] public SceneObject ImageNone;
    [Stored] public SceneObject HiddenText;

    readonly AssetHolder<Texture> picture = new();
    readonly AssetHolder<Texture> face = new();
    readonly AssetHolder<Sprite> element = new();
    readonly EventBonusIcon bonus = new();
    readonly PieceMarks marks = new();

    /// <summary>The piece that is shown.</summary>
    public UserEquipment? TargetEquip { get; private set; }

    /// <param name="characterId">The character whom the player changes.</param>
    /// <param name="baseCharaId">Who wears the piece; 0 for nobody.</param>
    public void Init(UserEquipment piece, long characterId, int baseCharaId)
    {
        if (MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is not { } master)
            return;
        Show(ImageRoot);
        if (piece != TargetEquip)
            LoadPicture(master);
        TargetEquip = piece;
        EquipBackGround.Sprite = Grounds[piece.IsFashion ? 0 : (int)master.ElementType];
        FashionBackGround.Active = piece.IsFashion;
        RarityStar.SetRarity(master.Rarity);
        UpgradeLevel.SetLevel(EnchantUtils.GetTotalEnchantSlotLevel(piece));
        ShowElement(piece.IsFashion ? ElementType.None : master.ElementType);
        ShowFace(baseCharaId);
        OwnRing.Active = piece.EquipedCharaId == characterId;
        ShowMarks();
        if (piece.IsFashion)
            bonus.Hide();
        else
            bonus.Show(master, SlayerIcon);
    }

    /// <summary>Takes off what is worn.</summary>
    public void InitForNone(UserEquipment piece) => ShowInstead(piece, ImageNone);

    /// <summary>Lets a place look empty.</summary>
    public void InitForHidden(UserEquipment piece) => ShowInstead(piece, HiddenText);

    /// <inheritdoc cref="PieceMarks"/>
    public void ShowMarks() => marks.Show(TargetEquip, WornMark, FavoriteMark);

    protected abstract AssetAddress GetIcon(MasterEquipment equip);

    protected override void OnDestroyed()
    {
        marks.Stop();
        bonus.Hide();
        picture.Release();
        face.Release();
        element.Release();
        base.OnDestroyed();
    }

    void Show(SceneObject look)
    {
        foreach (var one in (ReadOnlySpan<SceneObject>)[ImageRoot, ImageNone, HiddenText])
            one.Active = one == look;
    }

    void ShowInstead(UserEquipment piece, SceneObject look)
    {
        TargetEquip = piece;
        marks.Stop();
        bonus.Hide();
        Show(look);
    }

    void LoadPicture(MasterEquipment master)
    {
        EquipImage.Enabled = false;
        EquipName.Text = "";
        picture.Load(GetIcon(master), texture =>
        {
            if (EquipImage != null)
                (EquipImage.Texture, EquipImage.Enabled) = (texture, true);
        }, _ =>
        {
            if (EquipName != null)
                EquipName.Text = master.Name;
        });
    }

    void ShowElement(ElementType type)
    {
        if (type == ElementType.None)
            element.Release();
        ElementTypeImage.Object.Active = element.HasAsset;      // the template's picture would tell of another element
        if (type != ElementType.None)
            AssetLoad.ElementTypeIcon(element, type, sprite =>
            {
                if (ElementTypeImage != null)
                    (ElementTypeImage.Sprite, ElementTypeImage.Object.Active) = (sprite, true);
            });
    }

    void ShowFace(int baseCharaId)
    {
        EquipCharaIcon.Enabled = false;
        if (MasterDataManager.I.MasterDataBaseCharas.Get(baseCharaId) is not { } person)
        {
            face.Release();
            return;
        }

        face.Load(
            AssetPath.Character.EquipIcon.Of(person.TemplateId, person.Id), texture =>
            {
                if (EquipCharaIcon != null)
                    (EquipCharaIcon.Texture, EquipCharaIcon.Enabled) = (texture, true);
            });
    }
}
