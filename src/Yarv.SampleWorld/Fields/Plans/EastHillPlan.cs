/*
 * Describes an outdoor field as a drawing and the tables that give its letters a meaning.
 * Placement looks up the keys of each table in the drawing and puts one thing, enemy or prop at
 * each place where it finds them. Upper and lower case differ, so c is a rabbit and C a satchel.
 * The tables are searched separately, so a letter entered in two of them would place both.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>東の丘: the first field. Rolling hills to learn running, jumping and striking on, with the great pinwheel at the end.</summary>
static class EastHillPlan
{
    /// <summary>
    /// The 120 is also the length of the drawing's bottom row. Placement measures from the field's
    /// width: with a neighbour on the right, the seam's middle lies at 120 - 15 = 105, and enemies
    /// keep left of 120 - 9 = 111.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.EastHill, Fields.Plain, "東の丘", 80, 120, 40, Environment.Grassland) { Location = 10 };

    /// <summary>
    /// The raw string takes backslashes as they are and cuts the indentation of its closing quotes
    /// from the rows, so moving a row sideways moves its marks. Shared things are numbered by field
    /// id * 1000 plus a running index over the marks, so a new mark shifts the numbers of those
    /// after it, story scenery included. The seats 1 to 4 stand on four successive rows, 1 the
    /// lowest.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                                                                                                                           C
                                                                                                                         ======


                                                    O      c              =====
                                                         =====
                                                                         u   b w                     C
                                       U  b b                          /#########\                  ======           4
                                     /########\   =====               /###########\ f mL bT   ====                   3
                            jw a  uk/##########\                d c  /#####################\             d c         2
                         /######################\l f b a b T /##############################\ pu K /#########\       1
          h T  n@ i D   /#####################################################################################\ e    M    ## wK
        ########################################################################################################################
        """)
    {
        Scenery = EastHillScenery.Layers,
        Props =
        {
            ['T'] = "prop/tree", ['U'] = "prop/round_tree", ['u'] = "prop/bush", ['d'] = "deco/dandelion",
            ['f'] = "prop/flowers", ['w'] = "prop/pinwheel", ['M'] = "deco/great_mast",
        },
        Enemies =
        {
            ['a'] = (Eraser.Number, 1), ['b'] = (PinChick.Number, 2), ['c'] = (BandRabbit.Number, 3),
        },
        Things =
        {
            ['K'] = Treasures.CrayonStone.Placed(), ['L'] = Treasures.PaperFlower.Placed(), ['C'] = Treasures.Satchel.Placed(),
            ['D'] = Signs.FloorsOf(Dungeons.Cellar, 1, EntranceTalks.Cellar), ['h'] = Areas.EventOf(FieldLessons.Jump), ['i'] = Areas.EventOf(FieldLessons.Strike), ['j'] = Areas.EventOf(FieldLessons.Roll),
            ['k'] = Areas.EventOf(FieldLessons.Food), ['l'] = Areas.EventOf(FieldLessons.Special), ['m'] = Areas.EventOf(FieldLessons.Change), ['n'] = Areas.EventOf(NewFriend.Id),
            ['O'] = Treasures.SurpriseBall.Placed(), ['e'] = Signs.Reading("大かざぐるま ↑"), ['p'] = Areas.EventOf(FieldLessons.Glove),
            ['1'] = GreatWheel.Seat(1), ['2'] = GreatWheel.Seat(2), ['3'] = GreatWheel.Seat(3), ['4'] = GreatWheel.Seat(4),
        },
    };
}
