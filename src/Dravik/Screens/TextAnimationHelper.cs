using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>
/// Lets texts appear one after the other, whenever its object is switched on, and all vanish together. The object starts switched off.
/// </summary>
public sealed class TextAnimationHelper : BehaviourBase
{
    const double LineTime = 0.5;
    const double ReadingTime = 0.15;

    /// <summary>Seconds from one text to the next.</summary>
    [Stored] public float Speed;

    /// <summary>Seconds for which all of them stay.</summary>
    [Stored] public float Duration;

    /// <summary>In their order. Labels right below them, such as readings, follow each when it has come.</summary>
    [Stored] public List<SceneObject> TextMesheObjects = [];

    TweenSequence? playing;
    bool skippable;

    /// <summary>Shows everything at once and lets it vanish after that time. False when it is vanishing already, or was skipped.</summary>
    public bool Skip(float duration)
    {
        if (playing is null || !skippable)
            return false;
        playing.Kill();
        playing = null;
        foreach (var line in Lines())
        {
            line.Transform.LocalScale = Vector3.One;
            line.Colour = line.Colour.Faded(1);
            foreach (var reading in Readings(line))
                reading.Colour = reading.Colour.Faded(1);
        }

        Vanish(new TweenSequence().On(this), duration, 0.2);
        return true;
    }

    protected override void OnCreated() => Object.Active = false;

    protected override void OnEnabled()
    {
        playing?.Kill();
        playing = new TweenSequence().On(this);
        var time = 0f;
        foreach (var line in Lines())
        {
            line.Transform.LocalScale = new Vector3(2);
            line.Colour = line.Colour.Faded(0);
            playing.Insert(time, line.FadeTo(1, LineTime)).Insert(time, line.Transform.ScaleTo(1, LineTime));
            time += Speed;
            foreach (var reading in Readings(line))
            {
                reading.Colour = reading.Colour.Faded(0);
                playing.Insert(time + LineTime, reading.FadeTo(1, ReadingTime));
            }
        }

        playing.Insert(time + Duration, () => skippable = false);
        Vanish(playing, time + Duration, ReadingTime);
        skippable = true;
    }

    void Vanish(TweenSequence sequence, double time, double readingTime)
    {
        foreach (var line in Lines())
        {
            sequence.Insert(time, line.FadeTo(0, LineTime)).Insert(time, line.Transform.ScaleTo(2, LineTime));
            foreach (var reading in Readings(line))
                sequence.Insert(time, reading.FadeTo(0, readingTime));
        }
    }

    IEnumerable<Label> Lines() => TextMesheObjects.Select(o => o.Get<Label>()).OfType<Label>();

    static IEnumerable<Label> Readings(Label line)
    {
        foreach (var child in line.Transform.Children)
            if (child.Get<Label>() is { } reading)
                yield return reading;
    }
}
