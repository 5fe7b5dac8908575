/*
 * Lays out a mountain field as a drawing with tables for its letters. Field gives the facts of the
 * place, and Plan joins them with the drawing, whose letters are looked up in Props, People,
 * Enemies and Things. Ground, ledges and slopes have no entry there: they are the signs #, =, /
 * and \ themselves, so the shape of the mountain is changed in the drawing alone.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>けいせん峠: a climb over ruled paper, with pipes for who has seen the top, and the tower's door.</summary>
static class RuledPassPlan
{
    /// <summary>
    /// The 120 is the length of the drawing's lowest row, and also the number with which ものさし橋
    /// begins in the same province. A longer climb would therefore run into the bridge unless that
    /// number moves too.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.RuledPass, Fields.Highland, "けいせん峠", 0, 120, 50, Environment.Wilderness) { Location = 13, Paper = GroundPaper.Highland };

    public static FieldPlan Plan => new(Field, """
                                                                               C
                                                                              ====

                                                                           I  k    T
                                 =====                                   /##########\  ======
                                                                        /############\
                                  b Gn                                 /##############\          =====
                              /#########\                     n   b   /#######################\            a k
                         a  k/###########\   k        NB     /#################################\  n     /######\
                      /##########################\  =====   /###################################################\
                     /############################\        /#####################################################\
        1  k  @H n N/##############################\  V  K/#######################################################\ J  W
        ########################################################################################################################
        """)
    {
        Scenery = RuledPassScenery.Layers,
        Props = { ['k'] = "deco/markers", ['n'] = "deco/note" },
        People = { ['1'] = Inhabitant.Of(Animals.Earl) },
        Enemies = { ['a'] = (SharpenerLizard.Number, 7), ['b'] = (StickyNote.Number, 7) },
        Things =
        {
            ['B'] = Surfaces.Pushing(2.5f), ['G'] = Surfaces.Slipping(0.2f),
            ['T'] = Travel.StopOf(Stops.PassTop), ['V'] = Dangers.PinRow(2), ['W'] = Signs.FloorsOf(Dungeons.Tower, 2, EntranceTalks.Tower),
            ['I'] = Travel.PipeEnd(isLeft: false, 1, 2), ['J'] = Travel.PipeEnd(isLeft: false, 2, 1),
            ['N'] = Treasures.NoteBush.Placed(), ['K'] = Treasures.CrayonStone.Placed(), ['C'] = Treasures.Satchel.Placed(),
            ['H'] = Switches.Tap.Placed(),
        },
    };
}
