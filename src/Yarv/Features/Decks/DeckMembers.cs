using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Who goes into the field together: the leader first, nobody twice, and no gap behind anybody whom the player has put there.</summary>
public sealed class DeckMembers
{
    public const int Count = 3;

    readonly UserCharacter?[] places = new UserCharacter?[Count];

    /// <summary>Null for an empty place.</summary>
    public UserCharacter? this[int place] => places[place];

    public UserCharacter? Leader => places[0];

    /// <summary>In their order, without the empty places.</summary>
    public IReadOnlyList<UserCharacter> All => [.. places.OfType<UserCharacter>()];

    /// <summary>As the servers read a deck: all ids, and two places that no deck has.</summary>
    public string UpdateInfo => string.Join(',', All.Select(static member => member.Id)) + ",0,0";

    /// <param name="characters">Those who can be in a deck.</param>
    public void Read(UserDeck deck, IReadOnlyList<UserCharacter> characters)
    {
        for (var i = 0; i < Count; i++)
            places[i] = deck.DeckCharas.ElementAtOrDefault(i) is { UserCharaId: > 0 and var id } ? characters.FirstOrDefault(one => one.Id == id) : null;
    }

    /// <summary>−1 for somebody who isn't in the deck.</summary>
    public int IndexOf(long userCharacterId) => Array.FindIndex(places, member => member?.Id == userCharacterId);

    /// <summary>Takes the place of whoever is there, or else the first empty one. Members only change places with each other.</summary>
    public void Put(UserCharacter character, int place)
    {
        if (IndexOf(character.Id) is >= 0 and var present)
            Swap(place, present);
        else
            places[places[place] is null ? Array.IndexOf(places, null) : place] = character;
    }

    /// <summary>False if a place is empty: nothing changes then.</summary>
    public bool Swap(int a, int b)
    {
        if (places[a] is null || places[b] is null)
            return false;
        (places[a], places[b]) = (places[b], places[a]);
        return true;
    }

    /// <summary>The members behind move up. The last one stays.</summary>
    public bool Remove(int place)
    {
        if (All.Count < 2)
            return false;
        places[place] = null;
        var rest = All;
        for (var i = 0; i < Count; i++)
            places[i] = rest.ElementAtOrDefault(i);
        return true;
    }

    public bool IsSameAs(UserDeck deck) => All.Select(static member => member.Id).SequenceEqual(deck.DeckCharas.Select(static member => member.UserCharaId));

    /// <summary>Nobody could fight. Who has no status is well.</summary>
    public bool IsAnnihilated(IReadOnlyList<UserCharacterStatus> statuses) =>
        All.All(member => statuses.FirstOrDefault(status => status.UserCharaId == member.Id) is { Hp: <= 0 and not -1 });
}
