/*
 * Holds the request of the lock call: one user equipment id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class EquipmentLockApiParam
{
    [Key(1)] public long UserEquipmentId { get; set; }
}
