/*
 * Declares the /deck/update call, which sends a deck number and its new members packed into one
 * string, and gets back the user, the decks and the character abilities.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/update")]
public partial class DeckUpdateApi : ProtoGenApi<DeckUpdateApiResponse>;

[Model]
public partial class DeckUpdateApiParam
{
    /// <summary>
    /// The deck that UpdateInfo is for.
    /// </summary>
    [Key(1)] public int DeckNo { get; set; }

    /// <summary>The ids of the members, joined by commas and followed by ",0,0".</summary>
    [Key(2)] public string UpdateInfo { get; set; }
}

[Model]
public partial class DeckUpdateApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<UserDeck> UserDecks { get; set; }
    [Key(3)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }
}
