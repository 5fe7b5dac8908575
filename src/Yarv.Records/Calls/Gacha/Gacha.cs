/*
 * Describes one gacha for display: its texts and images, the period it runs, its prizes and the
 * buttons that draw from it. GachaTopApiResponse lists these.
 */
using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class Gacha
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int HeaderImgId { get; set; }
    [Key(4)] public int BackGroundImgId { get; set; }
    [Key(5)] public string Description { get; set; }
    [Key(6)] public bool IsEvent { get; set; }
    [Key(7)] public DateTime StartAt { get; set; }
    [Key(8)] public DateTime EndAt { get; set; }
    [Key(9)] public string NewsUrl { get; set; }

    /// <summary>The prizes to show off.</summary>
    [Key(10)] public List<GachaItem> PickUpItemList { get; set; }

    /// <summary>Every prize.</summary>
    [Key(11)] public List<GachaItem> ItemList { get; set; }

    /// <summary>
    /// Each button has its own draw count, payment type and price, so one gacha can offer several
    /// ways to draw.
    /// </summary>
    [Key(12)] public List<GachaButton> GachaButtonList { get; set; }
}
