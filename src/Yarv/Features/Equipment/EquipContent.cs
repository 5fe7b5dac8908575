/*
 * Fills one side of a comparison between two pieces of equipment. Setup comes first: it stores the
 * panel and the piece that the favourite button works with, then shows name, type, values and
 * skills. ValuesOf reads the numbers of both pieces, and Compare colours this side's by the
 * difference. A click on the favourite button sends a request with the panel's input held, and its
 * callback refreshes the marks and raises OnChangeFavorite.
 */
using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All about one piece of equipment, to be set beside another.</summary>
public sealed class EquipContent : Component
{
    static readonly Color Higher = new(0, 1, 0);
    static readonly Color Lower = new(1, 0, 0);

    [Stored] public WeaponIcon WeaponIcon;
    [Stored] public ArmorIcon ArmorIcon;
    [Stored] public SceneObject FavoriteButton;
    [Stored] public SceneObject FavoriteOn;
    [Stored] public SceneObject FavoriteOff;
    [Stored] public Label ItemName;

    /// <summary>Type of a weapon, or who may wear a piece.</summary>
    [Stored] public Image TypeIcon;

    [Stored] public GenderTypeIconCollection GenderTypeIconCollection;

    /// <summary>Attack of a weapon, defence of all else.</summary>
    [Stored] public ItemDetailParameter Strength;

    [Stored] public ItemDetailParameter Element;

    /// <summary>From fire on.</summary>
    [Stored] public Sprite[] ElementSprites = [];

    [Stored] public ItemDetailEquipmentSkills EquipSkills;
    [Stored] public ItemDetailEquipmentSlayerAttack EquipSlayerAttacks;

    /// <summary>
    /// Holds the weapon type icon only; gender icons come from GenderTypeIconCollection.
    /// </summary>
    readonly AssetHolder<Sprite> typeIcon = new();
    /// <summary>
    /// Set together with userEquipment, so it is there whenever a piece can be clicked.
    /// </summary>
    PanelBase owner = null!;
    UserEquipment? userEquipment;

    /// <summary>Runs when the piece has become a favourite, or is none any more.</summary>
    public Action? OnChangeFavorite { get; set; }

    /// <param name="parent">Takes no input while the servers are asked.</param>
    /// <param name="piece">Null for an empty place.</param>
    /// <param name="compared">The piece that the values are coloured against; null for an empty place.</param>
    public void Setup(PanelBase parent, bool isWeapon, long characterId, int wearer, UserEquipment? piece, UserEquipment? compared)
    {
        (owner, userEquipment) = (parent, piece);
        var master = MasterOf(piece);
        // For an empty place both icons are off; otherwise just the one that fits isWeapon is on.
        WeaponIcon.Object.Active = isWeapon && piece is not null;
        ArmorIcon.Object.Active = !isWeapon && piece is not null;
        if (piece is not null)
            (isWeapon ? WeaponIcon : (EquipIconBase)ArmorIcon).Init(piece, characterId, wearer);
        ItemName.Text = master?.Name ?? "装備なし";
        ShowType(isWeapon, master);
        ShowValues(isWeapon, piece, compared);
        EquipSkills.Object.Active = piece is not null;
        if (piece is not null)
            EquipSkills.Setup(piece);
        // Switched off first, so a view that is set up again doesn't keep the entry of its former
        // piece.
        EquipSlayerAttacks.Object.Active = false;
        if (master is not null && master.EventId == GlobalDataManager.I.GetBonusEventId())
            EquipSlayerAttacks.Setup(true, master);
        UpdateFavoriteButton();
    }

    public void UpdateFavoriteButton()
    {
        FavoriteButton.Active = userEquipment is not null;
        (FavoriteOn.Active, FavoriteOff.Active) = (userEquipment is { IsLock: > 0 }, userEquipment is not { IsLock: > 0 });
        // Only the icon in use is refreshed; the other may still hold an earlier piece.
        foreach (var icon in (EquipIconBase[])[WeaponIcon, ArmorIcon])
            if (icon.Object.Active)
                icon.ShowMarks();
    }

