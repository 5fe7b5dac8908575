/*
 * Holds the request of the unlock call: one user equipment id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class EquipmentUnlockApiParam
{
    [Key(1)] public long UserEquipmentId { get; set; }
}
