using System;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// The states of a human's body. The game starts blows, jumps, hits and the like by name. Standing, walking, running, crouching and
/// falling come by themselves from what it tells about the character, and everything leads back there.
/// </summary>
static class HumanGraph
{
    /// <summary>Units a second: whoever steps off a kerb doesn't fall yet.</summary>
    const float Falling = -4;

    /// <summary>Units a second, up or down.</summary>
    const float Climbing = 0.5f;

    static readonly (string Name, float From, float To)[] Moving = [("Idle", -1, 0.25f), ("Walk", 0.25f, 0.75f), ("Run", 0.75f, 2)];

    /// <summary>How to stand, by the number that the game gives.</summary>
    static readonly string[] Standing = ["Idle", "IdlePinch", "IdlePhone"];

    public static StateGraph Build()
    {
        var graph = new StateGraph("human").Number("MoveRate").Number("VelocityY").Number("StayType").Switch("IsEndAction", true)
            .Switch("IsGround", true).Switch("hitWall").Switch("IsCrouching").Switch("IsGripRope").Switch("IsGuard").Switch("IsOutGround");
        foreach (var name in (string[])[.. Standing, "Walk", "Run"])
        {
            var state = Add(name);
            state.To("Climb", 0.05f).When("IsGripRope");
            state.To("Crouch", 0.05f).When("IsCrouching");
            Drop(state);
            if (!Standing.Contains(name))
                Settle(state, 0.1f, _ => { });
            else
                Stay(state);
        }

        var rise = Add("JumpRise");
        rise.To("Climb").When("IsGripRope");
        rise.To("JumpFall", 0.3f).Unless("IsGround").Below("VelocityY", 0);
        Settle(rise, 0.2f, way => way.When("IsGround").After(0.4f));
        var fall = Add("JumpFall");
        fall.To("Climb").When("IsGripRope");
        Settle(fall, 0.2f, way => way.When("IsGround"));
        var climb = Add("Climb");
        climb.To("Hang", 0.15f).When("IsGripRope").Above("VelocityY", -Climbing).Below("VelocityY", Climbing);
        climb.To("JumpRise", 0.1f).Unless("IsGripRope").Above("VelocityY", Climbing);        // a hop onto a wall
        Settle(climb, 0.1f, way => way.Unless("IsGripRope").Below("VelocityY", Climbing));
        var hang = Add("Hang");
        hang.To("Climb", 0.05f).Above("VelocityY", Climbing);
        hang.To("Climb", 0.05f).Below("VelocityY", -Climbing);
        Settle(hang, 0.1f, way => way.Unless("IsGripRope"));
        var crouch = Add("Crouch");
        Drop(crouch);
        Settle(crouch, 0.1f, way => way.Unless("IsCrouching").When("IsGround"));
        var crouchWalk = Add("CrouchWalk");
        crouchWalk.To("Crouch", 0.1f).When("IsCrouching").Below("MoveRate", 0.25f);
        Settle(crouchWalk, 0.1f, way => way.Unless("IsCrouching").After(0.1f));

        var action = Add("Action", "ActionBase");
        action.To("JumpFall", 0.1f).When("IsEndAction").Unless("IsGround");
        Settle(action, 0.1f, way => way.When("IsEndAction"));
        Settle(Add("Unbalance"), 0.1f, way => way.When("IsEndAction").After(0.05f));
        foreach (var name in (string[])["Damaged", "GetUp", "Roll", "FrameIn"])
            Settle(Add(name), 0.1f, way => way.After(1));
        Add("FishingCast").To("FishingIdle", 0.2f).After(1);
        foreach (var name in (string[])["Charge", "Dead", "FrameOut", "FishingIdle", "FishingRoll", "FishingAccident", "FishingCatch"])
            Add(name);
        return graph;

        GraphState Add(string name, string? slot = null) => graph.State(name, slot).With(new ActivateSyncClip());

        static void Drop(GraphState state) => state.To("JumpFall", 0.1f).Unless("IsGround").Below("VelocityY", Falling);
    }

    /// <summary>For people on screens, who come, stand, show something off and go.</summary>
    public static StateGraph BuildForScreens()
    {
        var graph = new StateGraph("actor").Number("MoveRate").Switch("IsEndAction", true);
        Add("Idle");
        Add("FrameIn").To("Idle", 0.1f).After(1);
        Add("FrameOut");
        Add("Stance");
        Add("Action", "ActionBase").To("Idle", 0.1f).When("IsEndAction");
        Add("Equip01").To("Equip02", 0.05f).After(1);
        Add("Equip02");
        Add("Equip03").To("Idle", 0.1f).After(1);
        return graph;

        GraphState Add(string name, string? slot = null) => graph.State(name, slot).With(new ActivateSyncClip());
    }

    /// <summary>Leads away from standing, or to another way to stand.</summary>
    static void Stay(GraphState state)
    {
        foreach (var (name, from, to) in Moving[1..])
            state.To(name, 0.1f).Above("MoveRate", from).Below("MoveRate", to);
        foreach (var (number, name) in Standing.Index())
            if (name != state.Name)
                state.To(name, 0.12f).Above("StayType", number - 0.5f).Below("StayType", number + 0.5f);
    }

    /// <summary>Leads to standing, walking or running, whichever it is.</summary>
    static void Settle(GraphState state, float share, Action<GraphTransition> when)
    {
        foreach (var (name, from, to) in Moving)
            if (name != state.Name)
                when(state.To(name, share).Above("MoveRate", from).Below("MoveRate", to));
    }
}
