/*
 * Plays one state of a graph by keeping its bound clips, its time and the blend between two
 * neighbouring clips. Enter and Resolve fill the motions, and Weigh then derives from them the
 * pair, its share and the length that Advance and Mix use. MoveTo swaps only the state, so the
 * motions stay those of the old graph until Resolve runs.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A state in play: its clips and how far they have come.</summary>
sealed class RunningState
{
    /// <summary>
    /// Parallel to the state's motions, with null where the animator has no clip for one.
    /// </summary>
    readonly List<BoundClip?> motions = [];
    /// <summary>
    /// Packed from the front, so slot 0 can hold the right neighbour when the left has no clip or
    /// no weight.
    /// </summary>
    readonly Clip[] shown = new Clip[2];
    int shownCount;
    int left;
    float share;
    /// <summary>
    /// Set by Enter and used up by the first Advance; entered is separate because TellBehaviours
    /// uses it up.
    /// </summary>
    bool starts;
    bool entered;

    public GraphState? State { get; private set; }

    /// <summary>In lengths.</summary>
    public double Time { get; private set; }

    public float Length { get; private set; }

    public bool Loops => shownCount > 0 && shown[0].Loops;

    /// <summary>The clips that have a part in the pose.</summary>
    public ReadOnlySpan<Clip> Clips => shown.AsSpan(0, shownCount);

    public StateInfo Info => State is null ? default : new StateInfo(State.Id, (float)Time, Length, Loops);

    public void Enter(GraphState? state, double time, Animator animator)
    {
        State = state;
        Time = time;
        starts = true;
        entered = true;
        Resolve(animator);
    }

    /// <summary>Stays where it is in the same state of another graph.</summary>
    public void MoveTo(GraphState state) => State = state;

    public void Leave()
    {
        State = null;
        motions.Clear();
        shownCount = 0;
    }

    /// <summary>Takes the clips that the animator's table has now; true when others came.</summary>
    public bool Resolve(Animator animator)
    {
        var changed = false;
        var count = State?.Motions.Count ?? 0;
        for (var i = 0; i < count; i++)
        {
            var clip = animator.Bind(State!.Motions[i]);
            if (i == motions.Count)
                motions.Add(null);
            // Compares clips and not bindings, so a new binding of the same clip is no change.
            changed |= !ReferenceEquals(motions[i]?.Clip, clip?.Clip);
            motions[i] = clip;
        }

        motions.RemoveRange(count, motions.Count - count);
        Weigh(animator);
        return changed;
    }

    public void Advance(double seconds, Animator animator)
    {
        // The blend value may have moved since the last call, and the length depends on it.
        Weigh(animator);
        var before = Time;
        // Weigh leaves the length above zero, so the division holds. In a state of 2 seconds, 0.5
        // seconds add 0.25.
        Time += seconds / Length;
        for (var i = 0; i < shownCount; i++)
            Animators.Collect(animator.Object, shown[i], before, Time, starts);
        starts = false;
    }

    public void TellBehaviours(Animator animator, int layer)
    {
        if (State is not { Behaviours: { Count: > 0 } behaviours })
            return;
        // Cleared before the callbacks, so that an Enter made inside one of them isn't lost.
        var isNew = entered;
        entered = false;
        for (var i = 0; i < behaviours.Count; i++)
        {
            if (isNew)
                behaviours[i].OnEnter(animator, layer);
            behaviours[i].OnUpdate(animator, layer, (float)Time);
        }
    }

    /// <summary>Mixes its one or two clips into the pose, so that both together have the share.</summary>
    public void Mix(Pose pose, float whole)
    {
        if (motions.Count == 0)
        {
            pose.Mix(null, 0, whole);
            return;
        }

        var second = whole * share;
        // The second mix covers part of the first, so the first gets more to make up for it. With
        // whole 0.8 and share 0.5, second is 0.4 and the first gets 0.4 / 0.6 = 0.67, of which 0.4
        // remains. At second = 1 nothing of it would remain, and the division is avoided.
        pose.Mix(motions[left], Time, second < 1 ? (whole - second) / (1 - second) : 0);
        if (second > 0)
            pose.Mix(motions[left + 1], Time, second);
    }

    /// <summary>Finds the two neighbours that the blend lies between.</summary>
    void Weigh(Animator animator)
    {
        left = 0;
        share = 0;
        if (motions.Count > 1)
        {
            var value = animator.Get(State!.BlendId);
            var all = State.Motions;
            // Needs ascending thresholds and stops at the last pair. For thresholds 0, 1, 3 and
            // value 2, left is 1 and share 0.5; values beyond the ends are clamped.
            while (left < all.Count - 2 && value >= all[left + 1].At)
                left++;
            var (low, high) = (all[left].At, all[left + 1].At);
            share = high > low ? Math.Clamp((value - low) / (high - low), 0, 1) : 0;
        }

        shownCount = 0;
        Length = 0;
        if (motions.Count > 0)
            Show(motions[left], 1 - share);
        if (share > 0)
            Show(motions[left + 1], share);
        // Without clips, or with clips of no length, one second stands in, because Advance divides
        // by it.
        if (Length <= 0)
            Length = 1;
    }

    void Show(BoundClip? motion, float weight)
    {
        if (motion is null || weight <= 0)
            return;
        shown[shownCount++] = motion.Clip;
        Length += motion.Clip.Length * weight;
    }
}
