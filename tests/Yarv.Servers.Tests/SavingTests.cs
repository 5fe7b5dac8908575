/*
 * Counts how many players the rooms want to write after a change. The constructor registers a
 * player and saves once, so that a test sees only its own change.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.Servers.Tests;

/// <summary>What is won in the rooms is written every few seconds, whatever else happens.</summary>
public sealed class SavingTests : RuleTest
{
    readonly Game game;
    readonly Player player;

    public SavingTests()
    {
        game = Begin();
        player = Register(game);
        Save();
    }

    [Fact]
    public void Who_follows_a_resident_is_saved_like_everybody()
    {
        foreach (var resident in game.Residents)
            player.Friends.Follow(resident.State.Id);
        player.State.Money++;
        Assert.Equal(1, Save());
    }

    [Fact]
    public void A_clock_that_is_set_back_stops_nothing()
    {
        // The time of day falls by an hour, but the clock's timestamps stay where they were.
        Clock.SetBack(TimeSpan.FromHours(1));
        player.State.Money++;
        Assert.Equal(1, Save());
    }

    /// <returns>How many players there were to write.</returns>
    int Save()
    {
        game.Rooms.Changed(player);
        // A save falls due only as time passes, so the clock moves after the change is marked.
        Clock.Now += TimeSpan.FromSeconds(5);
        List<Action?> saves = [];
        game.Rooms.Step(saves, (what, exception) => Assert.Fail($"{what}: {exception}"));
        // Empty entries are dropped; the actions are counted, not run.
        return saves.OfType<Action>().Count();
    }
}
