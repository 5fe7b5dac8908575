/*
 * Holds the prizes of a medal draw, the player's medal and whether a redraw is allowed.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MedalGachaDrawApiResponse
{
    [Key(1)] public List<MedalGachaResultItem> ResultItemList { get; set; }
    [Key(2)] public UserMedal UserMedal { get; set; }
    [Key(3)] public bool EnableRedraw { get; set; }
}
