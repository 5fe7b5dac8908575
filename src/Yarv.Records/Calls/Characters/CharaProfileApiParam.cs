/*
 * Holds the request of the profile call: one user character's id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaProfileApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
}
