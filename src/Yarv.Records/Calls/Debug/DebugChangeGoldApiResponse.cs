/*
 * Holds the answer of the change-gold call: current gold, success flag and error message.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DebugChangeGoldApiResponse
{
    [Key(1)] public int CurrentGold { get; set; }
    [Key(2)] public bool Success { get; set; }
    [Key(3)] public string ErrorMessage { get; set; }
}
