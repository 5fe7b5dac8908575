/*
 * Plays small timelines through ActionObjectPlayer and compares what happened, and when, with a
 * short text. Mark makes events that write their name into told; Play runs a table to its end, and
 * Advance runs one frame and puts the number of the step in front of whatever that frame added.
 * Tests that need to change the owner midway call Advance themselves. The last theory uses real
 * events and looks at the character instead of at told.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv;
using Yarv.WebAPI.Model;

/// <summary>A letter happens, a letter with ")" is taken back. Each number is a step of a sixteenth of a second.</summary>
public sealed class TimelineTests : EngineTest
{
    /// <summary>
    /// A power of two, so sums of steps are exact in binary and an event on the edge of an action
    /// falls into the step that is expected.
    /// </summary>
    const float Step = 1 / 16f;

    readonly List<string> told = [];
    readonly ActionObjectPlayer player = new();
    readonly TestCharacter owner;

    public TimelineTests()
    {
        CharacterManager.CreateObject();
        owner = TestCharacter.Create();
    }

    /// <summary>
    /// Event c lies on the very end of the first action, step 3, where the second begins with d.
    /// Both must come in the same frame, c first, and e follows at 3 + 3 = 6.
    /// </summary>
    [Fact]
    public void Actions_follow_each_other_and_nothing_is_lost_in_between() => Assert.Equal(
        "0a 1b 3c 3d 6e",
        Play(Action(3, Mark("a", 0), Mark("b", 1), Mark("c", 3)), Action(3, Mark("d", 0), Mark("e", 3))));

    /// <summary>
    /// Both marks would last 9 steps, but the action ends at 3. Even b, which begins only there, is
    /// still told before anything is closed; then they close in the order in which they began.
    /// </summary>
    [Fact]
    public void What_stays_open_is_closed_with_its_action() => Assert.Equal(
        "1a 3b 3a) 3b) 4c 5c)",
        Play(Action(3, Mark("a", 1, 9), Mark("b", 3, 9)), Action(3, Mark("c", 1, 1))));

    [Theory]
    [InlineData(true, "0a 1b 2a 3b 4a 5b")]
    [InlineData(false, "0a 1b")]
    public void Loops_end_after_their_last_run(bool repeats, string expected)
    {
        // Two steps, three runs: a falls on 0, 2 and 4, b on 1, 3 and 5. Without loop events only
        // the first run is heard.
        var loop = Action(2, Mark("a", 0), Mark("b", 1));
        (loop.FinishType, loop.MaxLoopCount, loop.EnabledLoopEvent) = (ActionFinishType.Loop, 3, repeats);
        Assert.Equal(expected, Play(loop));
    }

    [Fact]
    public void An_action_holds_until_it_is_told_to_go_on_and_never_begins_again()
    {
        var hold = Action(2, Mark("a", 0), Mark("b", 1, 20));
        hold.FinishType = ActionFinishType.Clamp;
        var table = Table(hold, Action(1, Mark("c", 0)));
        player.Setup(table);
        // 4 seconds pass, far more than the 20 steps or 1.25 seconds that b would last. It stays
        // open all the same, because the time of a held action stands still at its end.
        for (var i = 0; i < 200; i++)
            Advance(table, 0.02, "");
        Assert.Equal(["a", "b"], told);

        // The owner, not the player, gives the sign to go on. Open events close before the next
        // action begins.
        owner.FinishFlg = true;
        Advance(table, 0.02, "");
        Advance(table, 0.02, "");
        Assert.Equal(["a", "b", "b)", "c"], told);
    }

    [Fact]
    public void Landing_cuts_an_action_short_but_what_was_still_to_come_happens()
    {
        owner.IsGround = false;
        var fall = Action(8, Mark("a", 1, 3), Mark("b", 6));
        fall.FinishType = ActionFinishType.EndOrGround;
        var table = Table(fall, Action(1, Mark("c", 0)));
        player.Setup(table);
        for (var i = 0; i < 5; i++)
        {
            // On the ground from step 2 on. Event b, due at 6, is brought forward to the landing,
            // a is closed after it, and the next action starts one step later.
            owner.IsGround = i >= 2;
            Advance(table, Step, i.ToString());
        }

        Assert.Equal(["1a", "2b", "2a)", "3c"], told);
    }

    [Fact]
    public void Who_has_not_the_enchant_plays_the_other_action()
    {
        var with = Action(1, Mark("with", 0));
        // Same enchant, but IsEnchant stays false: this action is for those without it. The owner
        // bears none, so the first is passed over without using up a step.
        var without = Action(1, Mark("without", 0));
        (with.EnchantId, with.IsEnchant, without.EnchantId) = (5, true, 5);
        Assert.Equal("0without", Play(with, without));
    }

    [Fact]
    public void A_timeline_that_begins_in_the_midst_of_another_ends_it()
    {
        var next = Table(Action(1, Mark("c", 0)));
        // The probe calls Setup while the player is still going through the events of this table.
        // Event b is due at the same step but comes after it, and must not be told any more.
        var table = Table(Action(4, Mark("a", 0), new Probe { Step = 0, Tell = _ => player.Setup(next) }, Mark("b", 0)));
        player.Setup(table);
        Advance(table, Step, "");
        Advance(next, Step, "");
        Assert.Equal(["a", "c"], told);
    }

    /// <summary>Each row: what the character is after it, and wasn't before. It faces left.</summary>
    public static TheoryData<ActionObjectEvent, System.Func<Character, bool>> Events => new()
    {
        { new ActionObjectEventDefenceState { State = DefenseState.Counter, Duration = 1 }, static chara => chara.DefenseStateController.IsCounter },
        { new ActionObjectEventMovePosition { Offset = new(2, 1) }, static chara => chara.GetPosition2D() == new Vector2(-2, 1) },
        {
            new ActionObjectEventFacial
            {
                EyeMode = CharacterEyeMode.Open, EyeExpression = FacialExpression.Joy, EyeBrowExpression = FacialExpression.Sad,
                MouthMode = CharacterMouthMode.LipSync, MouthExpression = FacialExpression.Angry,
            },
            static chara => chara.FacialController is Face { Look: "Open Joy, Sad, LipSync Angry" }
        },
    };

    [Theory]
    [MemberData(nameof(Events))]
    public void Timelines_change_who_plays_them(ActionObjectEvent change, System.Func<Character, bool> isSo)
    {
        // Facing left turns the offset of 2 in the row for moving into −2.
        owner.IsLeft = true;
        owner.FacialController = new Face(owner);
        Assert.False(isSo(owner));
        player.Setup(Table(Action(2, change)));
        // No frame runs before this; an event at time 0 is due with the first update.
        player.UpdateActionObject(owner, [], null, Table(Action(2, change)));
        Assert.True(isSo(owner));
    }

    string Play(params ActionObject[] actions)
    {
        var table = Table(actions);
        player.Setup(table);
        // The first update stands for step 0, although the clock has moved before it. The limit of
        // 50 makes a timeline that never stops fail below instead of hanging.
        for (var i = 0; player.IsPlaying && i < 50; i++)
            Advance(table, Step, i.ToString());
        Assert.False(player.IsPlaying);
        return string.Join(' ', told);
    }

    void Advance(ActionObjectTable table, double seconds, string step)
    {
        Frame(seconds);
        // Only what this update adds gets the step in front; earlier entries have theirs already.
        var before = told.Count;
        player.UpdateActionObject(owner, [], null, table);
        for (var i = before; i < told.Count; i++)
            told[i] = step + told[i];
    }

    static ActionObjectTable Table(params ActionObject[] actions) => new() { ActionObjects = actions };

    static ActionObject Action(int steps, params ActionObjectEvent[] events) => new() { Time = steps * Step, Events = events };

    /// <summary>
    /// With length 0 a mark is told once and never taken back.
    /// </summary>
    Probe Mark(string name, int step, int length = 0) =>
        new() { Step = step, Steps = length, Tell = ends => told.Add(ends ? name + ")" : name) };

    sealed class Probe : ActionObjectEvent
    {
        /// <summary>
        /// Inside this class Step means the property, so the constant needs the name of the outer
        /// class. Setting it turns steps into the time of the event.
        /// </summary>
        public int Step { init => Time = value * TimelineTests.Step; }

        public int Steps { get; init; }

        public required System.Action<bool> Tell { get; init; }

        public override float Length => Steps * TimelineTests.Step;

        public override void OnReach(ActionEventParam param) => Tell(false);

        public override void OnEnd(ActionEventParam param) => Tell(true);
    }

    /// <summary>
    /// Keeps the brow itself, since the override takes that change in, and puts all parts into one
    /// text that the row for faces compares.
    /// </summary>
    sealed class Face(Character owner) : CharacterFacialControllerBase(owner)
    {
        FacialExpression brow;

        public string Look => $"{EyeMode} {CurrentEyeExpression}, {brow}, {MouthMode} {CurrentMouthExpression}";

        public override void ChangeEyeBrowExpression(FacialExpression fe) => brow = fe;
    }
}
