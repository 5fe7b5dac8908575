/*
 * Serves the battle side of equipment editing: which weapon types are offered, how the lists are
 * sorted and what a choice does. A dropped piece is equipped at once; any other choice goes to the
 * screen's comparison, which receives the equip step as a callback.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using TabType = Yarv.PanelEditCharacter.TabType;

namespace Yarv;

/// <summary>The player changes what counts in fights. He compares before he decides.</summary>
public sealed class PanelEditCharacterStateBattle(PanelEditCharacter screen) : PanelEditCharacterStateBase(screen)
{
    readonly List<int> weaponTypes = [];

    public override EditState State => EditState.Battle;

    protected override WeaponSortSetting WeaponSorting { get; } = Load<WeaponSortSetting>();

    protected override ArmorSortSetting ArmorSorting { get; } = Load<ArmorSortSetting>();

    protected override IEnumerable<int> WeaponTypes
    {
        get
        {
            // One list is refilled and handed out on each read, so a caller that keeps it sees
            // later contents.
            Draft.Edited.GetEquippableWeaponTypes(weaponTypes);
            return weaponTypes;
        }
    }

    public override void OpenSort(PanelItemSort dialog, TabType tab)
    {
        (dialog.WeaponSortSetting, dialog.ArmorSortSetting) = (WeaponSorting, ArmorSorting);
        dialog.Open(tab == TabType.Weapon ? PanelItemSort.SortType.Weapon : PanelItemSort.SortType.Armor);
    }

    protected override void Choose(TabType tab, UserEquipment piece, UserEquipment? worn, bool isDropped)
    {
        if (isDropped)
            Equip(tab, piece);
        else
            Screen.Compare(tab, worn, piece, () => Equip(tab, piece));
    }
}
