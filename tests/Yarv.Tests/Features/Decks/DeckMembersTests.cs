/*
 * Checks the rules for changing a deck: members stand without gaps, nobody stands in it twice, and
 * the last one can't be removed. Read turns ids into a deck in which 0 is an empty place;
 * UpdateInfo gives the members back, followed in these cases by two zeros.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class DeckMembersTests
{
    static readonly List<UserCharacter> Pupils = [.. new long[] { 11, 22, 33, 44 }.Select(static id => new UserCharacter { Id = id })];

    [Theory]
    [InlineData("11", "put 22 2", "11,22,0,0")]      // no gap stays before a newcomer
    [InlineData("11,22,33", "put 44 1", "11,44,33,0,0")]
    [InlineData("11,22,33", "put 11 2", "33,22,11,0,0")]
    [InlineData("11,22", "put 11 2", "11,22,0,0")]
    [InlineData("11,22", "put 22 1", "11,22,0,0")]
    [InlineData("11,22", "swap 0 2", "11,22,0,0")]
    [InlineData("11,22,33", "swap 0 1", "22,11,33,0,0")]
    [InlineData("11,22,33", "remove 0", "22,33,0,0")]
    [InlineData("11", "remove 0", "11,0,0")]     // somebody has to go
    [InlineData("0,22", "put 33 0", "33,22,0,0")]
    public void Members_stay_together(string before, string change, string after)
    {
        var members = Read(before);
        var words = change.Split(' ');
        var numbers = words.Skip(1).Select(static word => int.Parse(word)).ToArray();
        // Putting in someone who is already a member exchanges the two places: 11 put at place 2
        // of 11,22,33 gives 33,22,11. If the place aimed at is empty, the order stays.
        if (words[0] == "put")
            members.Put(Pupils.Find(pupil => pupil.Id == numbers[0])!, numbers[1]);
        else if (words[0] == "swap")
            members.Swap(numbers[0], numbers[1]);
        else
            members.Remove(numbers[0]);
        Assert.Equal(after, members.UpdateInfo);
    }

    [Theory]
    [InlineData("11,22", "11:0 22:0", true)]
    [InlineData("11,22", "11:0 22:1", false)]
    [InlineData("11,22", "11:0 22:-1", false)]       // that stands for full health
    [InlineData("11,22", "11:0", false)]
    [InlineData("0", "", true)]
    public void A_deck_of_the_fallen_cant_go(string deck, string health, bool isAnnihilated)
    {
        // Splitting an empty text still yields one empty piece, which is dropped so that no status
        // comes of it.
        var statuses = health.Split(' ').Where(static one => one != "").Select(static one => one.Split(':')).Select(static one => new UserCharacterStatus
        {
            UserCharaId = long.Parse(one[0]), Hp = int.Parse(one[1]),
        });
        // Only a status with 0 Hp makes a member fallen. One without a status counts as standing,
        // and a deck with nobody in it counts as fallen.
        Assert.Equal(isAnnihilated, Read(deck).IsAnnihilated([.. statuses]));
    }

    static DeckMembers Read(string ids)
    {
        var members = new DeckMembers();
        members.Read(new UserDeck
        {
            DeckCharas = [.. ids.Split(',').Select(static id => new DeckChara { UserCharaId = long.Parse(id) })],
        }, Pupils);
        return members;
    }
}
