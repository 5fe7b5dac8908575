/*
 * Holds the province whose zones are asked for.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestGetUserFieldListApiParam
{
    [Key(1)] public int ProvinceId { get; set; }
}
