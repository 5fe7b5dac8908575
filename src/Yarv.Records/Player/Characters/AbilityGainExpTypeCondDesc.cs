namespace Yarv.WebAPI.Model;

/// <summary>Explains how abilities of one type gain experience.</summary>
[Model]
public partial class AbilityGainExpTypeCondDesc
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string CondDesc { get; set; }
}
