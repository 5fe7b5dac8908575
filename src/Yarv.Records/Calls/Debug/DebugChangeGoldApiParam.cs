/*
 * Holds the request of the change-gold call: one int.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DebugChangeGoldApiParam
{
    [Key(1)] public int ChangeGold { get; set; }
}
