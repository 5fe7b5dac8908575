namespace Yarv.WebAPI.Model;

[Model]
public partial class AdvancedGetAccountApiParam
{
    /// <summary>The player's id in the game service.</summary>
    [Key(1, Name = "playerId", Secret = true)] public string PlayerId { get; set; }

    /// <summary>Seconds since 1970, UTC.</summary>
    [Key(2)] public long Key { get; set; }
}
