namespace Yarv.WebAPI.Model;

/// <summary>Steps of a value that grows with an ability's level. The order of the rows of a group counts, not their level.</summary>
[Model]
public partial class MasterAbilityFrequency
{
    [Key(1)] public int Id { get; set; }

    /// <summary>The group.</summary>
    [Key(2)] public int AbilityId { get; set; }

    [Key(3)] public int AbilityLevel { get; set; }
    [Key(4)] public int Frequency { get; set; }
}
