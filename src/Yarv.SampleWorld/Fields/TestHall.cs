using System.Collections.Generic;
using System.Linq;
using System.Text;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// A long corridor in which every kind of thing stands, one after the other, to be walked through and tried. Nobody gets there by playing; a
/// new player can begin there. A gallery leads past what blocks the way, with steps up to it in each bay. At its end is a hall that shuts
/// round whoever comes in: unlike those of dungeons, friends are there, too.
/// </summary>
static class TestHall
{
    const int Bay = 14;
    const int Entry = 8;
    const int Gallery = 9;
    const int FightHall = 22;

    /// <summary>Of the last hall's blinds.</summary>
    const int FightNumber = 50;

    /// <summary>Letters that no plan uses.</summary>
    const char FirstLetter = '\uE000';

    /// <summary>Those that would only stand there without parameters. All others are as their kind says.</summary>
    static readonly Dictionary<Thing, PlacedThing> AtWork = new()
    {
        [Ropes.Rope] = Ropes.Hanging(Gallery - 2),
        [Springs.Spring] = Springs.Throwing(5),
        [Platforms.Ruler] = Platforms.Travelling(FloorMoveType.Line, 2, 1, default, new(3, 1), new(3, 4)) with { Offset = new(-2, 0.5f) },
        [Platforms.Lift] = Platforms.Riding(Platforms.Lift, 2, 1, default, new(0, 4)) with { Offset = new(0, 0.3f) },
        [Platforms.Book] = Platforms.Riding(Platforms.Book, 2, 1, default, new(4, 0)) with { Offset = new(-2, 1.5f) },
        [Platforms.RoundBook] =
            Platforms.Riding(Platforms.RoundBook, 2, 0.5f, default, new(4, 0), new(4, 3), new(0, 3)) with { Offset = new(-2, 1.5f) },
        [Platforms.Trap] = Platforms.Giving(1) with { Offset = new(0, 2) },
        [Platforms.Note] = Platforms.Vanishing(3, 2) with { Offset = new(0, 2) },
        [Surfaces.Belt] = Surfaces.Pushing(-2),
        [Surfaces.Gloss] = Surfaces.Slipping(0.5f),
        [Surfaces.Pool] = Surfaces.Water(4, new(0, 0.6f)),
        [Barriers.Needle] = Barriers.Turning(5, 20) with { Offset = new(0, 3) },
        [Barriers.Flap] = Barriers.Opening(toLeft: false),
        [Barriers.Wall] = Barriers.Unseen(new(1, 2)),
    };

    public static int Width => FightPlace + FightHall;

    static int FightPlace => Entry + Bay * ThingCast.All.Count;

    public static Fields.Field Field { get; } =
        new(Fields.TestHall, Fields.Plain, "ためしの廊下", 0, Width, 40, Environment.Mine) { Location = 14, Look = 3, Paper = GroundPaper.Store };

    public static FieldPlan Plan
    {
        get
        {
            var rows = Enumerable.Range(0, Gallery + 1).Select(_ => new StringBuilder(new string(' ', Width))).ToArray();
            rows[0][Entry / 2] = '@';
            foreach (var (i, kind) in ThingCast.All.Index())
                Furnish(rows, Entry + Bay * i, (char)(FirstLetter + i), isHanging: kind == Ropes.Rope);
            foreach (var (i, letter) in "   [  1  A  1   ]".Index())
                rows[0][FightPlace + i] = letter;
            var plan = new FieldPlan(Field, string.Join('\n', [.. rows.Reverse(), new string('#', Width)])) { Scenery = LostStoreScenery.Layers };
            foreach (var (i, kind) in ThingCast.All.Index())
                plan.Things.Add((char)(FirstLetter + i), AtWork.GetValueOrDefault(kind, kind.Placed()) with { IsShared = true });
            plan.Things.Add('[', Areas.BlindOf(FightNumber, false));
            plan.Things.Add('A', Areas.Hall(FightNumber, 10));
            plan.Things.Add(']', Areas.BlindOf(FightNumber, true));
            plan.Crowds.Add('1', (PinChick.Number, 3, FightNumber + 1));
            return plan;
        }
    }

    /// <summary>Two steps lead up to the gallery, and a gap leads down.</summary>
    static void Furnish(StringBuilder[] rows, int left, char thing, bool isHanging)
    {
        rows[isHanging ? Gallery - 1 : 0][left + Bay / 2] = thing;
        Floor(3, 0, 2);
        Floor(6, 2, 4);
        Floor(Gallery, 4, Bay);

        void Floor(int height, int from, int to)
        {
            for (var x = from; x < to; x++)
                rows[height][left + x] = '=';
        }
    }
}
