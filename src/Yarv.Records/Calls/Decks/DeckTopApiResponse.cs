/*
 * Holds the answer of the deck top call: decks, characters and character statuses in separate
 * lists.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DeckTopApiResponse
{
    [Key(1)] public List<UserDeck> UserDecks { get; set; }
    [Key(2)] public List<UserCharacter> UserCharacters { get; set; }
    [Key(3)] public List<UserCharacterStatus> UserCharacterStatuses { get; set; }
}
