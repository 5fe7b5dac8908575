/*
 * Lays out a bridge between two banks, as a drawing with tables for its letters. The way runs from
 * the guide G on the left bank over five pairs of enemies to the tap, the stop and the door D on
 * the right bank. Plan adds its own pace to this with Comebacks and Roaming, and Field gives the
 * place within the province.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>ものさし橋: strong ones in pairs, until the door of the king's stage.</summary>
static class RulerBridgePlan
{
    /// <summary>
    /// It begins at 120, where けいせん峠 ends, and its 100 is the length of the drawing's rows of
    /// ground, bridge included.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.RulerBridge, Fields.Highland, "ものさし橋", 120, 100, 50, Environment.Wilderness) { Location = 13, Look = 2, Paper = GroundPaper.Bridge,
        HasOwnRoom = true };

    /// <summary>
    /// The bridge is the stretch of _ between two blocks of #, with nothing drawn beneath it; Depth
    /// agrees with that one lower row. The fights are the pairs 1 a, 4 7, c 2, 5 3 and b 8, each
    /// kind drawn once. Their numbers are sums, the usual Number plus Monsters.Strong, so a kind
    /// added without the sum would come as the ordinary one.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                                                           q
                                                  =====                   =====

                             O
                                      =====                 X  ======

         G k  @  e n    R       1 a k      4t 7   o   c 2            5t 3        b 8      H   k T  rD   n
        ##################______________________________________________________________####################
        ##################                                                              ####################
        """)
    {
        Scenery = RulerBridgeScenery.Layers,
        Depth = 1,
        Comebacks = (90, 120),      // who has fought his way may walk it
        Roaming = 6,                // and catches his breath after each pair
        Props = { ['k'] = "deco/markers", ['n'] = "deco/note", ['t'] = "deco/compasses" },
        Enemies =
        {
            ['a'] = (Eraser.Number + Monsters.Strong, 1), ['1'] = (PinChick.Number + Monsters.Strong, 1),
            ['4'] = (BandRabbit.Number + Monsters.Strong, 1), ['2'] = (BrushTanuki.Number + Monsters.Strong, 1),
            ['b'] = (SharpenerLizard.Number + Monsters.Strong, 1), ['7'] = (TapeSnail.Number + Monsters.Strong, 1),
            ['3'] = (StampMushroom.Number + Monsters.Strong, 1), ['8'] = (GlueFrog.Number + Monsters.Strong, 1),
            ['c'] = (PaperCrow.Number + Monsters.Strong, 1), ['5'] = (StickyNote.Number + Monsters.Strong, 1),
        },
        Things =
        {
            ['H'] = Switches.Tap.Placed(), ['T'] = Travel.StopOf(Stops.BridgeEnd), ['D'] = Signs.EntranceOf(Fields.Backstage, EntranceTalks.Stage, Festival.Finale), ['G'] = Signs.GuideToEntrance(), ['R'] = Signs.Rush.Standing(),
            ['e'] = Areas.EventOf(KingPoster.Id), ['r'] = Areas.EventAround(FieldLessons.Report, 12),
            ['O'] = Treasures.SurpriseBall.Placed(),
            ['o'] = Springs.Throwing(7), ['X'] = Barriers.Turning(4, 50) with { Offset = new(0, 0.5f) },
            ['q'] = Platforms.Riding(Platforms.Book, 3, 1.5f, default, new(16, 0)),
        },
    };
}
