/*
 * Puts the answers of two different draw calls behind one shape. SetPayment or SetMedal fills it,
 * dropping the other kind's answer and wrapping the prizes as ModelGachaResultItem. In the default
 * value both answers are missing: IsValid is false and ResultItemList is null, so IsValid has to
 * be asked first.
 */
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a draw has brought, for gold and tickets or for medals. What only the other kind has can't be asked for.</summary>
public struct ModelGachaDrawApiResponse
{
    GachaDrawApiResponse? payment;
    MedalGachaDrawApiResponse? medal;

    public readonly bool IsValid => payment is not null || medal is not null;

    public readonly bool IsMedalMode => medal is not null;

    /// <summary>In the order of the draw.</summary>
    public List<ModelGachaResultItem> ResultItemList { readonly get; private set; }

    /// <summary>
    /// The medal answer is asked first; with neither answer set this throws.
    /// </summary>
    public readonly bool EnableRedraw => medal?.EnableRedraw ?? payment!.EnableRedraw;

    public readonly List<GachaTicket> GachaTicketList => Paid("メダルガチャモードでチケット情報の取得発生").GachaTicketList;

    public readonly int Gold => Paid("メダルガチャモードで超宝石情報の取得発生").Gold;

    public readonly UserMedal UserMedal
    {
        get
        {
            if (medal is null)
                Log.Error("課金ガチャモードでメダル情報の取得発生");
            return medal!.UserMedal;
        }
    }

    public void SetPayment(GachaDrawApiResponse response)
    {
        (payment, medal) = (response, null);
        ResultItemList = response.ResultItemList.ConvertAll(static item => new ModelGachaResultItem(item, null));
    }

    public void SetMedal(MedalGachaDrawApiResponse response)
    {
        (payment, medal) = (null, response);
        ResultItemList = response.ResultItemList.ConvertAll(static item => new ModelGachaResultItem(null, item));
    }

    /// <summary>
    /// Logs the fault but returns the null all the same, so the property that asked throws right
    /// after the log entry.
    /// </summary>
    readonly GachaDrawApiResponse Paid(string fault)
    {
        if (payment is null)
            Log.Error(fault);
        return payment!;
    }
}
