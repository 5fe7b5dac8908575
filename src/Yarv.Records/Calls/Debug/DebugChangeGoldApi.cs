/*
 * Declares the /debug/change-gold call, which sends a gold figure as an int and gets back the
 * current gold, a success flag and an error message.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/debug/change-gold")]
public partial class DebugChangeGoldApi : ProtoGenApi<DebugChangeGoldApiResponse>;

[Model]
public partial class DebugChangeGoldApiParam
{
    [Key(1)] public int ChangeGold { get; set; }
}

[Model]
public partial class DebugChangeGoldApiResponse
{
    [Key(1)] public int CurrentGold { get; set; }
    [Key(2)] public bool Success { get; set; }
    [Key(3)] public string ErrorMessage { get; set; }
}
