using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>大王のけいこ場: the hall of the boss rush, where everybody comes back quickly.</summary>
static class KingsGymPlan
{
    public static readonly Fields.Field Field =
        new(Fields.KingsGym, Fields.Highland, "大王のけいこ場", 0, 60, 30, Environment.Mine) { Location = 14, Look = 6, Paper = GroundPaper.Stage };

    public static FieldPlan Plan => new(Field, """
                            6                      5         6
                          ======                ======    ======
         k i  @       O
        ################
        ################a  1  2   b    UKL   3   4  a  7  8  9  1 m
        ############################################################
        """)
    {
        Scenery = BackstageScenery.Layers,
        Comebacks = (12, 30),
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        Enemies =
        {
            ['a'] = (Monsters.Eraser, 1), ['b'] = (Monsters.Eraser, 2), ['1'] = (Monsters.PinChick, 1), ['2'] = (Monsters.BandRabbit, 1),
            ['3'] = (Monsters.BrushTanuki, 2), ['4'] = (Monsters.StampMushroom, 2), ['5'] = (Monsters.StickyNote, 2),
            ['6'] = (Monsters.PaperCrow, 2), ['7'] = (Monsters.TapeSnail, 3), ['8'] = (Monsters.GlueFrog, 3), ['9'] = (Monsters.SharpenerLizard, 3),
            ['K'] = (Monsters.MaskKing, 1), ['U'] = (Monsters.UpperFlame, 1), ['L'] = (Monsters.LowerFlame, 1),
        },
        Things = { ['i'] = Signs.Reading("けいこ場 →"), ['O'] = Switches.PartyDoor },
    };
}
