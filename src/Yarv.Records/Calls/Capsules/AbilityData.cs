namespace Yarv.WebAPI.Model;

/// <summary>How an ability grew.</summary>
[Model]
public partial class AbilityData
{
    [Key(1)] public int Id { get; set; }

    /// <summary>0 for a new ability.</summary>
    [Key(2)] public int BeforeLv { get; set; }

    [Key(3)] public int Lv { get; set; }
    [Key(4)] public int BeforeExp { get; set; }
    [Key(5)] public int Exp { get; set; }
}
