/*
 * Lets a screen list machines without asking which of two calls brought them. SetPayment or
 * SetMedal stores one answer, drops the other and wraps each machine as a ModelGacha, in the order
 * received. Until one of them has run, IsValid is false and GachaList is null.
 */
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The machines of one kind, and what the player has for them. What only the other kind has can't be asked for.</summary>
public struct ModelGachaTopApiResponse
{
    GachaTopApiResponse? payment;
    MedalGachaTopApiResponse? medal;

    public readonly bool IsValid => payment is not null || medal is not null;

    public readonly bool IsMedalMode => medal is not null;

    /// <summary>
    /// Built once by the setter, so machines added to the answer's own list later don't appear
    /// here.
    /// </summary>
    public List<ModelGacha> GachaList { readonly get; private set; }

    /// <summary>Said when there is no machine.</summary>
    public readonly string Message => (medal is null ? payment!.Message : medal.Message) ?? "";

    public readonly List<GachaTicket> GachaTicketList => Paid("メダルガチャモードでチケット情報の取得発生").GachaTicketList;

    public readonly int Gold => Paid("メダルガチャモードで超宝石情報の取得発生").Gold;

    public readonly List<UserMedal> UserMedalList
    {
        get
        {
            if (medal is null)
                Log.Error("課金ガチャモードでメダル情報の取得発生");
            return medal!.UserMedalList;
        }
    }

    public void SetPayment(GachaTopApiResponse response)
    {
        (payment, medal) = (response, null);
        GachaList = response.GachaList.ConvertAll(static gacha => new ModelGacha(gacha, null));
    }

    public void SetMedal(MedalGachaTopApiResponse response)
    {
        (payment, medal) = (null, response);
        GachaList = response.MedalGachaList.ConvertAll(static gacha => new ModelGacha(null, gacha));
    }

    /// <summary>
    /// Guards what only the paid answer has: a wrong call is logged with its fault text, then fails
    /// on the null returned.
    /// </summary>
    readonly GachaTopApiResponse Paid(string fault)
    {
        if (payment is null)
            Log.Error(fault);
        return payment!;
    }
}
