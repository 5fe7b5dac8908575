/*
 * The player singled out in FinishDungeonApiResponse.MvpUser, with a character and the ids of its
 * weapon, head and body.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class MvpUserInfo
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public string UserName { get; set; }
    [Key(3)] public int CharaId { get; set; }
    [Key(4)] public int WeaponId { get; set; }
    [Key(5)] public int HeadId { get; set; }
    [Key(6)] public int BodyId { get; set; }
}
