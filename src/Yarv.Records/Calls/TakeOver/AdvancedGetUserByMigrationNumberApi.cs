using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/get-user-by-migration-number")]
public partial class AdvancedGetUserByMigrationNumberApi : ProtoGenApi<AdvancedGetUserByMigrationNumberApiResponse>;

[Model]
public partial class AdvancedGetUserByMigrationNumberApiParam
{
    [Key(1, Name = "migrationNumber")] public string MigrationNumber { get; set; }

    /// <summary>The player's id in the game service of the new device.</summary>
    [Key(2, Name = "platformKey", Secret = true)] public string PlatformKey { get; set; }

    [Key(3, Secret = true)] public string Password { get; set; }
}

[Model]
public partial class AdvancedGetUserByMigrationNumberApiResponse
{
    /// <summary>"migration" or "registered" when there is an account, "no_register" when nothing is linked, or "error".</summary>
    [Key(1)] public string State { get; set; }

    [Key(2)] public string Message { get; set; }

    /// <summary>The user id of the account taken over.</summary>
    [Key(3, Name = "advancedUserId")] public int AdvancedUserId { get; set; }

    /// <summary>Logs the device in as that user.</summary>
    [Key(4, Name = "ptCookie", Secret = true)] public string PtCookie { get; set; }

    /// <summary>In seconds.</summary>
    [Key(5, Name = "playTime")] public int PlayTime { get; set; }
}
