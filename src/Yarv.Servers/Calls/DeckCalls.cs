/*
 * Answers the calls about parties: showing them, filling one and choosing the current one. Changes
 * go through player.Decks, and the answers are built afterwards from the state. The members of a
 * party arrive as one text, which ReadMembers turns into ids.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Parties.</summary>
static class DeckCalls
{
    /// <summary>Clients end the list of a deck's members with so many places that no deck has.</summary>
    const int UnusedPlaces = 2;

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
            UserCharacters = player.Characters.WithStrangers(),
            UserCharacterStatuses = [],         // whoever is in the school is well
        });
        calls.Add((DeckUpdateApi call, Player player) =>
        {
            // A missing text is read as an empty one and gives no members at all.
            player.Decks.Fill(call.Param.DeckNo, ReadMembers(call.Param.UpdateInfo ?? ""));
            return new DeckUpdateApiResponse
            {
                User = player.ToUser(),
                UserDecks = player.State.Decks,
                UserCharacterAbilities = AbilitiesOfParty(player),
            };
        });
        calls.Add((DeckChangeApi call, Player player) =>
        {
            player.Decks.Choose(call.Param.CurrentDeckNo);
            return new DeckChangeApiResponse { User = player.ToUser(), UserCharacterAbilities = AbilitiesOfParty(player) };
        });
    }

    /// <summary>
    /// "12,0,7,0,0" loses its last two places, and the 0 is dropped as an empty place, which leaves
    /// 12 and 7; gaps close up, so the order is kept but not the position. NumberStyles.None takes
    /// digits only, so a sign or a blank makes a place count as empty.
    /// </summary>
    static List<long> ReadMembers(string info) =>
    [
        .. info.Split(',').SkipLast(UnusedPlaces)
            .Select(static id => long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0)
            .Where(static id => id > 0),
    ];

    /// <summary>
    /// Reads the current deck, not the number that an update names. The abilities come in the order
    /// of its members.
    /// </summary>
    static List<UserCharacterAbility> AbilitiesOfParty(Player player) =>
        [.. player.Decks.Current.DeckCharas.SelectMany(member => player.Characters[member.UserCharaId].Abilities)];
}
