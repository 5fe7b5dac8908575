using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A line that names a piece of equipment.</summary>
public sealed class CharacterStatusViewEquipmentInfo : Component
{
    [Stored] public ItemIconImage IconImage;
    [Stored] public Label NameText;

    /// <summary>A piece that nobody knows leaves no line.</summary>
    public void Show(int equipmentId)
    {
        var master = MasterDataManager.I.GetMasterDataEquipment(equipmentId);
        Object.Active = master is not null;
        if (master is not null)
            IconImage.SetThumbnailImage(new GeneralItem { Category = ItemCategory.Equipment, Type = master.Type, Id = master.Id }, NameText);
    }
}
