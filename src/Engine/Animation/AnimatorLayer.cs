using System.Numerics;

namespace Engine;

/// <summary>What an animator plays on one layer of its graph: a state, or two while one fades into the other.</summary>
sealed class AnimatorLayer(Animator animator, int index)
{
    RunningState current = new();
    RunningState next = new();
    Vector4[] source = [];
    bool fromPose;
    double fade;
    double fadeLength;

    /// <summary>Until a cross-fade ends, this is its source.</summary>
    public RunningState Current => current;

    /// <summary>The state that it fades to.</summary>
    public RunningState Next => next;

    public bool InTransition { get; private set; }

    /// <summary>Other clips came since the last pose was written.</summary>
    public bool Swapped { get; set; }

    public void Play(GraphState? state, double time)
    {
        InTransition = false;
        fromPose = false;
        next.Leave();
        current.Enter(state, time, animator);
    }

    /// <summary>A fade that interrupts another, or that follows a change of clips, starts from the pose as it is.</summary>
    public void CrossFade(GraphState state, float share)
    {
        if (share <= 0 || current.State is null)
        {
            Play(state, 0);
            return;
        }

        if (InTransition || Swapped)
        {
            animator.Pose.Save(ref source);
            fromPose = true;
        }

        InTransition = true;
        fade = 0;
        fadeLength = share * current.Length;
        next.Enter(state, 0, animator);
    }

    /// <summary>Finds its states in another graph, or begins anew where that lacks them.</summary>
    public void Adopt(GraphLayer graph)
    {
        if (current.State is null || graph.Find(current.State.Id) is not { } same)
        {
            Play(graph.Default, 0);
            return;
        }

        current.MoveTo(same);
        if (!InTransition)
            return;
        if (graph.Find(next.State!.Id) is { } sameNext)
            next.MoveTo(sameNext);
        else
            EndFade(current);
    }

    public void Resolve()
    {
        Swapped |= current.Resolve(animator);
        if (InTransition)
            next.Resolve(animator);
    }

    public void Advance(double seconds, GraphLayer graph)
    {
        current.Advance(seconds, animator);
        if (!InTransition)
        {
            Follow(graph);
        }
        else
        {
            next.Advance(seconds, animator);
            fade += seconds;
            if (fade >= fadeLength - 1e-6)
                EndFade(next);
        }

        current.TellBehaviours(animator, index);
        if (InTransition)
            next.TellBehaviours(animator, index);
    }

    public void Mix(Pose pose)
    {
        pose.BeginLayer();
        if (fromPose)
            pose.Restore(source);
        else
            current.Mix(pose, 1);
        if (InTransition)
            next.Mix(pose, (float)(fade / fadeLength));
        Swapped = false;
    }

    void EndFade(RunningState remains)
    {
        if (ReferenceEquals(remains, next))
            (current, next) = (next, current);
        next.Leave();
        InTransition = false;
        fromPose = false;
    }

    /// <summary>Takes the first open way on.</summary>
    void Follow(GraphLayer graph)
    {
        if (current.State is not { } state)
            return;
        foreach (var way in graph.Anywhere)
            if (way.StateId != state.Id && way.Take(animator, current.Time))
            {
                Go(way, graph);
                return;
            }

        foreach (var way in state.Transitions)
            if (way.Take(animator, current.Time))
            {
                Go(way, graph);
                return;
            }
    }

    void Go(GraphTransition way, GraphLayer graph)
    {
        if (graph.Find(way.StateId) is { } state)
            CrossFade(state, way.Share);
        else
            Log.Error($"{animator}: a way leads to a state that its graph doesn't have.");
    }
}
