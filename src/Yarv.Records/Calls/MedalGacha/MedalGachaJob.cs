namespace Yarv.WebAPI.Model;

/// <summary>The job that a character brings.</summary>
[Model]
public partial class MedalGachaJob
{
    [Key(1)] public int JobId { get; set; }
    [Key(2)] public int AbilityId { get; set; }
}
