using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/get-migration-number")]
public partial class AdvancedGetMigrationNumberApi : ProtoGenApi<AdvancedGetMigrationNumberApiResponse>;

[Model]
public partial class AdvancedGetMigrationNumberApiParam;

[Model]
public partial class AdvancedGetMigrationNumberApiResponse
{
    /// <summary>"found" or "not_found".</summary>
    [Key(1)] public string State { get; set; }

    /// <summary>With the password, this number takes the account over to another device.</summary>
    [Key(2, Name = "migrationNumber")] public string MigrationNumber { get; set; }

    /// <summary>Written for the player.</summary>
    [Key(3, Name = "expireAt")] public string ExpireAt { get; set; }
}