    public void HideFavoriteButton() => FavoriteButton.Active = false;

    public void OnClickFavorite()
    {
        // A click during a running request is ignored, because SwapFavorite holds the same lock.
        if (userEquipment is { } piece && !owner.InputLocker.IsLocked)
            Run(SwapFavorite(piece));
    }

    protected override void OnDestroyed()
    {
        typeIcon.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// An empty place is looked up as id 0, and callers must be ready for null.
    /// </summary>
    static MasterEquipment? MasterOf(UserEquipment? piece) => MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0);

    /// <summary>Strength and element of a piece, and which element that is.</summary>
    static (int Strength, int Element, ElementType Type) ValuesOf(bool isWeapon, UserEquipment? piece)
    {
        // An empty place counts as zero strength and zero element, so any positive value beside it
        // is shown as higher.
        if (piece is null || MasterOf(piece) is not { } master)
            return default;
        var status = Status.GetDisplayEquipmentStatus(piece);
        if (isWeapon)
            return ((int)status.BaseParams.GetValue(BaseParamType.Atk), (int)status.AtkElements.GetValue(master.ElementType), master.ElementType);
        // Armour is shown by the element it resists, which is derived from its own. That element
        // is returned too, so that icon and label match the number.
        var resisted = BattleUtility.GetArmorResistElement(master.ElementType);
        return ((int)status.BaseParams.GetValue(BaseParamType.Def), (int)status.ResElements.GetValue(resisted), resisted);
    }

    /// <summary>
    /// 120 against 100 is green, 100 against 120 is red, and equal values are white.
    /// </summary>
    static Color Compare(int value, int other) => value > other ? Higher : value < other ? Lower : Color.White;

    void ShowValues(bool isWeapon, UserEquipment? piece, UserEquipment? compared)
    {
        var (own, other) = (ValuesOf(isWeapon, piece), ValuesOf(isWeapon, compared));
        Strength.DisableIcon();
        Strength.SetLabel(isWeapon ? "攻撃" : "防御");
        Strength.SetValue(own.Strength.ToString(), Compare(own.Strength, other.Strength));

        var kind = isWeapon ? "属性攻撃" : "属性カット";
        Element.DisableIcon();
        // A piece without an element shows a dash but is still coloured as 0: red if the other
        // piece has 30, white if that has none either.
        if (own.Element == 0 || own.Type == ElementType.None)
        {
            Element.SetLabel(kind);
            Element.SetValue("ー", Compare(0, other.Element));
            return;
        }

        // The array has no entry for None, so element 1 is at index 0.
        Element.SetIcon(ElementSprites[(int)own.Type - 1]);
        Element.SetLabel(own.Type.ToJapanese() + kind);
        // Only the amounts are compared, even if the two pieces have different elements.
        Element.SetValue(own.Element.ToString(), Compare(own.Element, other.Element));
    }

    void ShowType(bool isWeapon, MasterEquipment? master)
    {
        // Hidden until a sprite is at hand, since the weapon icon is delivered through a callback.
        TypeIcon.Object.Active = false;
        if (master is null)
            typeIcon.Release();
        else if (isWeapon)
            AssetLoad.WeaponTypeIcon(typeIcon, (WeaponType)master.WeaponType, ShowType);
        else
            ShowType(GenderTypeIconCollection.Get((Gender)master.GenderLimit));
    }

    void ShowType(Sprite? sprite)
    {
        // The icon may arrive after this view has been destroyed.
        if (TypeIcon == null)
            return;
        TypeIcon.Sprite = sprite;
        TypeIcon.Object.Active = sprite != null;
    }

    IEnumerator SwapFavorite(UserEquipment piece)
    {
        // The lock is held until the coroutine ends, and using gives it back on each way out.
        using var input = owner.InputLocker.Hold(this);
        yield return PanelItemDetail.SendSwapFavoriteApi(piece, _ =>
        {
            UpdateFavoriteButton();
            OnChangeFavorite?.Invoke();
        });
    }
}
