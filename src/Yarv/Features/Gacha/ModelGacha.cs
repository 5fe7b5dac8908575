/*
 * Brings two kinds of server data, Gacha and MedalGacha, into one shape that is filled once, on
 * construction: each has a constructor that hands its values to the primary one.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A machine, whatever it takes: gold, tickets or medals.</summary>
/// <param name="ItemList">Every prize.</param>
public sealed record ModelGacha(
    string Name, string Description, DateTime EndAt, IReadOnlyList<GeneralItem> ItemList, IReadOnlyList<ModelGachaButton> GachaButtonList, bool IsMedalMode)
{
    public ModelGacha(Gacha gacha)
        : this(
            gacha.Name, gacha.Description, gacha.EndAt, [.. gacha.ItemList.Select(static prize => prize.Item)],
            [.. gacha.GachaButtonList.Select(static button => new ModelGachaButton(button, null))], false)
    {
    }

    /// <summary>
    /// Sets IsMedalMode and passes the button in second place to ModelGachaButton, where the
    /// constructor for Gacha passes null.
    /// </summary>
    public ModelGacha(MedalGacha gacha)
        : this(
            gacha.Name, gacha.Description, gacha.EndAt, [.. gacha.ItemList.Select(static prize => prize.Item)],
            [.. gacha.GachaButtonList.Select(static button => new ModelGachaButton(null, button))], true)
    {
    }
}
