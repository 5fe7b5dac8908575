using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>落ちてきた星: a wish that somebody has made.</summary>
static class StarRoomPlan
{
    /// <summary>The number of the lock area: of its blinds, then of who comes, then of the area itself.</summary>
    const int Crater = 40;

    const int Level = 10;

    public static readonly Fields.Field Field =
        new(Fields.StarRoom, Fields.Plain, "落ちてきた星", 0, 60, 30, Environment.Mine) { Location = 14, Look = 10, Paper = GroundPaper.Store,
        Type = FieldTypes.Boss };

    public static FieldPlan Plan => new(Field, """
         k i  @       O                               ======
        ################
        ################ [                HS123         ] k xE m
        ############################################################
        """)
    {
        Scenery = FallenStarScenery.Layers,
        Comebacks = (30, 240),      // its bits come back when it calls them, not while somebody is still busy with the last one
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        Crowds = { ['S'] = (Beasts.Star, Level, Crater + 1) },
        Enemies = { ['1'] = (Beasts.Bit, Level), ['2'] = (Beasts.Bit + 1, Level), ['3'] = (Beasts.Bit + 2, Level) },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor,
            ['['] = Areas.BlindOf(Crater, false), ['H'] = Areas.Hall(Crater, 28), [']'] = Areas.BlindOf(Crater, true), ['E'] = Switches.WayOut,
            ['x'] = Signs.GuideToExit(Crater),
        },
    };
}
