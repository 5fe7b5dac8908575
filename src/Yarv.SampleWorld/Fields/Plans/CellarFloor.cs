namespace Yarv.SampleWorld;

/// <summary>
/// What the upper floors of the cellar share. All begin in a lobby with a door for the party (i, O). A hall shuts around two kinds of enemies
/// ([ 1 A 2 ]), and the last one around the boss, before the way out ({ L 3 }, x, E).
/// </summary>
static class CellarFloor
{
    public const int Level = 4;

    /// <summary>Number of the last hall. That of who comes into a hall is one higher, and that of the area itself two.</summary>
    public const int LastHall = 30;

    const int FirstHall = 10;

    /// <param name="first">The enemy at 1, and so on.</param>
    public static FieldPlan Furnish(FieldPlan plan, int first, int second, int boss)
    {
        plan.Props['k'] = "deco/cartons";
        plan.Props['m'] = "deco/carton";
        plan.Crowds['1'] = (first, Level, FirstHall + 1);
        plan.Crowds['2'] = (second, Level, FirstHall + 1);
        plan.Crowds['3'] = (boss, Level, LastHall + 1);
        foreach (var (letter, thing) in new[]
        {
            ('i', Signs.PartyInfo.Standing()), ('O', Switches.PartyDoor), ('C', Treasures.LostSatchel),
            ('[', Areas.BlindOf(FirstHall, false)), ('A', Areas.Hall(FirstHall, 10)), (']', Areas.BlindOf(FirstHall, true)),
            ('{', Areas.BlindOf(LastHall, false)), ('L', Areas.Hall(LastHall, 13)), ('}', Areas.BlindOf(LastHall, true)),
            ('p', Areas.HealPot.Placed()), ('P', Areas.SpPot.Placed()), ('x', Signs.GuideToExit(LastHall)), ('E', Switches.WayOut),
        })
            plan.Things.Add(letter, thing);
        return plan;
    }
}
