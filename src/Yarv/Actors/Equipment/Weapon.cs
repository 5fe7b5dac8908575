using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <param name="weaponModel">The weapon that strikes.</param>
/// <param name="avatarWeaponModel">The one that is shown.</param>
public sealed class Weapon(MasterEquipment weaponModel, MasterEquipment avatarWeaponModel) : Attachment
{
    public MasterEquipment WeaponModel => weaponModel;

    public MasterEquipment AvatarWeaponModel => avatarWeaponModel;

    public WeaponType WeaponType => (WeaponType)weaponModel.WeaponType;

    public ElementType ElementType => weaponModel.ElementType;

    /// <summary>Bows are held with the left, pairs with both hands, all others with the right.</summary>
    public void SetupAttachTransform(Transform leftHandTransform, Transform? rightHandTransform)
    {
        if (AttachmentObject == null)
            return;
        if (AttachmentObject.Parts.Length == 1)
        {
            AttachmentObject.AttachTo(weaponModel.Type == ItemSubCategory.Bow ? leftHandTransform : rightHandTransform);
            return;
        }

        AttachmentObject.AttachTo(rightHandTransform);
        AttachmentObject.AttachPartTo("_L", leftHandTransform);
    }
}
