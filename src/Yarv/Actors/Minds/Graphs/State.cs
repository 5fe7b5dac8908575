using System.Collections.Generic;
using Engine;
using Vistrel.Actions;

namespace Vistrel;

/// <summary>A node that does something: all its actions side by side, or in groups one after another.</summary>
public class State : Node
{
    /// <summary>Told to the runner's listener when all groups are through.</summary>
    public const string AllActionsFinished = "ALL_ACTIONS_FINISHED";

    /// <summary>The actions run in groups. Each <see cref="EventStateAction.IsSequence"/> begins one.</summary>
    [Stored] public bool IsSequence;

    /// <summary>Skipping an event stops here.</summary>
    [Stored] public bool IsStopSkip;

    [Stored] public List<StateAction> Actions = [];

    int groupStart;

    public override void OnEnter()
    {
        base.OnEnter();
        groupStart = 0;
    }

    public override void OnUpdate()
    {
        if (IsSequence && groupStart < Actions.Count)
            UpdateGroup();
        else
            Update(0, Actions.Count);
    }

    public override void OnExit()
    {
        base.OnExit();
        foreach (var action in Actions)
            action.Reset();
    }

    public override bool OnSetReturn()
    {
        foreach (var action in Actions)
            if (action is { Enabled: true, IsFinished: false } && !action.OnSetReturn())
                return false;
        return true;
    }

    /// <summary>For settings, which count without their state ever being active.</summary>
    internal void EnterActions()
    {
        foreach (var action in Actions)
            if (action.Enabled)
                action.Enter();
    }

    internal override void Bind(Yarv.VistrelBehaviour owner, StateMachine? parent)
    {
        base.Bind(owner, parent);
        foreach (var action in Actions)
            action.Bind(this);
    }

    void UpdateGroup()
    {
        var end = groupStart + 1;
        while (end < Actions.Count && Actions[end] is not EventStateAction { Enabled: true, IsSequence: true })
            end++;
        var wasFinished = IsThrough(groupStart, end);
        if (!wasFinished)
        {
            Update(groupStart, end);
            return;
        }

        groupStart = end;
        if (end == Actions.Count)
            Owner.SendEvent(AllActionsFinished, null);
    }

    bool IsThrough(int start, int end)
    {
        for (var i = start; i < end; i++)
            if (Actions[i] is { Enabled: true, IsFinished: false })
                return false;
        return true;
    }

    /// <summary>An action may lead the graph elsewhere; the rest is left out then.</summary>
    void Update(int start, int end)
    {
        for (var i = start; i < end && IsEntered; i++)
        {
            var action = Actions[i];
            if (!action.Enabled)
                continue;
            action.Enter();
            if (!action.IsFinished)
                (action as EventStateAction)?.SkipIfAsked();
            if (!action.IsFinished && action.IsEntered)
                action.OnUpdate();
        }
    }
}
