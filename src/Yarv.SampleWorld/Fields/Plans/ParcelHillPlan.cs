/*
 * Builds a boss room in which only the golem belongs to the crowd that the hall calls, while its
 * four arms are common spawn points. The golem therefore comes once, and the arms are told to come
 * back always. Scenes of the late parcels hang on areas in the lobby and just behind the left
 * blind.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>小包の山: where the postman sleeps among what he couldn't deliver.</summary>
static class ParcelHillPlan
{
    /// <summary>The number of the lock area: of its blinds, then of who comes, then of the area itself.</summary>
    const int Hill = 40;

    /// <summary>
    /// Shared by the golem and its arms, so that they are changed together.
    /// </summary>
    const int Level = 9;

    public static readonly Fields.Field Field =
        new(Fields.ParcelHill, Fields.Plain, "小包の山", 0, 60, 30, Environment.Mine) { Location = 14, Look = 8, Paper = GroundPaper.Store,
        Type = FieldTypes.Boss };

    /// <summary>
    /// The golem's call is 40 + 1 = 41, and the scene ThisSideUp goes by 40 + 2 = 42, the area
    /// itself. A to D stand right beside G, and each pair of arms has two successive numbers, Arm
    /// and Arm + 1.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
         k i  @ q h   O                               ======
        ################
        ################ [ 12 h     G ABCD  HP    m     ] k xE  h
        ############################################################
        """)
    {
        Scenery = ParcelHillScenery.Layers,
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons", ['h'] = "deco/heap" },
        Crowds = { ['G'] = (Beasts.Golem, Level, Hill + 1) },
        Enemies =
        {
            ['A'] = (Beasts.Arm, Level), ['B'] = (Beasts.Arm + 1, Level), ['C'] = (Beasts.UpperArm, Level), ['D'] = (Beasts.UpperArm + 1, Level),
        },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor,
            ['q'] = Areas.ScenesOf(LateParcels.Delivery, 0, ParcelScenes.Snoring, ParcelScenes.Signed, (Hill + 2, ParcelScenes.ThisSideUp)),
            ['1'] = Areas.SceneAtHalf(ParcelScenes.Sign, LateParcels.Delivery, Beasts.Arm),
            ['2'] = Areas.SceneAfter(ParcelScenes.Perishable, LateParcels.Delivery, 180),
            ['['] = Areas.BlindOf(Hill, false), ['H'] = Areas.Hall(Hill, 22), [']'] = Areas.BlindOf(Hill, true), ['E'] = Switches.WayOut,
            ['x'] = Signs.GuideToExit(Hill), ['P'] = Areas.Postman.Placed(),
        },
    };
}
