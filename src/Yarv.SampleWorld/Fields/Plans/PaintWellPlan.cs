using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>えのぐの井戸: the third floor of the cellar. It begins at the rim, and all colours have run to the bottom.</summary>
static class PaintWellPlan
{
    // Numbers of lock areas: of their blinds, then of who comes, then of the area itself.
    const int FirstHall = 10, LastHall = 30;

    const int Level = 4;

    public static readonly Fields.Field Field =
        new(Fields.PaintWell, Fields.Plain, "えのぐの井戸", 0, 96, 40, Environment.Mine) { Location = 14, Look = 13, Paper = GroundPaper.Store };

    public static FieldPlan Plan => new(Field, """
                                        ######
                                        ######
                                        ######
                                        ######
                                        ######
         k i  @       O   T             ######
        ################====            ######
        ################                ######
        ################           a  t ######
        ################      ==========######
        ################                ######
        ################  t   b         ######
        ################=========       ######
        ################                ######
        ################              t ######
        ################       =========######
        ################                ######
        ################ C
        ################=========
        ################
        ################
        ################  u         R      p     [     1 A  2 1  ] u   v   P  {         L   3    } mxE
        ################################################################################################
        """)
    {
        Scenery = CellarScenery.Well,
        Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton", ['u'] = "deco/tube" },
        Enemies = { ['a'] = (BrushTanuki.Number, Level), ['b'] = (SharpenerLizard.Number, Level) },
        Crowds =
        {
            ['1'] = (BrushTanuki.Number, Level, FirstHall + 1), ['2'] = (PaperCrow.Number, Level, FirstHall + 1),
            ['3'] = (BrushTanuki.Master, Level, LastHall + 1),
        },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor, ['C'] = Treasures.LostSatchel,
            ['T'] = Signs.Reading("そこは 茶色 ↓"), ['t'] = Treasures.PaintTube.Placed(), ['v'] = Dangers.PinRow(2),
            ['R'] = Platforms.Travelling(FloorMoveType.Line, 2, 1.5f, default, new(0, 3.7f)) with { Offset = new(0, 0.3f) },
            ['['] = Areas.BlindOf(FirstHall, false), ['A'] = Areas.Hall(FirstHall, 10), [']'] = Areas.BlindOf(FirstHall, true),
            ['{'] = Areas.BlindOf(LastHall, false), ['L'] = Areas.Hall(LastHall, 13), ['}'] = Areas.BlindOf(LastHall, true),
            ['p'] = Areas.HealPot.Placed(), ['P'] = Areas.SpPot.Placed(), ['x'] = Signs.GuideToExit(LastHall), ['E'] = Switches.WayOut,
        },
    };
}
