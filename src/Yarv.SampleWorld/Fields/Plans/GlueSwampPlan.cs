/*
 * Draws a cellar floor with two pits of water, the second crossed by a boat, and two vanishing
 * platforms near the start. Furnish adds the lobby, both halls and the way out. Frogs and a
 * mushroom wait in the first hall, and the elder frog in the last.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>のりの沼: the second floor of the cellar, where somebody has left the lids off.</summary>
static class GlueSwampPlan
{
    public static readonly Fields.Field Field =
        new(Fields.GlueSwamp, Fields.Plain, "のりの沼", 0, 112, 40, Environment.Mine) { Location = 14, Look = 12, Paper = GroundPaper.Forest };

    /// <summary>
    /// W and X mark the leftmost column of their pits, and the water's middle is counted from
    /// there: 12 columns give (12 - 1) / 2 = 5.5, and 16 give 7.5. Whoever widens a pit has to
    /// change these too. The boat is drawn in the row of the floor and lifted by 1 through its
    /// offset; from V, the eighth of 16 columns, -5 and 6 reach the third and the fourteenth.
    /// </summary>
    public static FieldPlan Plan => CellarFloor.Furnish(new(Field, """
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
        Props = { ['r'] = "deco/reed_red", ['y'] = "deco/reed_yellow" },
        Enemies = { ['a'] = (GlueFrog.Number, CellarFloor.Level) },
        Things =
        {
            ['T'] = Signs.Reading("ふたを しめて"), ['5'] = Platforms.Vanishing(4, 1.5f), ['6'] = Platforms.Vanishing(4, 1.5f, 2.5f),
            ['W'] = Surfaces.Water(10, new(5.5f, 1.62f)), ['X'] = Surfaces.Water(14, new(7.5f, 1.62f)),
            ['V'] = Platforms.Riding(Platforms.Boat, 2, 1.5f, new(-5, 0), new(6, 0)) with { Offset = new(0, 1) },
        },
    }, GlueFrog.Number, StampMushroom.Number, GlueFrog.Elder);
}
