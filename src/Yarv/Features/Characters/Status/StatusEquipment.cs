/*
 * Shows one worn piece by name, level and picture, or the look of an empty place if the piece has
 * no master data.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a character wears in one place.</summary>
public sealed class StatusEquipment : Component
{
    static readonly Color EmptyColor = new Color32(150, 144, 168);

    [Stored] public ItemIconImage ItemThumb;
    [Stored] public Label EquipName;
    [Stored] public UpgradeBadge UpgradeLevel;

    /// <summary>
    /// Read from the label in OnCreated, so that Show can bring it back after the place was empty.
    /// </summary>
    Color nameColour;

    /// <param name="below">What is worn there in fights: a piece that hides the place lets it be seen.</param>
    public void Show(UserEquipment? piece, UserEquipment? below)
    {
        var master = MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0);
        (EquipName.Text, EquipName.Colour) = (ProfileTexts.NameOf(piece), master is null ? EmptyColor : nameColour);
        UpgradeLevel.SetLevel(master is null ? 0 : EnchantUtils.GetTotalEnchantSlotLevel(piece!));
        // Name and level are already written, so only the picture changes: a hidden piece keeps
        // its own name beside the picture of the one below.
        if (master is not null && CharacterDraft.IsInvisible(piece!))
            master = MasterDataManager.I.GetMasterDataEquipment(below?.EquipmentId ?? 0);
        ItemThumb.Object.Active = master is not null;
        if (master is not null)
            ItemThumb.SetThumbnailImage(new GeneralItem { Category = ItemCategory.Equipment, Type = master.Type, Id = master.Id }, null);
    }

    protected override void OnCreated() => nameColour = EquipName.Colour;
}
