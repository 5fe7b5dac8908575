/*
 * Lays out a field without enemies, as one row of letters above flat ground. Plan joins Field with
 * that row and looks up its letters in Props, People and Things; digits are people, letters are
 * props, signs and events. As all stands in one row, the order of the letters is the order in
 * which a walker meets things.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>校庭, the school's yard: everybody begins here, and all signs and people of the school are within a minute's walk.</summary>
static class SchoolYardPlan
{
    /// <summary>
    /// The 80 is the length of the row of ground; a sign set beyond it would have nothing to stand
    /// on.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.SchoolYard, Fields.Plain, "校庭", 0, 80, 40, Environment.School) { Location = 11, Paper = GroundPaper.School,
        Type = FieldTypes.RestRoom };

    /// <summary>
    /// Upper and lower case are different things here: P is a flowerpot but p the lockers, S a tyre
    /// but s the shop, D the co-op sign but d a dandelion. Check both before taking a new letter.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
          V    a    @ 1   RSE  6   p  P 2  c  d  3  s  T e4  q   P7  g   u5 nD 8 H lt
        ################################################################################
        """)
    {
        Scenery = SchoolYardScenery.Layers,
        Props =
        {
            ['R'] = "deco/tyre_red", ['S'] = "deco/tyre_blue", ['P'] = "deco/flowerpot",
            ['F'] = "prop/fence", ['d'] = "deco/dandelion", ['u'] = "prop/bush",
        },
        People =
        {
            ['1'] = Inhabitant.Of(Staff.Washi), ['2'] = Inhabitant.Of(Staff.Dan), ['3'] = Inhabitant.Of(Staff.Chiyo), ['4'] = Inhabitant.Of(Staff.Kei),
            ['5'] = Inhabitant.Of(Staff.Oriha), ['6'] = Inhabitant.Of(Animals.Cat), ['7'] = Inhabitant.Of(Animals.Bird),
            ['8'] = Inhabitant.Of(Animals.Boxer),
        },
        Things =
        {
            ['T'] = Travel.StopOf(Stops.QuestBoard), ['V'] = Signs.EventsOf(LightingEventSignageObject.Type.Field),
            ['E'] = Signs.SchoolDoor.Standing(), ['p'] = Signs.Lockers.Standing(), ['c'] = Signs.Craft.Standing(),
            ['s'] = Signs.Shop.Standing(), ['q'] = Signs.QuestBoard.Placed(), ['g'] = Signs.Gacha.Standing(), ['D'] = Signs.Coop.Standing(),
            ['t'] = Signs.Reading("東の丘 →"), ['e'] = Areas.EventOf(FieldLessons.Board, 3),
            ['l'] = Areas.EventOf(FieldLessons.Marks), ['H'] = Switches.Tap.Placed(), ['a'] = Areas.EventAtStart(Guide.Id),
            ['n'] = Areas.EventOf(NewFriend.Id),
        },
    };
}
