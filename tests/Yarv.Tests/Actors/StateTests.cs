/*
 * Checks how a character's state gives way to the next, and how a forbidden move is weakened.
 * Context registers three states that share one set with the test. A state wants to be entered
 * while its type is in that set, so the test steers the transitions by filling it.
 */
using System.Collections.Generic;
using Yarv;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.CharacterStateType;

public sealed class StateTests : EngineTest
{
    /// <summary>
    /// Empty while the context is set up; the states read it anew at each check.
    /// </summary>
    readonly HashSet<CharacterStateType> wanted = [];

    public StateTests() => CharacterManager.CreateObject();

    /// <summary>
    /// Walk's followers are asked in the order Run, Keep, Idle. With Walk and Idle wanted, Run
    /// declines and Keep holds Walk before Idle is asked. With nothing wanted Walk stays as well.
    /// </summary>
    [Theory]
    [InlineData(new[] { Walk, Run, Idle }, Run)]
    [InlineData(new[] { Walk, Idle }, Walk)]        // staying comes before Idle
    [InlineData(new[] { Idle }, Idle)]
    [InlineData(new CharacterStateType[0], Walk)]
    public void The_first_state_that_wants_to_follow_does(CharacterStateType[] want, CharacterStateType next)
    {
        var context = new Context(wanted);
        context.Initialize(TestCharacter.Create());
        context.SetState(Walk);
        wanted.UnionWith(want);
        context.UpdateTransition();
        Assert.Equal(Walk, context.CurrentStateType);      // who was set from outside stays for a frame
        context.UpdateTransition();
        Assert.Equal(next, context.CurrentStateType);
        // Fishing was never registered, so the call changes nothing.
        context.SetState(Fishing);
        Assert.Equal(next, context.CurrentStateType);
    }

    [Theory]
    [InlineData(ForbidMoveType.None, CharacterMoveType.Run)]
    [InlineData(ForbidMoveType.Run, CharacterMoveType.Walk)]
    [InlineData(ForbidMoveType.Run | ForbidMoveType.Walk, CharacterMoveType.Stop)]
    public void A_forbidden_run_becomes_a_walk_if_that_is_allowed(ForbidMoveType forbidden, CharacterMoveType moveType)
    {
        var param = new CharacterStateParams();
        param.Locks.ForbiddenMove = forbidden;
        param.MoveType = CharacterMoveType.Run;
        // The wish itself is kept in TriedMoveType, whatever the locks make of it.
        Assert.Equal((moveType, CharacterMoveType.Run), (param.MoveType, param.TriedMoveType));
    }

    sealed class Context(HashSet<CharacterStateType> wanted) : CharacterStateContextBase
    {
        /// <summary>
        /// Each state comes with the list of those that may follow it. Idle and Run have none, as
        /// the tests start from Walk.
        /// </summary>
        public override void Initialize(Character owner) => SetStates(
            owner, (new State(Idle, wanted), []), (new State(Walk, wanted), [Run, Keep, Idle]), (new State(Run, wanted), []));
    }

    sealed class State(CharacterStateType type, HashSet<CharacterStateType> wanted) : CharacterStateBase<Character>
    {
        public override CharacterStateType Type => type;

        public override bool CheckTransition() => wanted.Contains(type);
    }
}
