/*
 * A numbered party whose members carry their own place in DeckChara.FrameNo, 0 being the leader.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A party of characters.</summary>
[Model]
public partial class UserDeck
{
    [Key(1)] public int DeckNo { get; set; }
    [Key(2)] public List<DeckChara> DeckCharas { get; set; }
}
