using Engine;

namespace Yarv.SampleWorld;

/// <summary>The states of a monster's body. It stands and walks by itself, and comes back to that after all that the game starts by name.</summary>
static class MonsterGraph
{
    public static StateGraph Build()
    {
        var graph = Begin();
        Move(graph, "Idle", "Walk");
        graph.State("Damaged").To("Idle", 0.1f).After(1);
        graph.State("IsGuard", "Guard").To("Idle", 0.2f).Unless("IsGuard").After(0.2f);
        graph.State("Dead");
        return Finish(graph);
    }

    /// <summary>For bosses, which look at whom they fight, and for their parts.</summary>
    public static StateGraph BuildWatching()
    {
        var graph = Begin();
        Add("Appear").To("Idle", 0.1f).After(1);
        Add("Idle");
        Add("TargetRight");
        Add("TargetLeft");
        Add("Target", "Appear").To("Idle", 0.1f).After(1);
        Add("Damaged").To("Idle", 0.1f).After(1);
        Add("StanMode", "Damaged").To("Idle", 0.1f).After(1);
        Add("Dead");
        Add("DeadUnder", "Dead");
        Add("Return", "Idle").To("Idle", 0.1f).After(1);
        Add("Charge");
        Add("Action", "ActionBase").To("Idle", 0.1f).When("IsEndAction");
        return graph;

        GraphState Add(string name, string? slot = null) => graph.State(name, slot).With(new ActivateSyncClip());
    }

    /// <summary>For one that comes out of the ground and hides in it.</summary>
    public static StateGraph BuildHiding()
    {
        var graph = Begin();
        foreach (var outside in Move(graph, "Idle", "Walk"))
            outside.To("Under", 0.15f).Unless("IsOutGround");
        foreach (var inside in Move(graph, "Under", "UnderWalk"))
            inside.To("Idle", 0.15f).When("IsOutGround");
        graph.State("DamageOut").To("Idle", 0.1f).After(1);
        graph.State("DamageUnder").To("Under", 0.1f).After(1);
        graph.State("DeadOut");
        graph.State("DeadUnder");
        return Finish(graph);
    }

    /// <summary>For one that moves behind a guard, and is helpless when that is crushed.</summary>
    public static StateGraph BuildGuarding()
    {
        var graph = Begin();
        foreach (var open in Move(graph, "Idle", "Walk"))
        {
            open.To("Broken", 0.1f).When("IsGuardCrush");
            open.To("Guard", 0.1f).When("IsGuard");
        }

        foreach (var guarded in Move(graph, "Guard", "GuardWalk"))
            guarded.To("Idle", 0.1f).Unless("IsGuard");
        graph.State("Broken").To("Idle", 0.2f).Unless("IsGuardCrush");
        graph.State("Damaged").To("Idle", 0.1f).After(1);
        graph.State("Dead");
        return Finish(graph);
    }

    /// <summary>For one that is a ball in the air.</summary>
    public static StateGraph BuildBouncing()
    {
        var graph = Begin();
        foreach (var standing in Move(graph, "Idle", "Walk"))
            standing.To("Ball", 0.1f).Unless("IsGround");
        graph.State("Ball").To("Idle", 0.1f).When("IsGround");
        graph.State("Damaged").To("Idle", 0.1f).After(1);
        graph.State("Dead");
        return Finish(graph);
    }

    static StateGraph Begin() => new StateGraph("monster").Number("MoveRate").Number("VelocityY").Switch("IsEndAction", true).Switch("IsGround", true)
        .Switch("hitWall").Switch("IsGuard").Switch("IsGuardCrush").Switch("IsOutGround");

    /// <summary>Both states, to lead on from.</summary>
    static GraphState[] Move(StateGraph graph, string standing, string walking)
    {
        var (stand, walk) = (graph.State(standing), graph.State(walking));
        stand.To(walking, 0.1f).Above("MoveRate", 0.25f);
        walk.To(standing, 0.15f).Below("MoveRate", 0.25f);
        return [stand, walk];
    }

    static StateGraph Finish(StateGraph graph)
    {
        graph.State("Action", "ActionBase").To("Idle", 0.1f).When("IsEndAction");
        graph.State("Climb", "Walk").To("Idle", 0.1f).After(1);
        graph.State("Charge", "Guard");
        return graph;
    }
}
