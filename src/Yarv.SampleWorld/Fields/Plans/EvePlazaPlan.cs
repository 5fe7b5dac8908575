/*
 * Lays out a level yard with two shelves of treasure, one shelf with an enemy, and the stops,
 * signs and event areas of an evening. There are no crowds and no halls here, so enemies stand in
 * Enemies alone and are told to come back always. Placement reads the drawing and the tables when
 * it makes the field's records.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>前夜祭の広場: the school's yard on the evening before the festival.</summary>
static class EvePlazaPlan
{
    public static readonly Fields.Field Field =
        new(Fields.EvePlaza, Fields.Eve, "前夜祭の広場", 0, 80, 40, Environment.School) { Location = 11, Look = 2, Paper = GroundPaper.School };

    /// <summary>
    /// The clown at B is taken out of the shared things: its record gets -1 instead of a number of
    /// its own, and its first boolean is false. It still uses up an index, so the things after it
    /// keep their numbers. The sticky note at b stands over a shelf, and Placement keeps who lives
    /// on a floor within its ends.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                                          C                       C
                                       ======                   =====

                                                      b
                                =====             =======


          V   n  T   @  f M   Fd  P L   u    a  w   d    a  F   u s L  B a  Y      E  d
        ################################################################################
        """)
    {
        Scenery = SchoolYardScenery.Layers,
        Props =
        {
            ['P'] = "deco/flowerpot", ['F'] = "prop/fence", ['d'] = "deco/dandelion", ['u'] = "prop/bush", ['w'] = "prop/pinwheel",
            ['M'] = "deco/film_stand",
        },
        Enemies = { ['a'] = (PinChick.Number, 6), ['b'] = (StickyNote.Number, 7) },
        Things =
        {
            ['T'] = Travel.StopOf(Stops.EveTower), ['V'] = Signs.EventsOf(LightingEventSignageObject.Type.Field, leadsBack: true),
            ['Y'] = Areas.StageOf(StagePieces.DrumTower), ['E'] = Signs.Encore.Placed(),
            ['f'] = Areas.EventOf(EveFilm.Id, 0), ['s'] = Areas.EventOf(EveShow.Id, 3), ['B'] = Areas.Clown.Placed() with { IsShared = false },
            ['L'] = Treasures.PaperFlower.Placed(), ['C'] = Treasures.Satchel.Placed(),
            ['n'] = Signs.Noticed(
                Fields.EvePlaza, (PanelBulletinBoard.IconType.Sword, "たたくのは、たいこだけ。"),
                (PanelBulletinBoard.IconType.Light, "夜ふかしは、八時まで。")),
        },
    };
}
