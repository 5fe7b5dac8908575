using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// The values that clips have taken hold of below one object. Whatever the playing clips leave out goes back to what it was before any clip
/// touched it.
/// </summary>
sealed class Pose(SceneObject root)
{
    static Vector4[] other = [];

    readonly List<PoseTarget> targets = [];
    readonly Dictionary<Clip, BoundClip> clips = [];
    readonly Dictionary<(string, string?, string), int> places = [];
    Vector4[] rest = [];
    Vector4[] values = [];
    Vector4[] under = [];

    /// <summary>Looks up what the clip moves, once.</summary>
    public BoundClip Bind(Clip clip)
    {
        if (clips.TryGetValue(clip, out var known))
            return known;
        List<BoundTrack> tracks = [];
        foreach (var track in clip.Tracks)
            if (Place(track) is var place and >= 0)
                tracks.Add(new BoundTrack(place, track, targets[place].Take(track, rest[place]), targets[place].Mixing));
        return clips[clip] = new BoundClip(clip, [.. tracks]);
    }

    /// <summary>Starts from the object at rest.</summary>
    public void Begin() => rest.CopyTo(values, 0);

    /// <summary>Puts another layer of clips over what is there.</summary>
    public void BeginLayer() => values.CopyTo(under, 0);

    /// <summary>Moves the values towards a clip's; a share of 1 replaces them. No clip stands for what lies under the layer.</summary>
    public void Mix(BoundClip? clip, double time, float share)
    {
        if (share <= 0)
            return;
        var into = share < 1 ? other : values;
        under.CopyTo(into, 0);
        clip?.Sample(time, into);
        if (share >= 1)
            return;
        for (var i = 0; i < targets.Count; i++)
            values[i] = Mix(values[i], into[i], share, targets[i].Mixing);
    }

    public void Write()
    {
        for (var i = 0; i < targets.Count; i++)
            if (!targets[i].Gone)
                targets[i].Write(values[i]);
    }

    /// <summary>Undoes what clips have done to the objects.</summary>
    public void Rest()
    {
        Begin();
        Write();
    }

    /// <summary>Keeps the last pose, to come back to it with <see cref="Restore"/>.</summary>
    public void Save(ref Vector4[] into)
    {
        if (into.Length != values.Length)
            into = new Vector4[values.Length];
        values.CopyTo(into, 0);
    }

    public void Restore(Vector4[] saved) => saved.CopyTo(values, 0);

    static Vector4 Mix(Vector4 from, Vector4 to, float share, Mixing mixing) => mixing switch
    {
        Mixing.Turn => Quaternion.Lerp(from.AsQuaternion(), to.AsQuaternion(), share).AsVector4(),
        Mixing.Step => share < 0.5f ? from : to,
        _ => Vector4.Lerp(from, to, share),
    };

    int Place(ClipTrack track)
    {
        var key = (track.Path, track.Component, track.Member);
        if (places.TryGetValue(key, out var place))
            return place;
        var owner = track.Path.Length == 0 ? root : root.Find(track.Path);
        if (owner == null || PoseTarget.Of(owner, track) is not { } target)
            return places[key] = -1;
        place = targets.Count;
        targets.Add(target);
        if (rest.Length < targets.Count)
            Grow(Math.Max(16, rest.Length * 2));
        values[place] = rest[place] = target.Read();
        return places[key] = place;
    }

    void Grow(int size)
    {
        Array.Resize(ref rest, size);
        Array.Resize(ref values, size);
        under = new Vector4[size];
        if (other.Length < size)
            other = new Vector4[size];
    }
}
