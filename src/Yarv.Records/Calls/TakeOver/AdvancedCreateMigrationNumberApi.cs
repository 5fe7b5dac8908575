using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/create-migration-number")]
public partial class AdvancedCreateMigrationNumberApi : ProtoGenApi<AdvancedCreateMigrationNumberApiResponse>;

[Model]
public partial class AdvancedCreateMigrationNumberApiParam
{
    /// <summary>The player's id in the game service.</summary>
    [Key(1, Name = "playerId", Secret = true)] public string PlayerId { get; set; }

    [Key(2, Name = "useAdvancedAccount")] public int UseAdvancedAccount { get; set; }
    [Key(3, Secret = true)] public string Password { get; set; }
    [Key(4, Name = "confirmPassword", Secret = true)] public string ConfirmPassword { get; set; }
}

[Model]
public partial class AdvancedCreateMigrationNumberApiResponse
{
    /// <summary>"success" or "invalid_retry", both with a number, or "error".</summary>
    [Key(1)] public string State { get; set; }

    [Key(2, Name = "migrationNumber")] public string MigrationNumber { get; set; }

    /// <summary>Written for the player.</summary>
    [Key(3, Name = "expireAt")] public string ExpireAt { get; set; }
}
