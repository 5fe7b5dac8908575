namespace Yarv.WebAPI.Model;

/// <summary>What a character is to wear: ids of owned pieces, 0 for none.</summary>
[Model]
public partial class UserCharaEquip
{
    [Key(1)] public long WeaponId { get; set; }
    [Key(2)] public long HeadId { get; set; }
    [Key(3)] public long BodyId { get; set; }
    [Key(4)] public long AvatarWeaponId { get; set; }
    [Key(5)] public long AvatarHeadId { get; set; }
    [Key(6)] public long AvatarBodyId { get; set; }
}
