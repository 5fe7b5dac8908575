/*
 * Puts one of two kinds of server data, Gacha or MedalGacha, behind the same properties. The
 * constructor wraps prizes and buttons into new lists once, while the plain values are read from
 * the held object at each call.
 */
using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A machine, whatever it takes: gold, tickets or medals.</summary>
public readonly struct ModelGacha
{
    readonly Gacha? payment;
    readonly MedalGacha? medal;

    /// <summary>
    /// One of the two must be given: with both null, reading payment's ItemList throws, and with
    /// both set the medal machine wins.
    /// </summary>
    public ModelGacha(Gacha? payment, MedalGacha? medal)
    {
        (this.payment, this.medal) = (payment, medal);
        if (medal is not null)
        {
            ItemList = medal.ItemList.ConvertAll(static prize => new ModelGachaItem(null, prize));
            PickUpItemList = medal.PickUpItemList.ConvertAll(static prize => new ModelGachaItem(null, prize));
            GachaButtonList = medal.GachaButtonList.ConvertAll(static button => new ModelGachaButton(null, button));
        }
        else
        {
            ItemList = payment!.ItemList.ConvertAll(static prize => new ModelGachaItem(prize, null));
            PickUpItemList = payment.PickUpItemList.ConvertAll(static prize => new ModelGachaItem(prize, null));
            GachaButtonList = payment.GachaButtonList.ConvertAll(static button => new ModelGachaButton(button, null));
        }
    }

    public bool IsMedalMode => medal is not null;

    public int Id => medal?.Id ?? payment!.Id;

    public string Name => medal?.Name ?? payment!.Name;

    public int HeaderImgId => medal?.HeaderImgId ?? payment!.HeaderImgId;

    public int BackGroundImgId => medal?.BackGroundImgId ?? payment!.BackGroundImgId;

    public string Description => medal?.Description ?? payment!.Description;

    public DateTime StartAt => medal?.StartAt ?? payment!.StartAt;

    public DateTime EndAt => medal?.EndAt ?? payment!.EndAt;

    /// <summary>
    /// Tests medal itself instead of using ?? on the value, since NewsUrl may be null: for a medal
    /// machine without one, ?? would go on to payment and throw if that is null.
    /// </summary>
    public string? NewsUrl => medal is null ? payment!.NewsUrl : medal.NewsUrl;

    /// <summary>Every prize.</summary>
    public List<ModelGachaItem> ItemList { get; }

    /// <summary>The prizes that the machine boasts of.</summary>
    public List<ModelGachaItem> PickUpItemList { get; }

    public List<ModelGachaButton> GachaButtonList { get; }
}
