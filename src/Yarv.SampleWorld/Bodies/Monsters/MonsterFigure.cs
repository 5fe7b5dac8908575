using System;
using System.Collections.Generic;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A monster's body cut from card, and how it moves: a clip for each state, and its attacks.</summary>
public abstract class MonsterFigure
{
    protected const string Muzzle = "ShotPoint";

    readonly FigureBone[] points;

    /// <param name="muzzleX">Where shots leave it, in the drawing.</param>
    /// <param name="points">Others that the game knows by name.</param>
    private protected MonsterFigure(int id, float muzzleX, float muzzleY, params FigureBone[] points) =>
        (Id, ShotPoint, this.points) = (id, new(muzzleX, muzzleY), points);

    /// <summary>The number by which it goes.</summary>
    public int Id { get; }

    public abstract IEnumerable<Clip> States { get; }

    /// <summary>For timelines.</summary>
    public abstract IEnumerable<Clip> Attacks { get; }

    /// <summary>What the monster's attack does.</summary>
    internal abstract Timeline Attack { get; }

    /// <summary>The same for those that have several.</summary>
    /// <param name="place">Of the skill among the monster's.</param>
    internal virtual Timeline AttackAt(int place) => Attack;

    /// <summary>What else a clip shows or hides.</summary>
    internal virtual ClipWithHierarchyVisible.Pair[] PartsIn(string clip) => [];

    private protected SKPoint ShotPoint { get; }

    /// <summary>Cut when it is first asked for: the drawing is found only after all kinds are there.</summary>
    private protected MonsterBody Body => field ??= new(Id, ShotPoint, points);

    /// <param name="painter">Paints the sheet, or keeps it from an earlier build.</param>
    public virtual Figure Build(ClipTable? clips = null, Func<string, Func<Texture>, Texture>? painter = null) => Body.Build(clips, painter);

    /// <summary>The same body with the sign of strong ones.</summary>
    internal virtual Texture PaintStrong() => Body.Paint(true);

    private protected Acting Act(string clip, float length, bool loops = false) => Body.Act(clip, length, loops);

    /// <summary>Starts back from a blow and comes to itself.</summary>
    protected Clip Damaged(string hurt, string name = "Damaged") => Act(name, 0.4f).At(0, hurt).At(0.06f, $"{hurt}; all x-14 y-8 r-14").At(0.24f, hurt).At(0.4f).Clip;

    /// <summary>Is thrown up, lands on its back, and shrinks to the thing that it was.</summary>
    /// <param name="height">From its back to the middle line of what lies on the ground then.</param>
    /// <param name="turn">Long bodies end upside down, at 180.</param>
    protected Clip Dead(string hurt, float height, float turn = 92, string name = "Dead")
    {
        var down = $"{hurt}; all x-26 y{-height} r{-turn}";
        return Act(name, 1)
            .At(0, hurt).At(0.16f, $"{hurt}; all x-12 y{-height - 30} r{-turn * 0.4f}").At(0.36f, down)
            .At(0.44f, $"{hurt}; all x-28 y{-height - 12} r{8 - turn}").At(0.52f, down).Hold(0.8f)
            .At(0.86f, $"{down} w1.15 h1.15").At(1, $"{hurt}; all x-26 y-10 r{-turn} w.05 h.05").Clip;
    }
}
