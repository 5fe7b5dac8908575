namespace Yarv.WebAPI.Model;

/// <summary>How an effect is shown.</summary>
[Model]
public partial class MasterEnchantEffectInfo
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int IconId { get; set; }
}
