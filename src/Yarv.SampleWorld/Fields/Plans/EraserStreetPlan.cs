using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>けしごむ通り: the first floor of the cellar, a street of erasers' houses that is worn smooth.</summary>
static class EraserStreetPlan
{
    // Numbers of lock areas: of their blinds, then of who comes, then of the area itself.
    const int FirstHall = 10, LastHall = 30;

    const int Level = 4;

    public static readonly Fields.Field Field =
        new(Fields.EraserStreet, Fields.Plain, "けしごむ通り", 0, 116, 40, Environment.Mine) { Location = 14, Look = 11, Paper = GroundPaper.School };

    public static FieldPlan Plan => new(Field, """
                                                       C
                                                     =====

                                                 n
                                              ######
         k i  @  q    O                       ######                                   =====
        ################                 ###############
        ################  T   b   b   a  ###############k  [      1 A 2  1  ] p   g   g    v   P  {         L   3    } mxE
        ####################################################################################################################
        """)
    {
        Scenery = CellarScenery.Street,
        Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton" },
        Enemies = { ['a'] = (Eraser.Number, Level), ['n'] = (StickyNote.Number, Level) },
        Crowds =
        {
            ['1'] = (Eraser.Number, Level, FirstHall + 1), ['2'] = (StickyNote.Number, Level, FirstHall + 1),
            ['3'] = (Eraser.Mayor, Level, LastHall + 1),
        },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor, ['C'] = Treasures.LostSatchel,
            ['T'] = Signs.Reading("まちがい消し"), ['b'] = Surfaces.Pushing(-2), ['g'] = Surfaces.Slipping(0.8f), ['v'] = Dangers.PinRow(2),
            ['q'] = Areas.SceneBehind(LastHall + 2, ParcelScenes.Arrow, LateParcels.Absence),
            ['['] = Areas.BlindOf(FirstHall, false), ['A'] = Areas.Hall(FirstHall, 10), [']'] = Areas.BlindOf(FirstHall, true),
            ['{'] = Areas.BlindOf(LastHall, false), ['L'] = Areas.Hall(LastHall, 13), ['}'] = Areas.BlindOf(LastHall, true),
            ['p'] = Areas.HealPot.Placed(), ['P'] = Areas.SpPot.Placed(), ['x'] = Signs.GuideToExit(LastHall), ['E'] = Switches.WayOut,
        },
    };
}
