/*
 * Declares the /deck/current call, which sends an empty request and gets back one deck with a list
 * of characters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/current")]
public partial class DeckCurrentApi : ProtoGenApi<DeckCurrentApiResponse>;

[Model]
public partial class DeckCurrentApiParam;

[Model]
public partial class DeckCurrentApiResponse
{
    [Key(1)] public UserDeck UserDeck { get; set; }
    [Key(2)] public List<UserCharacter> UserCharacters { get; set; }
}
