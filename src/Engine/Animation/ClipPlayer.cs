using System;

namespace Engine;

/// <summary>Plays clips by name, one at a time and without a graph.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    Pose? pose;
    BoundClip? playing;
    double time;
    bool starts;

    /// <summary>The first one is played when no name is given.</summary>
    [Stored]
    public Clip[] Clips { get; set; } = [];

    /// <summary>Begins with the first clip whenever its object is shown.</summary>
    [Stored]
    public bool PlaysOnEnable { get; set; } = true;

    [Stored]
    public float Speed { get; set; } = 1;

    /// <summary>In lengths of the clip. Setting it jumps there; calls in between are left out.</summary>
    public float Time
    {
        get => (float)time;
        set
        {
            time = value;
            starts = true;
            Write();
        }
    }

    /// <summary>Starts a clip; false when it isn't there.</summary>
    public bool Play(string? name = null, float time = 0)
    {
        var clip = name is null ? Clips.Length > 0 ? Clips[0] : null : Array.Find(Clips, c => c.Name == name);
        if (clip is null)
        {
            Log.Warning($"{this} has no clip '{name}'.");
            return false;
        }

        playing = (pose ??= new Pose(Object)).Bind(clip);
        Time = time;
        return true;
    }

    /// <summary>Whether the clip runs and has not come to its end; without a name, whether any does.</summary>
    public bool Playing(string? name = null) =>
        playing is { Clip: var clip } && (name is null || clip.Name == name) && (clip.Loops || time < 1);

    public void Rewind() => Time = 0;

    void IAnimated.Advance()
    {
        if (playing is null)
            return;
        var clip = playing.Clip;
        var before = time;
        time += clip.Length > 0 ? Clock.Delta * Speed / clip.Length : 1;
        Animators.Collect(Object, clip, before, time, starts);
        starts = false;
        Write();
    }

    protected override void OnEnabled()
    {
        Animators.Add(this);
        if (PlaysOnEnable && Clips.Length > 0)
            Play();
    }

    protected override void OnDisabled() => Animators.Remove(this);

    void Write()
    {
        if (playing is null)
            return;
        pose!.Begin();
        pose.BeginLayer();
        pose.Mix(playing, time, 1);
        pose.Write();
    }
}
