namespace Yarv.WebAPI.Model;

[Model]
public partial class AdvancedCreateMigrationNumberApiResponse
{
    /// <summary>"success" or "invalid_retry", both with a number, or "error".</summary>
    [Key(1)] public string State { get; set; }

    [Key(2, Name = "migrationNumber")] public string MigrationNumber { get; set; }

    /// <summary>Written for the player.</summary>
    [Key(3, Name = "expireAt")] public string ExpireAt { get; set; }
}
