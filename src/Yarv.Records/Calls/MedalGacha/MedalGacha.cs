/*
 * Describes a gacha paid for with medals, built like Gacha but with prize and button types of its
 * own.
 */
using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MedalGacha
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int HeaderImgId { get; set; }
    [Key(4)] public int BackGroundImgId { get; set; }
    [Key(5)] public string Description { get; set; }
    /// <summary>
    /// With no IsEvent here, the keys from this one on are one lower than in Gacha: StartAt is 6
    /// here and 7 there.
    /// </summary>
    [Key(6)] public DateTime StartAt { get; set; }
    [Key(7)] public DateTime EndAt { get; set; }
    [Key(8)] public string NewsUrl { get; set; }
    [Key(9)] public List<MedalGachaItem> PickUpItemList { get; set; }
    [Key(10)] public List<MedalGachaItem> ItemList { get; set; }
    [Key(11)] public List<MedalGachaButton> GachaButtonList { get; set; }
}
