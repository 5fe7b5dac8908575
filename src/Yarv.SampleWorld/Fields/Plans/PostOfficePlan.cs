using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// 地下ゆうびん局: parcels that nobody has fetched are weighed, rung in and sent up by ruler. Who falls into the shaft is sent back by tube post,
/// and whoever likes no guards walks over their heads.
/// </summary>
static class PostOfficePlan
{
    // Numbers of doors, switches and lock areas: of their blinds, then of who comes, then of the area itself.
    const int KeyDoor = 60, Guards = 70, HatHall = 75, WitchHall = 80;

    const int Level = 7;

    /// <summary>Upon the upper floor, behind the letter slot.</summary>
    const float CounterX = 31.5f, CounterY = Stops.Ground + 5.5f;

    public static readonly Fields.Field Field =
        new(Fields.PostOffice, Fields.Plain, "地下ゆうびん局", 0, 120, 40, Environment.Mine) { Location = 14, Look = 7, Paper = GroundPaper.Store };

    public static FieldPlan Plan => new(Field, """
                                                                    ##
                                                                    ##
                                                                    ##
                                                                    ##
                                                                    ##

                                                         K
                                                        ======
                                         6
                                    4


         k i  @q  N   O     S     D  nF B  P  P  P  P  t     s   R  d  1a          2b
        ##################################           #################====  =====  ===
        ##################################           #################
        ##################################           #################
        ##################################           #################
        ##################################  v  v  v  #################    lg    G l  h     (   w uU w   ) j3c [xm MmyAYWMzm ]eE
        ########################################################################################################################
        """)
    {
        Scenery = LostStoreScenery.Layers,
        Roaming = 6,
        Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton" },
        Enemies =
        {
            ['j'] = (Beasts.Jumper, Level), ['n'] = (Beasts.Bird, Level), ['M'] = (Beasts.CalledChick, Level),
        },
        Crowds = { ['l'] = (Beasts.Lantern, Level, Guards + 1), ['w'] = (Beasts.Wizard, Level, HatHall + 1), ['W'] = (Beasts.Witch, Level, WitchHall + 1) },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor, ['q'] = Areas.ScenesOf(LateParcels.Addresses, ParcelScenes.Entrance),
            ['N'] = Signs.Noticed(
                Fields.PostOffice, (PanelBulletinBoard.IconType.Glove, "はかりへ どうぞ。重さは ひみつ。"),
                (PanelBulletinBoard.IconType.Sword, "ベルは 一回。二回は せっかち。"), (PanelBulletinBoard.IconType.Light, "夜は おしずかに。とくに 足。")),
            ['S'] = Switches.DoorScale, ['D'] = Switches.Locked(SwitchGraphs.Weighed),
            ['F'] = Barriers.Opening(toLeft: false), ['B'] = Switches.CounterBell, ['P'] = Areas.Counter, ['v'] = Travel.SwirlTo(CounterX, CounterY),
            ['t'] = Dangers.Thread.Placed(), ['s'] = Dangers.Spikes.Placed(),
            ['R'] = Platforms.Travelling(FloorMoveType.Line, 2, 1.5f, default, new(0, 5.5f)) with { Offset = new(0, 0.3f) },
            ['K'] = Switches.KeyTo(KeyDoor), ['d'] = Switches.Locked(KeyDoor),
            ['1'] = Signs.SpotOf(LateParcels.Addresses), ['2'] = Signs.SpotOf(LateParcels.Addresses), ['3'] = Signs.SpotOf(LateParcels.Addresses),
            ['a'] = Signs.Reading("大人の だんへ"), ['b'] = Signs.Reading("大人の ちよへ"), ['c'] = Signs.Reading("大人の けいへ"),
            ['g'] = Areas.GuardOf(Guards, 0), ['G'] = Areas.GuardOf(Guards, 2),
            ['h'] = Dangers.Embers.Placed(),
            ['4'] = Dangers.HoleOf(1, WallBirdHole.HoleDirection.Right), ['6'] = Dangers.HoleOf(2, WallBirdHole.HoleDirection.Left),
            ['x'] = Dangers.WarpPointOf(1), ['y'] = Dangers.WarpPointOf(2), ['z'] = Dangers.WarpPointOf(3),
            ['('] = Areas.BlindOf(HatHall, false), [')'] = Areas.BlindOf(HatHall, true),
            ['u'] = Areas.Hall(HatHall, 8), ['U'] = Areas.ViewOf(HatHall, 12, -7, 7),
            ['['] = Areas.BlindOf(WitchHall, false), [']'] = Areas.BlindOf(WitchHall, true),
            ['A'] = Areas.Hall(WitchHall, 10), ['Y'] = Areas.ViewOf(WitchHall, 13, -8, 8),
            ['e'] = Signs.GuideToExit(WitchHall), ['E'] = Switches.WayOut,
        },
    };
}
