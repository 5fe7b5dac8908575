namespace Yarv.WebAPI.Model;

[Model]
public partial class AdvancedGetUserByMigrationNumberApiParam
{
    [Key(1, Name = "migrationNumber")] public string MigrationNumber { get; set; }

    /// <summary>The player's id in the game service of the new device.</summary>
    [Key(2, Name = "platformKey", Secret = true)] public string PlatformKey { get; set; }

    [Key(3, Secret = true)] public string Password { get; set; }
}
