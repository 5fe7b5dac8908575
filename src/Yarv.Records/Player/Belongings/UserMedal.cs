namespace Yarv.WebAPI.Model;

/// <summary>Medals of one kind, which pay for the medal gacha.</summary>
[Model]
public partial class UserMedal
{
    [Key(1)] public int ItemId { get; set; }
    [Key(2)] public int Amount { get; set; }
    [Key(3)] public long TotalAmount { get; set; }
}
