using System;
using System.Collections.Generic;
using System.Linq;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>The script of an event while it is written: steps that follow each other, and now and then another way.</summary>
sealed class EventPlan
{
    readonly int id;
    readonly List<Node> nodes = [];
    readonly List<FsmVariable> variables = [];
    readonly State end = new() { Name = "End", Actions = [new EndEvent()] };

    /// <summary>The player hasn't seen the event, and it comes again.</summary>
    readonly State later = new() { Name = "Later", Actions = [new SettingEndEvent { NotSetPlayedFlag = true }, new EndEvent()] };

    State last;

    public EventPlan(int id)
    {
        this.id = id;
        last = new State { Name = "Start", IsStartNode = true };
        nodes.AddRange([last, end, later]);
    }

    /// <summary>Somebody of the field, by his number, or 0 for whoever leads the party. The event waits until he is there.</summary>
    public FsmCharacter Call(int characterId)
    {
        var actor = Add(new FsmCharacter { Name = $"Character{characterId}" });
        Then(new SetEventCharacter { Character = actor, CharacterId = characterId });
        return actor;
    }

    public T Add<T>(T variable) where T : FsmVariable
    {
        variables.Add(variable);
        return variable;
    }

    /// <summary>The next step. Its actions run side by side, and it is over with the last of them.</summary>
    public EventPlan Then(params List<StateAction> actions)
    {
        var next = NewStep();
        next.Actions = actions;
        last.LeadTo(next, new CheckEndActions());
        last = next;
        return this;
    }

    /// <summary>The next step is one of two.</summary>
    public EventPlan Choose(Condition condition, StateAction ifSo, StateAction otherwise)
    {
        var (asked, join) = (last, NewStep());
        Lead(ifSo, condition, new CheckEndActions());
        Lead(otherwise, new CheckEndActions());
        last = join;
        return this;

        void Lead(StateAction action, params List<Condition> conditions)
        {
            var way = new State { Name = $"{join.Name}.{asked.Transitions.Count}", Actions = [action] };
            asked.Transitions.Add(new Transition { ToNode = way, Conditions = conditions });
            way.LeadTo(join, new CheckEndActions());
            nodes.Add(way);
        }
    }

    /// <summary>Steps that are taken only in that case. Afterwards both ways meet again.</summary>
    public EventPlan When(Condition condition, Action<EventPlan> steps)
    {
        var (asked, way, join) = (last, NewStep(), NewStep());
        asked.Transitions.Add(new Transition { ToNode = way, Conditions = [condition, new CheckEndActions()] });
        asked.LeadTo(join, new CheckEndActions());
        last = way;
        steps(this);
        last.LeadTo(join, new CheckEndActions());
        last = join;
        return this;
    }

    /// <summary>Waits until one of these is so.</summary>
    public EventPlan WaitFor(params Condition[] ways)
    {
        Then();
        var next = NewStep();
        last.Transitions.AddRange(ways.Select(way => new Transition { ToNode = next, Conditions = [way] }));
        last = next;
        return this;
    }

    /// <summary>Somebody comes before the player, says a line and goes again.</summary>
    public EventPlan Tell(Speaker who, string text) =>
        Then(new EnabledEventMask(), new ShowEventCharacter { BaseCharaId = who.BaseCharacter })
            .Then(new ShowEventMessage { TalkMessage = text })
            .Then(new HideEventCharacter());

    /// <summary>Says a line, and waits for a tap.</summary>
    public EventPlan Say(FsmCharacter speaker, string text, bool interruptsFight = false) =>
        Then(new PopBalloonMessage { Character = speaker, Message = text, InterruptsFight = interruptsFight });

    /// <summary>The event waits for another time unless one of these is so.</summary>
    public EventPlan OnlyIf(params IEnumerable<Condition[]> ways) => OnlyIf(ways, static _ => { });

    /// <summary>The same, but before it waits it takes these steps, each time.</summary>
    public EventPlan OnlyIf(IEnumerable<Condition[]> ways, Action<EventPlan> otherwise)
    {
        var (asked, next, way) = (last, NewStep(), NewStep());
        asked.Transitions.AddRange(ways.Select(conditions => new Transition { ToNode = next, Conditions = [.. conditions] }));
        asked.LeadTo(way, new CheckEndActions());
        last = way;
        otherwise(this);
        last.LeadTo(later, new CheckEndActions());
        last = next;
        return this;
    }

    /// <summary>The event waits for another time unless the player has seen that one.</summary>
    public EventPlan After(int eventId)
    {
        Then();
        var next = NewStep();
        last.LeadTo(later, new CheckVistrelHistoryFlag { EventId = eventId });
        last.LeadTo(next, new CheckVistrelHistoryFlag { EventId = eventId, CheckPlayVistrel = true });
        last = next;
        return this;
    }

    /// <summary>Nothing more is to be seen when the present step ends like that.</summary>
    public EventPlan EndWhen(params List<Condition> conditions)
    {
        last.Transitions.Insert(0, new Transition { ToNode = end, Conditions = conditions });
        return this;
    }

    /// <summary>Nothing more is to be seen.</summary>
    public void End() => EndWhen(new CheckEndActions());

    public void Write(WorldBuilder world)
    {
        last.LeadTo(end, new CheckEndActions());
        var name = $"{id:D8}";
        world.Add(
            AssetPath.EventData.Of(id),
            new VistrelAsset { Name = name, Root = new StateMachine { Name = name, Nodes = nodes, Variables = variables } });
    }

    State NewStep()
    {
        var step = new State { Name = $"Step{nodes.Count - 2}" };
        nodes.Add(step);
        return step;
    }
}
