/*
 * What /user/add-first-chara sends: the id of the first character.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserAddFirstCharaApiParam
{
    [Key(1)] public int InitialPlayerCharaId { get; set; }
}
