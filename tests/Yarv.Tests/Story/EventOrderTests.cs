/*
 * Plays events that do nothing but wait, to check how the event manager queues requests and which
 * events it counts as played. An event that is cut off stays open for another go, while one that
 * runs to its end is closed at once.
 */
using System.Collections.Generic;
using Vistrel.Actions.YarvEvent;

namespace Yarv.Tests;

/// <summary>Which event plays when, and whether it plays at all.</summary>
public sealed class EventOrderTests : EventTest
{
    readonly List<string> told = [];

    [Fact]
    public void One_event_plays_after_the_other_and_all_who_asked_hear_of_its_end()
    {
        foreach (var id in (int[])[1, 2])
            Store(id, [], new WaitAction { Time = new() { Value = 0.1f } });
        // The second request for 1 comes after the first for 2, yet its callback is heard before
        // that of 2.
        foreach (var id in (int[])[1, 2, 1, 2])
            Play(id, () => told.Add($"{id}"));
        Assert.Equal(1, Events.PlayingEventId);
        Until(() => !Events.IsPlayingVistrelEvent);
        Assert.Equal(["1", "1", "2", "2"], told);
    }

    [Fact]
    public void An_event_that_is_cut_off_may_come_again_and_one_that_has_ended_may_not()
    {
        Store(1, [], new WaitAction { Time = new() { Value = 0.1f } });
        Play(1);
        Events.EndEvent(false);
        Assert.True(Events.CheckNotPlayVistrelInCache(1));
        Play(1);
        Until(() => !Events.IsPlayingVistrelEvent);
        Assert.False(Events.CheckNotPlayVistrelInCache(1));        // before the server has answered
    }
}
