/*
 * Tests the queue in which the character manager builds humans: its slots, its priorities, and
 * what failing or cancelled builds do to the others. Each test enqueues builders whose steps end,
 * throw or run on without end, then lets frames pass and looks at the entries. The callbacks write
 * names into events, which shows whose caller was told.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

public sealed class BuildQueueTests : EngineTest
{
    readonly List<string> events = [];

    public BuildQueueTests()
    {
        MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
    }

    [Fact]
    public void A_build_that_fails_keeps_no_other_from_its_turn()
    {
        Enqueue("breaks", Break());
        Enqueue("caller breaks", Ends(), then: () => throw new InvalidOperationException("caller"));
        var given = Enqueue("is given up", Never());
        Enqueue("fails", Ends());
        Enqueue("is last", Ends());
        Frames(3);
        given.Cancel();
        Frames(10);
        // The names are sorted, so this checks who was told and not in which order. The cancelled
        // build is missing because its caller is not called.
        Assert.Equal(["breaks", "caller breaks", "fails", "is last"], events.Order());
        Assert.True(CharacterManager.I.IsIdleHumanBuilder());
        Assert.Equal((false, true), (given.IsProcessing, given.IsCanceled));
        // One entry for the exception in the build, one for that in the caller's callback.
        Assert.Equal(2, Logged.Count);
    }

    [Fact]
    public void Three_are_built_at_a_time_and_the_unimportant_wait_for_all_others()
    {
        var first = Enqueue("first", Never());
        Enqueue("second", Never());
        Enqueue("third", Never());
        var low = Enqueue("low", Never(), lowPriority: true);
        var normal = Enqueue("normal", Never());
        Frames(3);
        Assert.Equal((true, false, false), (first.IsBuilding, low.IsBuilding, normal.IsBuilding));

        // One free slot goes to normal, although low was enqueued before it.
        first.Cancel();
        Frames(3);
        Assert.Equal((false, true), (low.IsBuilding, normal.IsBuilding));

        // Clearing drops what still waits, while a build that has begun goes on.
        CharacterManager.I.ClearHumanBuilderQueue();
        Assert.Equal((false, true), (low.IsProcessing, normal.IsProcessing));
    }

    static IEnumerator Break()
    {
        yield return null;
        throw new InvalidOperationException("build");
    }

    static IEnumerator Ends()
    {
        yield return null;
    }

    static IEnumerator Never()
    {
        while (true)
            yield return null;
    }

    CharacterBuildEntry Enqueue(string name, IEnumerator steps, bool lowPriority = false, Action? then = null) =>
        CharacterManager.I.EnqueueHumanBuild(new TestBuilder(steps), TeamID.NPC, character =>
        {
            Assert.Null(character);
            // Noted before then runs, so a caller that throws is in the list too.
            events.Add(name);
            then?.Invoke();
        }, lowPriority);

    /// <summary>
    /// Runs the given steps in place of a real build and makes no character, hence the null in the
    /// callback.
    /// </summary>
    sealed class TestBuilder(IEnumerator steps) : HumanBuilder(new MasterBaseCharacter(), isHD: false)
    {
        public override Task Build() => Start(steps);
    }
}
