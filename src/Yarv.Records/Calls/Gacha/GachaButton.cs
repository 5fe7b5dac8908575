namespace Yarv.WebAPI.Model;

[Model]
public partial class GachaButton
{
    [Key(1)] public int GachaId { get; set; }
    [Key(2)] public string Name { get; set; }

    /// <summary>How many prizes one press draws.</summary>
    [Key(3)] public int DrawCount { get; set; }

    [Key(4)] public GachaPaymentType PaymentType { get; set; }
    [Key(5)] public int TicketId { get; set; }

    /// <summary>The price, in gold or tickets.</summary>
    [Key(6)] public int NeedNum { get; set; }

    [Key(7)] public int ButtonImgId { get; set; }
}
