/*
 * Lays out a field on two floors, as a drawing with tables for its letters. The upper floor leads
 * past the scale and the bell to a shaft, then to a lift, a key and the door that the key opens;
 * the lower one leads past guards and through two halls to the way out. The constants tie entries
 * together: a door and its key, or the blinds, the crowd and the hall of a lock area, find each
 * other by number alone. A number changed in one entry but not in its partner parts them.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// 地下ゆうびん局: past a queue of twenty years, parcels that nobody has fetched are weighed, rung in and sent up by ruler. Who falls into the
/// shaft is sent back by tube post, and whoever likes no guards walks over their heads.
/// </summary>
static class PostOfficePlan
{
    // Numbers of doors, switches and lock areas: of their blinds, then of who comes, then of the area itself.
    const int KeyDoor = 60, Guards = 70, HatHall = 75, WitchHall = 80;

    /// <summary>
    /// Shared by each entry of Enemies and Crowds below, so one change makes the whole field harder
    /// or easier.
    /// </summary>
    const int Level = 7;

    /// <summary>Nobody jumps over it from the ground, but anybody does from the parcels beside it.</summary>
    const float PaneHeight = 4;

    /// <summary>What stands upon the parcels can be read before one is behind them.</summary>
    const float PileHeight = 2.8f;

    /// <summary>Upon the upper floor, behind the letter slot.</summary>
    const float CounterX = 50.5f, CounterY = Stops.Ground + 5.5f;

    /// <summary>
    /// The 190 is the length of the drawing's lowest row and must grow with it. Plan passes on this
    /// same object whenever it is read, while the plan around it is built anew.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.PostOffice, Fields.Plain, "地下ゆうびん局", 0, 190, 40, Environment.Mine) { Location = 14, Look = 7, Paper = GroundPaper.Store };

    /// <summary>
    /// Some letters stand beside their real place, since a column holds one letter in a row. W is
    /// drawn right of the counter $ and goes back by 1, so the pane stands at the counter; c is
    /// drawn left of the pile p and goes 1 to the right and PileHeight up, so the sign stands on
    /// top. The swirls v at the bottom of the shaft lead to 50.5, between F at column 49 and the
    /// bell at 51: who falls need not pass the scale again. Move F or B, and CounterX must follow.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                                                                                       ##                     ###########################
                                                                                       ##                     ###########################
                                                                                       ##                     ###########################
                                                                                       ##                     ###########################
                                                                                       ##                     ###########################
                                                                                                              ###########################
                             C        C                                     K                                 ###########################
                             L        L                                    ======                             ###########################
                                                                                                              ###########################
                                                                                                              ###########################
                                                                                                              ######               ######
                                        ====                                                                  ######               ######
         k i  @q  N   O   T   f   f     m m $W S     D   F B  P  P  P  P t      s   R  d  1a          2b      ######               ######
        #####################################################           #################====  =====  ===     ######               ######    4     6
        #####################################################           #################
        #####################################################           #################
        #####################################################           #################
        #####################################################  v  v  v  #################    lg    G l                     V                    hn     (   w uUj w  )  3 cp  H [  xmM  yAY!M mzm  ]eE
        ##############################################################################################################################################################################################
        """)
    {
        // Case counts in the tables below: p is a pile of parcels but P the counter's area, m a
        // carton but M an enemy. An enemy has a kind and a level; a crowd also has the number of
        // who comes, one above that of its area: 71 for the guards, 76 for w and j together, 81
        // for the witch. Areas take three numbers each, 70 to 72, 75 to 77 and 80 to 82, so a new
        // one must keep clear of these and of the door's 60.
        Scenery = LostStoreScenery.Layers,
        Roaming = 16,
        Props =
        {
            ['k'] = "deco/cartons", ['m'] = "deco/carton", ['L'] = "deco/post_lamp", ['$'] = "deco/counter", ['p'] = "deco/parcel_pile",
        },
        Enemies =
        {
            ['n'] = (Beasts.Bird, Level), ['V'] = (BandBall.Number, Level), ['M'] = (Beasts.CalledChick, Level),
        },
        Crowds =
        {
            ['l'] = (Beasts.Lantern, Level, Guards + 1), ['w'] = (Beasts.Wizard, Level, HatHall + 1), ['j'] = (Beasts.Jumper, Level, HatHall + 1),
            ['!'] = (Beasts.Witch, Level, WitchHall + 1),
        },
        Things =
        {
            ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor, ['q'] = Areas.ScenesOf(LateParcels.Addresses, ParcelScenes.Entrance),
            ['N'] = Signs.Noticed(
                Fields.PostOffice, (PanelBulletinBoard.IconType.Glove, "はかりへ どうぞ。重さは ひみつ。"),
                (PanelBulletinBoard.IconType.Sword, "ベルは 一回。二回は せっかち。"), (PanelBulletinBoard.IconType.Light, "夜は おしずかに。とくに 足。")),
            ['T'] = Signs.Reading("二十年まち"), ['f'] = Barriers.Fence.Standing(), ['C'] = Dangers.Chain.Standing(),
            ['W'] = Barriers.Unseen(new(1, PaneHeight)) with { Offset = new(-1, 0) },
            ['S'] = Switches.DoorScale, ['D'] = Switches.Locked(SwitchGraphs.Weighed),
            ['F'] = Barriers.Opening(toLeft: false), ['B'] = Switches.CounterBell, ['P'] = Areas.Counter, ['v'] = Travel.SwirlTo(CounterX, CounterY),
            ['t'] = Dangers.ThreadOf(2), ['s'] = Dangers.Spikes.Placed(),
            ['R'] = Platforms.Riding(Platforms.Lift, 2, 1.5f, default, new(0, 5.5f)) with { Offset = new(0, 0.3f) },
            ['K'] = Switches.KeyTo(KeyDoor), ['d'] = Switches.Locked(KeyDoor),
            ['1'] = Signs.SpotOf(LateParcels.Addresses), ['2'] = Signs.SpotOf(LateParcels.Addresses), ['3'] = Signs.SpotOf(LateParcels.Addresses),
            ['a'] = Signs.Reading("大人の だんへ"), ['b'] = Signs.Reading("大人の ちよへ"), ['c'] = Signs.Reading("大人の けいへ") with { Offset = new(1, PileHeight) },
            ['g'] = Areas.GuardOf(Guards, 0), ['G'] = Areas.GuardOf(Guards, 2),
            ['h'] = Dangers.Embers.Placed(), ['H'] = Areas.HealPot.Placed(),
            ['4'] = Dangers.HoleOf(1, WallBirdHole.HoleDirection.Right), ['6'] = Dangers.HoleOf(2, WallBirdHole.HoleDirection.Left),
            ['x'] = Dangers.WarpPointOf(1), ['y'] = Dangers.WarpPointOf(2), ['z'] = Dangers.WarpPointOf(3),
            ['('] = Areas.BlindOf(HatHall, false), [')'] = Areas.BlindOf(HatHall, true),
            ['u'] = Areas.Hall(HatHall, 8), ['U'] = Areas.ViewOf(HatHall, 12, -7, 7),
            ['['] = Areas.BlindOf(WitchHall, false), [']'] = Areas.BlindOf(WitchHall, true),
            ['A'] = Areas.Hall(WitchHall, 12), ['Y'] = Areas.ViewOf(WitchHall, 16, -11, 10),
            ['e'] = Signs.GuideToExit(WitchHall), ['E'] = Switches.WayOut,
        },
    };
}
