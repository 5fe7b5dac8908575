namespace Yarv.WebAPI.Model;

/// <summary>Capsules that expired, and the points that they gave.</summary>
[Model]
public partial class ExpiredCoreInfo
{
    [Key(1)] public CoreRare CoreRare { get; set; }
    [Key(2)] public int Point { get; set; }
    [Key(3)] public int Num { get; set; }
}
