using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One way to draw, for gold, tickets or medals.</summary>
public readonly record struct ModelGachaButton(GachaButton? Payment, MedalGachaButton? Medal)
{
    public bool IsMedalMode => Medal is not null;

    public int GachaId => Medal?.MedalGachaId ?? Payment!.GachaId;

    public string Name => Medal?.Name ?? Payment!.Name;

    public int DrawCount => Medal?.DrawCount ?? Payment!.DrawCount;

    /// <summary>The kind of ticket, or the medal that pays.</summary>
    public int TicketId => Medal?.ItemId ?? Payment!.TicketId;

    public int NeedNum => Medal?.NeedNum ?? Payment!.NeedNum;

    public int ButtonImgId => Medal?.ButtonImgId ?? Payment!.ButtonImgId;

    public bool IsForGold => IsPaymentTypeEqual(GachaPaymentType.Gold);

    /// <summary>Medals count as tickets.</summary>
    public bool IsPaymentTypeEqual(GachaPaymentType type) => type == (Medal is null ? Payment!.PaymentType : GachaPaymentType.Ticket);
}
