using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Values over time for objects below the one that plays it, found by path; an empty path is that object itself.
/// </summary>
public sealed class Clip : DataAsset
{
    [Stored] readonly List<ClipTrack> tracks = [];
    [Stored] readonly List<ClipEvent> events = [];

    Clip()
    {
    }

    public Clip(string name, float length, bool loops = false)
    {
        Name = name;
        Length = length;
        Loops = loops;
    }

    /// <summary>In seconds.</summary>
    [Stored]
    public float Length { get; private set; }

    /// <summary>Begins anew at its end; others hold their last pose.</summary>
    [Stored]
    public bool Loops { get; private set; }

    internal List<ClipTrack> Tracks => tracks;

    internal List<ClipEvent> Events => events;

    /// <summary>Moves an object within its parent. An axis without a curve stays as it was placed.</summary>
    public Clip Move(string path, Curve? x = null, Curve? y = null, Curve? z = null) =>
        Animate<Transform>(path, nameof(Transform.LocalPosition), x, y, z);

    /// <summary>Turns an object about z; degrees, counter-clockwise.</summary>
    public Clip Turn(string path, Curve angle) => Turn(path, null, null, angle);

    public Clip Turn(string path, Curve? x, Curve? y, Curve? z) => Animate<Transform>(path, nameof(Transform.LocalRotation), x, y, z);

    public Clip Scale(string path, Curve? x = null, Curve? y = null, Curve? z = null) =>
        Animate<Transform>(path, nameof(Transform.LocalScale), x, y, z);

    /// <summary>Switches an object on where the curve is above a half, and off elsewhere.</summary>
    public Clip Show(string path, Curve curve) => Add(new ClipTrack(path, null, nameof(SceneObject.Active), [curve]));

    /// <summary>
    /// Sets a stored field of a component: a number, a switch, or a vector or colour with a curve for each part.
    /// </summary>
    public Clip Animate<T>(string path, string field, params Curve?[] parts) where T : Component =>
        Add(new ClipTrack(path, typeof(T), field, parts));

    /// <summary>Exchanges the sprite that a component shows; each one stays until the next time.</summary>
    public Clip Exchange<T>(string path, string field, params (float Time, Sprite Sprite)[] sprites) where T : Component
    {
        var keys = new (float, float)[sprites.Length];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = (sprites[i].Time, i);
        return Add(new ClipTrack(path, typeof(T), field, [Steps(keys)]) { Sprites = Array.ConvertAll(sprites, s => s.Sprite) });
    }

    /// <summary>Calls a public method on the components of the playing object, after all animators have moved.</summary>
    public Clip Call(float time, string method) => Add(new ClipEvent(time, method, null));

    public Clip Call(float time, string method, int argument) => Add(new ClipEvent(time, method, argument));

    public Clip Call(float time, string method, string argument) => Add(new ClipEvent(time, method, argument));

    /// <summary>A smooth curve through the keys. When its last key repeats the first, it also runs smoothly from end to begin.</summary>
    public static Curve Smooth(params (float Time, float Value)[] keys)
    {
        var closed = keys.Length > 2 && keys[0].Value == keys[^1].Value;
        return new Curve(Array.ConvertAll(keys, k => new CurveKey(k.Time, k.Value)).WithSlopes(closed));
    }

    /// <summary>A curve that holds each value until the next key.</summary>
    public static Curve Steps(params (float Time, float Value)[] keys) =>
        new(Array.ConvertAll(keys, k => new CurveKey(k.Time, k.Value, float.PositiveInfinity, float.PositiveInfinity)));

    Clip Add(ClipTrack track)
    {
        tracks.Add(track);
        return this;
    }

    Clip Add(ClipEvent call)
    {
        var after = events.FindIndex(e => e.Time > call.Time);
        events.Insert(after < 0 ? events.Count : after, call);
        return this;
    }
}
