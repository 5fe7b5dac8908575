/*
 * Sets common enemies and the king with his flames side by side in one open room. All of them are
 * in Enemies and not in Crowds, so Placement makes them come back always, and no lock area has to
 * call them. Levels rise from 1 to 3 towards the right, but the king and his flames stay at 1.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>大王のけいこ場: the hall of the boss rush, where everybody comes back quickly.</summary>
static class KingsGymPlan
{
    public static readonly Fields.Field Field =
        new(Fields.KingsGym, Fields.Highland, "大王のけいこ場", 0, 60, 30, Environment.Mine) { Location = 14, Look = 6, Paper = GroundPaper.Stage };

    /// <summary>
    /// Comebacks takes the place of Placement's own pauses, which are 30 for common enemies, 35 for
    /// parts and 120 for bosses. Parts and bosses then share one number. A digit may stand more
    /// than once: 1 and 6 each make two enemies.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                            6                      5         6
                          ======                ======    ======
         k i  @       O
        ################a  1  2   b    UKL   3   4  a  7  8  9  1 m
        ############################################################
        """)
    {
        Scenery = BackstageScenery.Layers,
        Comebacks = (12, 30),
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        Enemies =
        {
            ['a'] = (Eraser.Number, 1), ['b'] = (Eraser.Number, 2), ['1'] = (PinChick.Number, 1), ['2'] = (BandRabbit.Number, 1),
            ['3'] = (BrushTanuki.Number, 2), ['4'] = (StampMushroom.Number, 2), ['5'] = (StickyNote.Number, 2),
            ['6'] = (PaperCrow.Number, 2), ['7'] = (TapeSnail.Number, 3), ['8'] = (GlueFrog.Number, 3), ['9'] = (SharpenerLizard.Number, 3),
            ['K'] = (MaskKing.Number, 1), ['U'] = (UpperFlame.Number, 1), ['L'] = (LowerFlame.Number, 1),
        },
        Things = { ['i'] = Signs.Reading("けいこ場 →"), ['O'] = Switches.PartyDoor },
    };
}
