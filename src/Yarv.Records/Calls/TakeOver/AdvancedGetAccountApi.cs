using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/get-account")]
public partial class AdvancedGetAccountApi : ProtoGenApi<AdvancedGetAccountApiResponse>;

[Model]
public partial class AdvancedGetAccountApiParam
{
    /// <summary>The player's id in the game service.</summary>
    [Key(1, Name = "playerId", Secret = true)] public string PlayerId { get; set; }

    /// <summary>Seconds since 1970, UTC.</summary>
    [Key(2)] public long Key { get; set; }
}

[Model]
public partial class AdvancedGetAccountApiResponse
{
    /// <summary>"migration" or "registered" when there is an account, "no_register" when nothing is linked, or "error".</summary>
    [Key(1)] public string State { get; set; }

    [Key(2, Name = "tokenOrigin")] public string TokenOrigin { get; set; }

    /// <summary>The user id of the account taken over.</summary>
    [Key(3, Name = "advancedUserId")] public int AdvancedUserId { get; set; }

    /// <summary>Logs the device in as that user.</summary>
    [Key(4, Name = "ptCookie", Secret = true)] public string PtCookie { get; set; }

    /// <summary>In seconds.</summary>
    [Key(5, Name = "playTime")] public int PlayTime { get; set; }
}
