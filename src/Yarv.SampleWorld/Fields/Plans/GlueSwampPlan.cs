using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>のりの沼: the second floor of the cellar, where somebody has left the lids off.</summary>
static class GlueSwampPlan
{
    // Numbers of lock areas: of their blinds, then of who comes, then of the area itself.
    const int FirstHall = 10, LastHall = 30;

    const int Level = 4;

    public static readonly Fields.Field Field =
        new(Fields.GlueSwamp, Fields.Plain, "のりの沼", 0, 112, 40, Environment.Mine) { Location = 14, Look = 12, Paper = GroundPaper.Forest };

    public static FieldPlan Plan => new(Field, """
                                                                            C
                                                                          =====

         k i  @       O                                             ====
        ################         5    6
        ################  T                  a   [     1 A  1 2  ] p                      P   {         L   3    } mxE
        ######################            #############################       V        #################################
        ######################W  r    y   #############################X  y     r  y   #################################
        ################################################################################################################
        """)
    {
        Scenery = CellarScenery.Swamp,
        Depth = 2,
        Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton", ['r'] = "deco/reed_red", ['y'] = "deco/reed_yellow" },
        Enemies = { ['a'] = (GlueFrog.Number, Level) },
        Crowds =
        {
            ['1'] = (GlueFrog.Number, Level, FirstHall + 1), ['2'] = (StampMushroom.Number, Level, FirstHall + 1),
            ['3'] = (GlueFrog.Elder, Level, LastHall + 1),
        },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor, ['C'] = Treasures.LostSatchel,
            ['T'] = Signs.Reading("ふたを しめて"), ['5'] = Platforms.Vanishing(4, 1.5f), ['6'] = Platforms.Vanishing(4, 1.5f, 2.5f),
            ['W'] = Surfaces.Water(10, new(5.5f, 1.62f)), ['X'] = Surfaces.Water(14, new(7.5f, 1.62f)),
            ['V'] = Platforms.Riding(Platforms.Boat, 2, 1.5f, new(-5, 0), new(6, 0)) with { Offset = new(0, 1) },
            ['['] = Areas.BlindOf(FirstHall, false), ['A'] = Areas.Hall(FirstHall, 10), [']'] = Areas.BlindOf(FirstHall, true),
            ['{'] = Areas.BlindOf(LastHall, false), ['L'] = Areas.Hall(LastHall, 13), ['}'] = Areas.BlindOf(LastHall, true),
            ['p'] = Areas.HealPot.Placed(), ['P'] = Areas.SpPot.Placed(), ['x'] = Signs.GuideToExit(LastHall), ['E'] = Switches.WayOut,
        },
    };
}
