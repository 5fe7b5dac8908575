/*
 * Keeps one state current and passes the frame calls on to it. A derived class hands its states to
 * SetStates, which resolves each list of successors to row indices. UpdateTransition then walks
 * the current row's list in order and takes the first state that wants to begin, while SetState
 * switches directly. Both go through Switch, which keeps the current state, its type and its
 * successors in step.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Runs the states of a character. Each kind of character brings its own, with the order in which they may follow.</summary>
public abstract class CharacterStateContextBase : ICharacterStateContext
{
    /// <summary>In the place of a next state: the current one stays if it still wants to.</summary>
    const int Keep = -1;

    Row[] rows = [];
    int[] next = [];
    Character owner = null!;
    bool isSetFromOutside;

    public ICharacterState? CurrentState { get; private set; }

    public CharacterStateType CurrentStateType { get; private set; }

    public CharacterStateType PrevStateType { get; private set; }

    public abstract void Initialize(Character owner);

    /// <summary>
    /// Does not ask IsEnableTransition, so it can interrupt a state that would not let go by
    /// itself, or enter the current one anew.
    /// </summary>
    public void SetState(CharacterStateType stateType, Action<ICharacterState>? initializer = null)
    {
        if (rows.Length == 0)
            return;

        // Whoever switches from outside decides for this frame.
        isSetFromOutside = true;
        var index = IndexOf(stateType);
        if (index >= 0)
            Switch(rows[index], initializer);
    }

    public void OnUpdate() => CurrentState?.OnUpdate();

    public void OnFixedUpdate() => CurrentState?.OnFixedUpdate();

    public void UpdateTransition()
    {
        if (isSetFromOutside)
        {
            isSetFromOutside = false;
            return;
        }

        if (CurrentState is not { } current || !current.IsEnableTransition())
            return;
        foreach (var index in next)
        {
            // With the list Jump, Keep, Walk, Jump is asked first. If it declines and the current
            // state wants to stay, Walk is not asked at all.
            if (index == Keep)
            {
                if (current.CheckTransition())
                    return;
            }
            else if (rows[index].State.CheckTransition())
            {
                Switch(rows[index], null);
                return;
            }
        }
    }

    /// <param name="states">Each with those that may follow it, the most urgent first.</param>
    protected void SetStates(Character owner, params ReadOnlySpan<(ICharacterState State, CharacterStateType[] Next)> states)
    {
        this.owner = owner;
        rows = new Row[states.Length];
        for (var i = 0; i < rows.Length; i++)
        {
            states[i].State.SetCharacter(owner);
            rows[i] = new Row(states[i].State, new int[states[i].Next.Length]);
        }

        // A second pass, because a state may be followed by one further down: row 0 can only find
        // row 2 once all rows are filled.
        for (var i = 0; i < rows.Length; i++)
            for (var n = 0; n < states[i].Next.Length; n++)
                rows[i].Next[n] = Resolve(states[i].Next[n], rows[i].State);
    }

    int Resolve(CharacterStateType type, ICharacterState from)
    {
        if (type == CharacterStateType.Keep)
            return Keep;
        var index = IndexOf(type);
        return index >= 0 ? index : throw new ArgumentException($"{GetType().Name} has no state {type} to follow {from.Type}. Add it, or strike it from the list.");
    }

    int IndexOf(CharacterStateType type)
    {
        for (var i = 0; i < rows.Length; i++)
            if (rows[i].State.Type == type)
                return i;
        return -1;
    }

    void Switch(Row to, Action<ICharacterState>? initializer)
    {
        // The old state leaves before anything is changed, and learns what comes next.
        CurrentState?.OnExit(to.State.Type);
        (PrevStateType, CurrentStateType) = (CurrentStateType, to.State.Type);
        CurrentState = to.State;
        next = to.Next;
        // Runs between OnExit and OnEnter: the old state can no longer clear what is set here, and
        // the new one finds it when it enters.
        initializer?.Invoke(to.State);
        to.State.OnEnter();
        owner.OnChangeState(PrevStateType);
    }

    readonly record struct Row(ICharacterState State, int[] Next);
}
