/*
 * Sets up one field for bosses: its fixed data, and a plan drawn in text whose letters are looked
 * up in the tables beside it.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>As the <see cref="TestHall"/>, for bosses.</summary>
static class TestArena
{
    public static readonly Fields.Field Field =
        new(Fields.TestArena, Fields.Highland, "ためしの舞台", 0, 60, 30, Environment.Mine) { Location = 14, Look = 4, Paper = GroundPaper.Stage, Type = FieldTypes.Boss };

    /// <summary>
    /// Made anew at each reading. The ground row is as wide as the field's 60, so change both
    /// together.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                ======                                ======

            k   @    m          UKL                       k    m
        ############################################################
        """)
    {
        Scenery = BackstageScenery.Layers,
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        Enemies = { ['K'] = (MaskKing.Number, 1), ['U'] = (UpperFlame.Number, 1), ['L'] = (LowerFlame.Number, 1) },
    };
}
