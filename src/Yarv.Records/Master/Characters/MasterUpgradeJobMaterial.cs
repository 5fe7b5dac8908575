namespace Yarv.WebAPI.Model;

/// <summary>What a limit break takes.</summary>
[Model]
public partial class MasterUpgradeJobMaterial
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int PlayerCharacterJobId { get; set; }

    /// <summary>The level that it reaches.</summary>
    [Key(3)] public int Level { get; set; }

    [Key(4)] public int MaterialId { get; set; }
    [Key(5)] public int MaterialNum { get; set; }
}
