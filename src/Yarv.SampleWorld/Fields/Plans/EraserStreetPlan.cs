/*
 * Draws a cellar floor and names only what is its own: two kinds of enemies, surfaces, pins, a
 * sign and a scene. CellarFloor.Furnish then adds what the upper floors share, from the lobby to
 * the way out. The three numbers at the end choose who stands at 1, 2 and 3.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>けしごむ通り: the first floor of the cellar, a street of erasers' houses that is worn smooth.</summary>
static class EraserStreetPlan
{
    public static readonly Fields.Field Field =
        new(Fields.EraserStreet, Fields.Plain, "けしごむ通り", 0, 116, 40, Environment.Mine) { Location = 14, Look = 11, Paper = GroundPaper.School };

    /// <summary>
    /// Built anew at each read, as Furnish fills the very plan it is handed. It enters its things
    /// with Add, so a letter it uses, such as i or A, must not be given here too. The first hall
    /// holds 1 twice and 2 once, so three enemies share the call 10 + 1 = 11. The scene at q goes
    /// by 30 + 2 = 32, the number of the last hall's area.
    /// </summary>
    public static FieldPlan Plan => CellarFloor.Furnish(new(Field, """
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
        Enemies = { ['a'] = (Eraser.Number, CellarFloor.Level), ['n'] = (StickyNote.Number, CellarFloor.Level) },
        Things =
        {
            ['T'] = Signs.Reading("まちがい消し"), ['b'] = Surfaces.Pushing(-2), ['g'] = Surfaces.Slipping(0.8f), ['v'] = Dangers.PinRow(2),
            ['q'] = Areas.SceneBehind(CellarFloor.LastHall + 2, ParcelScenes.Arrow, LateParcels.Absence),
        },
    }, Eraser.Number, StickyNote.Number, Eraser.Mayor);
}
