/*
 * Describes one field by a drawing in text and by tables that say what its letters are. Field
 * holds the plain facts and is made once; Plan joins it with the drawing, where a letter marks a
 * place and its entry in Props, Things or Enemies says what comes there. To move something, move
 * its letter; to change it, change its entry.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>えんぴつの森: ropes, springs and a riding book lead to its tree tops, and a door to the storehouse.</summary>
static class PencilForestPlan
{
    /// <summary>
    /// The 280 is where すいさい池 ends, 200 + 80. The 100 is the length of the drawing's lowest row, so
    /// a wider drawing needs a new number here.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.PencilForest, Fields.Plain, "えんぴつの森", 280, 100, 40, Environment.Forest) { Location = 12, Paper = GroundPaper.Forest,
        Enchant = Enchants.FieldBonus };

    /// <summary>
    /// Spaces count: the indent of the closing quotes is cut from each row, and what is left sets
    /// the columns. Backslashes are plain slopes, as a raw string knows no escapes. Counted from 0,
    /// the book q starts at column 15, past the ledge that ends at 13, and its ride of 18 ends at
    /// 33, shortly before the ledge at 35.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                   C   q
          ============                     ============
                 r


                                                      c
                 c B                         c      =======
          ===========                      =====                                    C
             R                                                                    =====   X$
                                                    o   a  m                              ====
                                   =======       /###########\            ======       D    s            Zn
                    === Y  m  a                 /#############\  s   b               /#########\        ===
                       /##########\    b k   s /########################\ a k       /###########\
         G  k  @ Y s l/##########################################################################\b  m Y
        ####################################################################################################
        """)
    {
        Scenery = PencilForestScenery.Layers,
        Props = { ['k'] = "deco/stub", ['s'] = "deco/shaving_red", ['m'] = "deco/shaving_blue", ['X'] = "area/lost_box" },
        Things =
        {
            ['D'] = Signs.EntranceOf(Fields.LostStore, EntranceTalks.Store, Festival.Store), ['G'] = Signs.GuideToEntrance(),
            ['$'] = Areas.GateOf(Dungeons.Alone(Fields.LostStore), WaveEvents.LostThings),
            ['Z'] = Travel.BoxTo(Fields.SchoolYard, 14, Stops.Ground), ['n'] = Signs.Landmark.Standing(),
            ['R'] = Ropes.Hanging(4.3f), ['B'] = Switches.RopeButton, ['r'] = Ropes.RolledUp(3.3f), ['o'] = Springs.Throwing(10),
            ['q'] = Platforms.Riding(Platforms.Book, 2.5f, 2, default, new(18, 0)),
            ['Y'] = Treasures.PencilTree.Placed(), ['C'] = Treasures.Satchel.Placed(), ['l'] = Areas.EventOf(FieldLessons.Charm),
        },
        Enemies = { ['a'] = (StampMushroom.Number, 3), ['b'] = (BrushTanuki.Number, 3), ['c'] = (PaperCrow.Number, 4) },
    };
}
