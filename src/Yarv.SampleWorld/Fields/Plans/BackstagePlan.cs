using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>舞台うら: the stage on which the king waits.</summary>
static class BackstagePlan
{
    /// <summary>The number of the lock area: of its blinds, then of who comes, then of the area itself.</summary>
    const int Stage = 40;

    public static readonly Fields.Field Field =
        new(Fields.Backstage, Fields.Highland, "舞台うら", 0, 60, 30, Environment.Mine) { Location = 14, Look = 2, Paper = GroundPaper.Stage,
        Type = FieldTypes.Boss };

    public static FieldPlan Plan => new(Field, """
         k i  @       O                               ======
        ################
        ################ [      UKL   A                 ] k xE m
        ############################################################
        """)
    {
        Scenery = BackstageScenery.Layers,
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        Crowds = { ['K'] = (MaskKing.Number, 2, Stage + 1) },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor,
            ['['] = Areas.BlindOf(Stage, false), ['A'] = Areas.Hall(Stage, 22), [']'] = Areas.BlindOf(Stage, true), ['E'] = Switches.WayOut,
            ['x'] = Signs.GuideToExit(Stage),
        },
        Enemies = { ['U'] = (UpperFlame.Number, 3), ['L'] = (LowerFlame.Number, 3) },
    };
}
