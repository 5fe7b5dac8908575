/*
 * Holds the answer of the current deck call: one deck and characters.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DeckCurrentApiResponse
{
    [Key(1)] public UserDeck UserDeck { get; set; }
    [Key(2)] public List<UserCharacter> UserCharacters { get; set; }
}
