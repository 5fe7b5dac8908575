/*
 * Declares the /deck/top call, which sends an empty request and gets back a list of decks, where
 * /deck/current gives one, with characters and their statuses.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/top")]
public partial class DeckTopApi : ProtoGenApi<DeckTopApiResponse>;

[Model]
public partial class DeckTopApiParam;

[Model]
public partial class DeckTopApiResponse
{
    [Key(1)] public List<UserDeck> UserDecks { get; set; }
    [Key(2)] public List<UserCharacter> UserCharacters { get; set; }
    [Key(3)] public List<UserCharacterStatus> UserCharacterStatuses { get; set; }
}
