/*
 * Declares the /deck/change call, which sends the number of the deck to make current and gets back
 * the user and the character abilities.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/change")]
public partial class DeckChangeApi : ProtoGenApi<DeckChangeApiResponse>;

[Model]
public partial class DeckChangeApiParam
{
    [Key(1)] public int CurrentDeckNo { get; set; }
}

[Model]
public partial class DeckChangeApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }
}
