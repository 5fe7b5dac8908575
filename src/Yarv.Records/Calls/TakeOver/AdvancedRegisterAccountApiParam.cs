namespace Yarv.WebAPI.Model;

/// <summary>Links the account to the game service of the platform, so that another device can take it over.</summary>
[Model]
public partial class AdvancedRegisterAccountApiParam
{
    /// <summary>The player's id in the game service.</summary>
    [Key(1, Name = "playerId", Secret = true)] public string PlayerId { get; set; }

    /// <summary>Seconds since 1970, UTC.</summary>
    [Key(2)] public long Key { get; set; }
}
