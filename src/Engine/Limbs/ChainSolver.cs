/*
 * Solves a chain of joints by moving points first and turning bones afterwards. Solve works in the
 * space of the first joint's parent: Measure puts the joints back and reads points and lengths,
 * Stretch or Reach shifts the points, and Apply aims each bone along them. The arrays carry the
 * result from step to step, so the order is fixed. Without a target, a goal or at least two
 * joints, nothing is touched.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Bends any number of joints, each below the one before, so that the last one reaches the target.</summary>
public sealed class ChainSolver : Solver
{
    /// <summary>
    /// Ends the search where no pose fits: bones of 3 and 1 cannot reach a goal 1 away from the
    /// root, as they fold to 2 at best.
    /// </summary>
    const int Rounds = 12;

    [Stored] readonly List<ChainBone> bones = [];

    /// <summary>
    /// One point per joint, and one length less, for the bones between them.
    /// </summary>
    Vector3[] places = [];
    float[] lengths = [];

    public IReadOnlyList<ChainBone> Bones => bones;

    /// <summary>Appends a joint; it has to lie below the last one.</summary>
    public ChainBone Add(Transform transform)
    {
        var bone = new ChainBone(transform);
        bones.Add(bone);
        return bone;
    }

    internal override void Solve()
    {
        if (Target == null || bones.Count < 2)
            return;
        var space = bones[0].Transform.Parent;
        if (!TryGetGoal(space, out var goal))
            return;
        Measure(space);
        if (Vector3.Distance(goal, places[0]) >= Sum(lengths))
            Stretch(goal);
        else
            Reach(goal);
        Apply(space);
    }

    void Measure(Transform? space)
    {
        if (places.Length != bones.Count)
        {
            places = new Vector3[bones.Count];
            lengths = new float[bones.Count - 1];
        }

        // All joints go back before any is measured, since moving one also moves those below it.
        foreach (var bone in bones)
            bone.Transform.LocalPosition = bone.DefaultPosition;
        for (var i = 0; i < places.Length; i++)
            places[i] = PlaceIn(space, bones[i].Transform);
        for (var i = 0; i < lengths.Length; i++)
            lengths[i] = Vector3.Distance(places[i], places[i + 1]);
    }

    void Stretch(Vector3 goal)
    {
        var way = Vector3.Normalize(goal - places[0]);
        for (var i = 0; i < lengths.Length; i++)
            places[i + 1] = places[i] + way * lengths[i];
    }

    /// <summary>Pulls the chain to the goal from its end, then back to its root, until both fit.</summary>
    void Reach(Vector3 goal)
    {
        var root = places[0];
        // A thousandth of the chain's length is close enough, so the tolerance grows with the
        // limb.
        var near = Sum(lengths) * 0.001f;
        for (var round = 0; round < Rounds && Vector3.Distance(places[^1], goal) > near; round++)
        {
            places[^1] = goal;
            for (var i = lengths.Length - 1; i >= 0; i--)
                places[i] = Pull(places[i], places[i + 1], lengths[i]);
            // The first pass has dragged the root away. Pinning it and going forward last keeps
            // root and lengths right, so that only the end can miss the goal.
            places[0] = root;
            for (var i = 0; i < lengths.Length; i++)
                places[i + 1] = Pull(places[i + 1], places[i], lengths[i]);
        }
    }

    void Apply(Transform? space)
    {
        // From root to tip, since each turn carries the joints below along; their places are
        // therefore read anew for each bone. The last joint has nothing to aim at and only gets
        // its position.
        for (var i = 0; i < bones.Count; i++)
        {
            bones[i].Position = space is null ? places[i] : space.Point(places[i]);
            if (i < lengths.Length)
                Aim(space, bones[i].Transform,
                    PlaceIn(space, bones[i + 1].Transform) - PlaceIn(space, bones[i].Transform), places[i + 1] - places[i]);
        }
    }

    /// <summary>
    /// Keeps the direction and corrects the distance: a point 4 away with length 1 is scaled by
    /// 0.25. Points that coincide have no direction, so the x axis stands in.
    /// </summary>
    static Vector3 Pull(Vector3 point, Vector3 towards, float length)
    {
        var way = point - towards;
        var distance = way.Length();
        return distance == 0 ? towards + new Vector3(length, 0, 0) : towards + way * (length / distance);
    }

    static float Sum(ReadOnlySpan<float> values)
    {
        var sum = 0f;
        foreach (var value in values)
            sum += value;
        return sum;
    }
}
