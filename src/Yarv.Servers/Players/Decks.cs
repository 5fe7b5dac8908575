using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's five parties. The first character of the current one is the character that the player plays.</summary>
sealed class Decks(Player player)
{
    const int Count = 5;
    const int Places = 3;

    PlayerState State => player.State;

    public UserDeck Current => player.State.Decks.Single(deck => deck.DeckNo == player.State.DeckNo);

    public OwnedCharacter Leader => player.Characters[Current.DeckCharas[0].UserCharaId];

    /// <summary>Puts the same party into every deck.</summary>
    public void FillAll(IEnumerable<OwnedCharacter> party)
    {
        var ids = party.Take(Places).Select(character => character.Id).ToList();
        player.State.Decks = [.. Enumerable.Range(1, Count).Select(no => Deck(no, ids))];
    }

    /// <summary>Puts these characters into a deck, the leader first.</summary>
    public void Fill(int deckNo, IReadOnlyCollection<long> ids)
    {
        var place = State.Decks.FindIndex(deck => deck.DeckNo == deckNo);
        if (place < 0 || ids.Count is < 1 or > Places || ids.Distinct().Count() != ids.Count)
            throw new Refusal(StatusCode.ErrDeckAllReadySetChar, "このパーティは組めません。");
        foreach (var id in ids)
            _ = player.Characters[id];
        Change(() => State.Decks[place] = Deck(deckNo, [.. ids]));
    }

    /// <summary>Lets one of the player's characters lead the current party. Who led it takes the other's place.</summary>
    public void Lead(int playerCharaId)
    {
        var chosen = State.Characters.Find(character => character.PlayerCharaId == playerCharaId)
            ?? throw new Refusal(StatusCode.ErrCharNotPossession, "そのキャラクターは仲間にいません。");
        var party = Current.DeckCharas.ConvertAll(static member => member.UserCharaId);
        var place = party.IndexOf(chosen.Id);
        if (place > 0)
            party[place] = party[0];
        party[0] = chosen.Id;
        Fill(State.DeckNo, party);
    }

    /// <summary>A new friend joins the current party, if there is a place.</summary>
    public void Welcome(OwnedCharacter friend)
    {
        if (Current.DeckCharas.Count < Places)
            Fill(State.DeckNo, [.. Current.DeckCharas.Select(static member => member.UserCharaId), friend.Id]);
    }

    public void Choose(int deckNo)
    {
        if (!State.Decks.Exists(deck => deck.DeckNo == deckNo))
            throw new Refusal(StatusCode.ErrDeckAllReadySetChar, "そのパーティは、ありません。");
        Change(() => State.DeckNo = deckNo);
    }

    /// <summary>In the field, a new leader plays. Otherwise whoever played last goes on, if he is still in the party.</summary>
    void Change(Action change)
    {
        var leader = Leader.Id;
        change();
        if (Leader.Id != leader || !Current.DeckCharas.Exists(member => member.UserCharaId == player.Place.CharaId))
            player.Place.CharaId = Leader.Id;
    }

    static UserDeck Deck(int no, List<long> characterIds) => new()
    {
        DeckNo = no,
        DeckCharas = [.. characterIds.Select((id, place) => new DeckChara { FrameNo = place, UserCharaId = id })],
    };
}
