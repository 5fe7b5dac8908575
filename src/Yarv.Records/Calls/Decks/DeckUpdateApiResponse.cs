/*
 * Holds the answer of the deck update call: the user, the decks and the character abilities.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DeckUpdateApiResponse
{
    [Key(1)] public User User { get; set; }
    [Key(2)] public List<UserDeck> UserDecks { get; set; }
    [Key(3)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }
}
