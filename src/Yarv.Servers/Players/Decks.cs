using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's five parties. The first character of the current one is the character that the player plays.</summary>
sealed class Decks(Player player)
{
    const int Count = 5;
    const int Places = 3;

    public UserDeck Current => player.State.Decks.Single(deck => deck.DeckNo == player.State.DeckNo);

    public OwnedCharacter Leader => player.Characters[Current.DeckCharas[0].UserCharaId];

    /// <summary>Puts the same party into every deck.</summary>
    public void FillAll(IEnumerable<OwnedCharacter> party)
    {
        var ids = party.Take(Places).Select(character => character.Id).ToList();
        player.State.Decks = [.. Enumerable.Range(1, Count).Select(no => Deck(no, ids))];
    }

    static UserDeck Deck(int no, List<long> characterIds) => new()
    {
        DeckNo = no,
        DeckCharas = [.. characterIds.Select((id, place) => new DeckChara { FrameNo = place, UserCharaId = id })],
    };
}
