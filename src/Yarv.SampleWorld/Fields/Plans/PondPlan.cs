/*
 * Lays out a field around a basin of water, as a drawing with tables for its letters. Plan hands
 * over Field and the drawing, then People, Enemies, Props and Things turn letters into what stands
 * there. A letter may be drawn more than once and still needs one entry: P stands near both ends
 * and gives a paint tube at each.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>すいさい池: a pond of watercolours with ざらじい, his fish, and a boat to the other shore.</summary>
static class PondPlan
{
    /// <summary>
    /// 200 + 80 makes 280, the number with which えんぴつの森 begins, so a change of either number here
    /// moves this field against its neighbour.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.Pond, Fields.Plain, "すいさい池", 200, 80, 40, Environment.Grassland) { Location = 10, Look = 2, Paper = GroundPaper.Pond };

    /// <summary>
    /// Depth agrees with the two rows below the top row of the ground; keep them in step when the
    /// basin gets deeper. The boat V is drawn at column 38 and rides from 4 before it to 5.5 behind
    /// it, 34 to 43.5, which stays within the basin of columns 30 to 45. E is drawn right of D, and
    /// its offset of -1 brings both daily doors to one spot.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                                                   O


                                           5      6    b            =====
                                                     =====
                                                                      b  La
             d P@l T  H 2 u m   1  wF                 g     DE u  /########\  a    t P
        ##############################  B     V       ##################################
        ##############################W  r y       r  ##################################
        ################################################################################
        """)
    {
        Scenery = PondScenery.Layers,
        Depth = 2,
        Props =
        {
            ['B'] = "area/paper_boat",
            ['d'] = "deco/dandelion", ['t'] = "deco/tube", ['u'] = "prop/bush",
            ['w'] = "prop/sign", ['r'] = "deco/reed_red", ['y'] = "deco/reed_yellow", ['m'] = "deco/easel",
        },
        People = { ['1'] = Inhabitant.Of(Staff.Zara), ['2'] = Inhabitant.Of(Animals.Doctor) with { Reach = new(2.5f, 3) } },
        Enemies = { ['a'] = (TapeSnail.Number, 2), ['b'] = (GlueFrog.Number, 3) },
        Things =
        {
            ['T'] = Travel.StopOf(Stops.PondSide), ['l'] = Areas.EventOf(FieldLessons.Change), ['g'] = Areas.EventOf(FieldLessons.Dizziness),
            ['W'] = Surfaces.Water(14, new(7.5f, 1.62f)), ['F'] = FishingSpots.Shore.Placed(), ['5'] = Platforms.Vanishing(4, 1.5f), ['6'] = Platforms.Vanishing(4, 1.5f, 2.5f),
            ['V'] = Platforms.Riding(Platforms.Boat, 2, 1.5f, new(-4, 0), new(5.5f, 0)) with { Offset = new(0, 1) },
            ['O'] = Treasures.SurpriseBall.Placed(),
            ['P'] = Treasures.PaintTube.Placed(), ['L'] = Treasures.PaperFlower.Placed(), ['H'] = Switches.Tap.Placed(),
            ['D'] = Signs.DailyDoorOf(Dungeons.Gift), ['E'] = Signs.DailyDoorOf(Dungeons.Star) with { Offset = new(-1, 0) },
        },
    };
}
