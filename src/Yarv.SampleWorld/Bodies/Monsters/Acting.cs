using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Writes a monster's clip as a few poses at their moments; the game glides from one to the next.
/// <para>
/// A pose names parts and what becomes of them, in the directions of the drawing: <c>"all x-14 y-9 r28; pin y10; body w1.1 h.84; +tell"</c>
/// shifts the whole figure by (−14, −9) and turns it clockwise by 28 degrees, pushes the pin down, squashes the body, and shows the parts
/// whose names end in <c>_tell</c>. The last word on a part counts.
/// </para>
/// </summary>
sealed class Acting(MonsterBody body, string name, float length, bool loops)
{
    const string Everything = "all";

    readonly List<(float Time, string Pose)> keys = [];

    public Clip Clip => Write();

    public Acting At(float time, string pose = "")
    {
        keys.Add((time, pose));
        return this;
    }

    /// <summary>The last pose stands until then.</summary>
    public Acting Hold(float until) => At(until, keys[^1].Pose);

    Clip Write()
    {
        if (loops && keys[^1].Time < length)
            At(length, keys[0].Pose);
        var clip = new Clip(name, length, loops);
        var poses = keys.ConvertAll(key => (key.Time, Changes: Read(key.Pose)));
        foreach (var part in poses.SelectMany(pose => pose.Changes.Keys).Distinct())
            Write(clip, part, poses.ConvertAll(pose => (pose.Time, pose.Changes.GetValueOrDefault(part, Rest(part)))));
        return clip;
    }

    void Write(Clip clip, string part, List<(float Time, Change Change)> row)
    {
        var bone = body.Bone(part == Everything ? "" : part);
        var (rest, size) = (FigureBuilder.Place(body.Offset(bone)), Rest(part).Wide);
        if (row.Exists(key => key.Change.Turn != 0))
            clip.Turn(bone.Path, Curve(row, change => -change.Turn));
        if (row.Exists(key => key.Change.X != 0 || key.Change.Y != 0))
            clip.Move(bone.Path, Curve(row, change => rest.X + change.X / FigureBuilder.Unit), Curve(row, change => rest.Y - change.Y / FigureBuilder.Unit));
        if (row.Exists(key => key.Change.Wide != size || key.Change.High != size))
            clip.Scale(bone.Path, Curve(row, change => change.Wide, IsExchanged(part)), Curve(row, change => change.High, IsExchanged(part)));
    }

    static Curve Curve(List<(float Time, Change Change)> row, Func<Change, float> value, bool isExchanged = false)
    {
        (float, float)[] keys = [.. row.Select(key => (key.Time, value(key.Change)))];
        return isExchanged ? Clip.Steps(keys) : Clip.Smooth(keys);
    }

    /// <summary>Faces change from one frame to the next; what only comes along grows.</summary>
    bool IsExchanged(string part) => body.Parts.Any(p => p.InPlaceOf.Length > 0 && (p.Name == part || p.InPlaceOf == part));

    Change Rest(string part) => part != Everything && body.Parts.Single(p => p.Name == part).IsAlternative ? Change.Hidden : Change.None;

    Dictionary<string, Change> Read(string pose)
    {
        var changes = new Dictionary<string, Change>();
        foreach (var item in pose.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (item[0] == '+')
                Exchange(changes, item[1..]);
            else
            {
                var words = item.Split(' ');
                changes[words[0]] = words[1..].Aggregate(Change.None, (change, word) => change.With(word));
            }

        return changes;
    }

    void Exchange(Dictionary<string, Change> changes, string variant)
    {
        var shown = body.Parts.Where(part => part.Name.EndsWith($"_{variant}")).ToArray();
        if (shown.Length == 0)
            throw new ArgumentException($"The clip {name} shows '{variant}', but no part's name ends so.");
        foreach (var part in shown)
        {
            changes.TryAdd(part.Name, Change.None);
            if (part.InPlaceOf.Length > 0)
                changes[part.InPlaceOf] = Change.Hidden;
        }
    }

    /// <summary>Degrees clockwise, units of the drawing to the right and down, and factors.</summary>
    readonly record struct Change(float Turn, float X, float Y, float Wide, float High)
    {
        public static readonly Change None = new(0, 0, 0, 1, 1);
        public static readonly Change Hidden = None with { Wide = 0, High = 0 };

        public Change With(string word)
        {
            var value = float.Parse(word.AsSpan(1));
            return word[0] switch
            {
                'r' => this with { Turn = value },
                'x' => this with { X = value },
                'y' => this with { Y = value },
                'w' => this with { Wide = value },
                'h' => this with { High = value },
                _ => throw new ArgumentException($"A pose can't '{word}': it knows r, x, y, w and h."),
            };
        }
    }
}
