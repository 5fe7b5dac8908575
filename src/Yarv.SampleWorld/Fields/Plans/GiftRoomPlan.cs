using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>リボンの竜: a present that doesn't want to be opened.</summary>
static class GiftRoomPlan
{
    /// <summary>The number of the lock area: of its blinds, then of who comes, then of the area itself.</summary>
    const int Room = 40;

    const int Level = 10;

    public static readonly Fields.Field Field =
        new(Fields.GiftRoom, Fields.Plain, "リボンの竜", 0, 60, 30, Environment.Mine) { Location = 14, Look = 9, Paper = GroundPaper.Stage,
        Type = FieldTypes.Boss };

    public static FieldPlan Plan => new(Field, """
         k i  @       O                               ======
        ################
        ################ [                H DBR         ] k xE m
        ############################################################
        """)
    {
        Scenery = GiftScenery.Layers,
        Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        Crowds = { ['D'] = (Beasts.Dragon, Level, Room + 1) },
        Enemies = { ['B'] = (Beasts.Bow, Level), ['R'] = (Beasts.Ribbon, Level) },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor,
            ['['] = Areas.BlindOf(Room, false), ['H'] = Areas.Hall(Room, 28), [']'] = Areas.BlindOf(Room, true), ['E'] = Switches.WayOut,
            ['x'] = Signs.GuideToExit(Room),
        },
    };
}
