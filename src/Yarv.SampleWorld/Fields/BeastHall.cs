using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// A hall in which the parcel beasts stand, each so far from the next that one meets them one by one. Nobody gets there by playing; a new
/// player can begin there.
/// </summary>
static class BeastHall
{
    const int Stall = 40;
    const int Height = 12;

    /// <summary>Who stands in a stall, at level 1. The star comes first: its bits would sit on any boss that is there before it.</summary>
    static readonly (string[] Rows, Dictionary<char, int> Enemies)[] Stalls =
    [
        (["H IJK"], new() { ['H'] = Beasts.Star, ['I'] = Beasts.Bit, ['J'] = Beasts.Bit + 1, ['K'] = Beasts.Bit + 2 }),
        (["G  ABCD"], new() { ['G'] = Beasts.Golem, ['A'] = Beasts.Arm, ['B'] = Beasts.Arm + 1, ['C'] = Beasts.UpperArm, ['D'] = Beasts.UpperArm + 1 }),
        (["E FS"], new() { ['E'] = Beasts.Dragon, ['F'] = Beasts.Bow, ['S'] = Beasts.Ribbon }),
        (["1   L  2 M  M  3"], new() { ['L'] = Beasts.Witch, ['M'] = Beasts.CalledChick }),
        (["N       O"], new() { ['N'] = Beasts.Lantern, ['O'] = Beasts.ShieldedLantern }),
        (["P       R"], new() { ['P'] = Beasts.Wizard, ['R'] = Beasts.Jumper }),
        (["###############", "#             #", "#             #", "#             #", "#             #", "", "", "", "       V"], new() { ['V'] = BandBall.Number }),
        (["     6", "4", "", "Q"], new() { ['Q'] = Beasts.Bird }),
    ];

    public static int Width => Stall * Stalls.Length + 10;

    public static Fields.Field Field { get; } =
        new(Fields.BeastHall, Fields.Highland, "ハコの小屋", 0, Width, 30, Environment.Mine) { Location = 14, Look = 5, Paper = GroundPaper.Stage };

    public static FieldPlan Plan
    {
        get
        {
            var rows = Enumerable.Range(0, Height).Select(_ => new string(' ', Width).ToCharArray()).ToArray();
            rows[0][4] = '@';
            foreach (var (stall, (picture, _)) in Stalls.Index())
                foreach (var (row, letters) in picture.Reverse().Index())
                    letters.CopyTo(0, rows[row], stall * Stall + Stall / 2, letters.Length);
            var plan = new FieldPlan(Field, string.Join('\n', [.. rows.Reverse().Select(row => new string(row)), new string('#', Width)]))
            {
                Scenery = BackstageScenery.Layers,
                Things =
                {
                    ['1'] = Dangers.WarpPointOf(1), ['2'] = Dangers.WarpPointOf(2), ['3'] = Dangers.WarpPointOf(3),
                    ['4'] = Dangers.HoleOf(1, WallBirdHole.HoleDirection.Right), ['6'] = Dangers.HoleOf(2, WallBirdHole.HoleDirection.Left),
                },
            };
            foreach (var (letter, enemy) in Stalls.SelectMany(stall => stall.Enemies))
                plan.Enemies.Add(letter, (enemy, 1));
            return plan;
        }
    }
}
