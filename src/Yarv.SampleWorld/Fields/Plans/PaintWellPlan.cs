/*
 * Draws a shaft between the rim on the left and a hanging wall, with shelves down to the bottom,
 * where the wall leaves a way to the halls. Two enemies and two tubes of paint wait on the
 * shelves. Furnish adds the lobby, the halls and the way out, and puts the master in the last
 * hall.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>えのぐの井戸: the third floor of the cellar. It begins at the rim, and all colours have run to the bottom.</summary>
static class PaintWellPlan
{
    public static readonly Fields.Field Field =
        new(Fields.PaintWell, Fields.Plain, "えのぐの井戸", 0, 96, 40, Environment.Mine) { Location = 14, Look = 13, Paper = GroundPaper.Store };

    /// <summary>
    /// The platform at R starts 0.3 above its mark and travels 3.7 up, so it ends 4 above it. That
    /// is the row of C, four rows over R, where one stands on the lowest shelf. If the shelf is
    /// moved, the 3.7 has to follow. C itself has no entry here, as Furnish brings it.
    /// </summary>
    public static FieldPlan Plan => CellarFloor.Furnish(new(Field, """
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
        Props = { ['u'] = "deco/tube" },
        Enemies = { ['a'] = (BrushTanuki.Number, CellarFloor.Level), ['b'] = (SharpenerLizard.Number, CellarFloor.Level) },
        Things =
        {
            ['T'] = Signs.Reading("そこは 茶色 ↓"), ['t'] = Treasures.PaintTube.Placed(), ['v'] = Dangers.PinRow(2),
            ['R'] = Platforms.Travelling(FloorMoveType.Line, 2, 1.5f, default, new(0, 3.7f)) with { Offset = new(0, 0.3f) },
        },
    }, BrushTanuki.Number, PaperCrow.Number, BrushTanuki.Master);
}
