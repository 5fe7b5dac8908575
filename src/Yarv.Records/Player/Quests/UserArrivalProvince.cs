namespace Yarv.WebAPI.Model;

/// <summary>A province that the player has reached.</summary>
[Model]
public partial class UserArrivalProvince
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int ProvinceId { get; set; }
}
