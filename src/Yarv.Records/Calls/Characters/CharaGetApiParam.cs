/*
 * What /chara/get sends: the id of one owned character.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaGetApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
}
