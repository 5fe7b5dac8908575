using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/register-account")]
public partial class AdvancedRegisterAccountApi : ProtoGenApi<AdvancedRegisterAccountApiResponse>;

/// <summary>Links the account to the game service of the platform, so that another device can take it over.</summary>
[Model]
public partial class AdvancedRegisterAccountApiParam
{
    /// <summary>The player's id in the game service.</summary>
    [Key(1, Name = "playerId", Secret = true)] public string PlayerId { get; set; }

    /// <summary>Seconds since 1970, UTC.</summary>
    [Key(2)] public long Key { get; set; }
}

[Model]
public partial class AdvancedRegisterAccountApiResponse
{
    /// <summary>"registration" when the account is now linked, "registered" when it was already, "no_user" or "error".</summary>
    [Key(1)] public string State { get; set; }
}
