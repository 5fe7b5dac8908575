/*
 * Supplies what differs when the player changes fashion: the sort settings, the weapon types and
 * the checks before a piece goes on. The base class builds the list and handles removal, then
 * calls Choose here for real pieces. Whatever passes goes back to the base class through Equip.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using TabType = Yarv.PanelEditCharacter.TabType;

namespace Yarv;

/// <summary>The player changes what is seen. It is worn over the equipment that counts.</summary>
public sealed class PanelEditCharacterStateAvatar(PanelEditCharacter screen) : PanelEditCharacterStateBase(screen)
{
    public override EditState State => EditState.Avatar;

    /// <summary>
    /// Loaded once with the state and kept as long as the state lives.
    /// </summary>
    protected override AvatarWeaponSortSetting WeaponSorting { get; } = Load<AvatarWeaponSortSetting>();

    protected override AvatarArmorSortSetting ArmorSorting { get; } = Load<AvatarArmorSortSetting>();

    /// <summary>A weapon can only look like others of its type.</summary>
    protected override IEnumerable<int> WeaponTypes => [(int)CharacterUtils.GetCurrentWeaponType(Draft.Edited)];

    public override void OpenSort(PanelItemSort dialog, TabType tab)
    {
        (dialog.AvatarWeaponSortSetting, dialog.AvatarArmorSortSetting) = (WeaponSorting, ArmorSorting);
        dialog.Open(tab == TabType.Weapon ? PanelItemSort.SortType.AvatarWeapon : PanelItemSort.SortType.AvatarArmor);
    }

    protected override IEnumerable<UserEquipment> GetFixedPieces(TabType tab)
    {
        var id = (int)(tab == TabType.Head ? InvisibleFashion.InvisibleFashionHead : InvisibleFashion.InvisibleFashionBody);
        // One invisible piece is enough, however many are owned. GetPieces leaves them out of the
        // sorted part, so it isn't listed twice.
        return tab == TabType.Weapon ? [] : Draft.Pieces.Where(piece => piece.EquipmentId == id).Take(1);
    }

    protected override void Choose(TabType tab, UserEquipment piece, UserEquipment? worn, bool isDropped)
    {
        // Refusals come first, for taps and drops alike. After them a drop counts as consent,
        // while a tap asks.
        if (CharacterDraft.IsInvisible(piece) && worn?.Id == piece.Id)
            Tell(MessageKey.PARTY_FASHION_ALREADY_HIDDEN);
        else if (tab == TabType.Weapon && Draft.Edited.Weapon is null)
            Tell(MessageKey.PARTY_FASHION_NOT_EQUIPED_WEAPON);
        else if (isDropped)
            Equip(tab, piece);
        else
            Ask(MessageKey.PARTY_FASHION_CHANGE_EQUIPMENT, () => Equip(tab, piece), DialogType.YesNo);
    }
}
