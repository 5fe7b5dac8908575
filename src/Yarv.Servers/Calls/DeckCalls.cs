using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Characters and parties.</summary>
static class DeckCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((DeckCurrentApi _, Player player) => new DeckCurrentApiResponse
        {
            UserDeck = player.Decks.Current,
            UserCharacters = player.Characters.ToRecords(),
        });
        calls.Add((DeckTopApi _, Player player) => new DeckTopApiResponse
        {
            UserDecks = player.State.Decks,
            UserCharacters = player.Characters.ToRecords(),
            UserCharacterStatuses = [],
        });
    }
}
