using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>
/// All fields as they are laid out. A letter is where something stands or somebody lives, and @ where lost players come back.
/// </summary>
static class FieldPlans
{
    // Numbers of lock areas: of their blinds, then of who comes, then of the area itself.
    const int FirstHall = 10, SecondHall = 20, ThirdHall = 30, Stage = 40;

    public static readonly IReadOnlyList<FieldPlan> All =
    [
        new(Fields.SchoolYard, """
              V    a    @ 1   RSE  6   p  P 2  c  d  3  s  T e4  q   P7  g   u5  D 8 w lt
            ################################################################################
            """)
        {
            Scenery = SchoolYardScenery.Layers,
            Props =
            {
                ['R'] = "deco/tyre_red", ['S'] = "deco/tyre_blue", ['P'] = "deco/flowerpot",
                ['F'] = "prop/fence", ['d'] = "deco/dandelion", ['u'] = "prop/bush", ['w'] = "prop/pinwheel",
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
                ['t'] = Signs.Reading("東の丘 →", showsDistance: true), ['e'] = Areas.EventOf(FieldLessons.Board, 3),
                ['l'] = Areas.EventOf(FieldLessons.Marks), ['a'] = Areas.EventAtStart(Guide.Id),
            },
        },
        new(Fields.EastHill, """
                                                                                                                                 O

                                                                                                                               C
                                                                                                                             ======


                                                               c              =====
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
                ['a'] = (Monsters.Eraser, 1), ['b'] = (Monsters.PinChick, 2), ['c'] = (Monsters.BandRabbit, 3),
            },
            Things =
            {
                ['K'] = Treasures.CrayonStone.Placed(), ['L'] = Treasures.PaperFlower.Placed(), ['C'] = Treasures.Satchel.Placed(),
                ['D'] = Signs.FloorsOf(Dungeons.Cellar, 1, EntranceTalks.Cellar), ['h'] = Areas.EventOf(FieldLessons.Jump), ['i'] = Areas.EventOf(FieldLessons.Strike), ['j'] = Areas.EventOf(FieldLessons.Roll),
                ['k'] = Areas.EventOf(FieldLessons.Food), ['l'] = Areas.EventOf(FieldLessons.Special), ['m'] = Areas.EventOf(FieldLessons.Change), ['n'] = Areas.EventOf(NewFriend.Id),
                ['O'] = Treasures.SurpriseBall.Placed(), ['e'] = Signs.Reading("大かざぐるま ↑"), ['p'] = Areas.EventOf(FieldLessons.Glove),
                ['1'] = GreatWheel.Seat(1), ['2'] = GreatWheel.Seat(2), ['3'] = GreatWheel.Seat(3), ['4'] = GreatWheel.Seat(4),
            },
        },
        new(Fields.Pond, """
                                                       O


                                               5      6         b       =====
                                                              =====
                                                                          b  L
                 d P@l T  H 2 u   f 1  wF                 g a      u  /########\  a    t P
            ##############################  B     V       ##################################
            ##############################W  r y   m   r  ##################################
            ################################################################################
            """)
        {
            Scenery = PondScenery.Layers,
            Depth = 2,
            Props =
            {
                ['B'] = "area/paper_boat",
                ['d'] = "deco/dandelion", ['t'] = "deco/tube", ['u'] = "prop/bush", ['f'] = "prop/flowers",
                ['w'] = "prop/sign", ['r'] = "deco/reed_red", ['y'] = "deco/reed_yellow", ['m'] = "deco/sunken_map",
            },
            People = { ['1'] = Inhabitant.Of(Staff.Zara), ['2'] = Inhabitant.Of(Animals.Doctor) with { Reach = new(2.5f, 3) } },
            Enemies = { ['a'] = (Monsters.TapeSnail, 2), ['b'] = (Monsters.GlueFrog, 3) },
            Things =
            {
                ['T'] = Travel.StopOf(Stops.PondSide), ['l'] = Areas.EventOf(FieldLessons.Change), ['g'] = Areas.EventOf(FieldLessons.Dizziness),
                ['W'] = Surfaces.Water(14, new(7.5f, 1.62f)), ['F'] = FishingSpots.Shore.Placed(), ['5'] = Platforms.Vanishing(4, 1.5f), ['6'] = Platforms.Vanishing(4, 1.5f, 2.5f),
                ['V'] = Platforms.Riding(Platforms.Boat, 2, 1.5f, new(-4, 0), new(5.5f, 0)) with { Offset = new(0, 1) },
                ['O'] = Treasures.SurpriseBall.Placed(),
                ['P'] = Treasures.PaintTube.Placed(), ['L'] = Treasures.PaperFlower.Placed(), ['H'] = Switches.Tap.Placed(),
            },
        },
        new(Fields.PencilForest, """
                       C   q
              ============                     ============
                     r


                                                          c
                     c B                         c      =======
              ===========                      =====                                    C
                 R                                                                    =====   X$
                                                        o   a  m                              ====
                                       =======       /###########\            ======       D    s
                        === Y  m  a                 /#############\  s   b               /#########\
                           /##########\    b k   s /########################\ a k       /###########\
             G  k  @ Y s l/##########################################################################\b  m Y Z
            ####################################################################################################
            """)
        {
            Scenery = PencilForestScenery.Layers,
            Props = { ['k'] = "deco/stub", ['s'] = "deco/shaving_red", ['m'] = "deco/shaving_blue", ['X'] = "area/lost_box" },
            Things =
            {
                ['D'] = Signs.EntranceOf(Fields.LostStore, EntranceTalks.Store, Quests.Store), ['G'] = Signs.GuideToEntrance(),
                ['$'] = Areas.GateOf(Dungeons.Alone(Fields.LostStore), WaveEvents.LostThings),
                ['Z'] = Travel.BoxTo(Fields.SchoolYard, 14, Stops.Ground),
                ['R'] = Ropes.Hanging(4.3f), ['B'] = Switches.RopeButton, ['r'] = Ropes.RolledUp(3.3f), ['o'] = Springs.Throwing(10),
                ['q'] = Platforms.Riding(Platforms.Book, 2.5f, 2, default, new(18, 0)),
                ['Y'] = Treasures.PencilTree.Placed(), ['C'] = Treasures.Satchel.Placed(), ['l'] = Areas.EventOf(FieldLessons.Charm),
            },
            Enemies = { ['a'] = (Monsters.StampMushroom, 3), ['b'] = (Monsters.BrushTanuki, 3), ['c'] = (Monsters.PaperCrow, 4) },
        },
        new(Fields.RuledPass, """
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
            Enemies = { ['a'] = (Monsters.SharpenerLizard, 7), ['b'] = (Monsters.StickyNote, 7) },
            Things =
            {
                ['B'] = Surfaces.Pushing(2.5f), ['G'] = Surfaces.Slipping(0.2f),
                ['T'] = Travel.StopOf(Stops.PassTop), ['V'] = Dangers.PinRow(2), ['W'] = Signs.FloorsOf(Dungeons.Tower, 2, EntranceTalks.Tower),
                ['I'] = Travel.PipeEnd(isLeft: false, 1, 2), ['J'] = Travel.PipeEnd(isLeft: false, 2, 1),
                ['N'] = Treasures.NoteBush.Placed(), ['K'] = Treasures.CrayonStone.Placed(), ['C'] = Treasures.Satchel.Placed(),
                ['H'] = Switches.Tap.Placed(),
            },
        },
        new(Fields.RulerBridge, """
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
                ['a'] = (Monsters.Eraser + Monsters.Strong, 1), ['1'] = (Monsters.PinChick + Monsters.Strong, 1),
                ['4'] = (Monsters.BandRabbit + Monsters.Strong, 1), ['2'] = (Monsters.BrushTanuki + Monsters.Strong, 1),
                ['b'] = (Monsters.SharpenerLizard + Monsters.Strong, 1), ['7'] = (Monsters.TapeSnail + Monsters.Strong, 1),
                ['3'] = (Monsters.StampMushroom + Monsters.Strong, 1), ['8'] = (Monsters.GlueFrog + Monsters.Strong, 1),
                ['c'] = (Monsters.PaperCrow + Monsters.Strong, 1), ['5'] = (Monsters.StickyNote + Monsters.Strong, 1),
            },
            Things =
            {
                ['H'] = Switches.Tap.Placed(), ['T'] = Travel.StopOf(Stops.BridgeEnd), ['D'] = Signs.EntranceOf(Fields.Backstage, EntranceTalks.Stage, Quests.Finale), ['G'] = Signs.GuideToEntrance(), ['R'] = Signs.Rush.Standing(),
                ['e'] = Areas.EventOf(KingPoster.Id), ['r'] = Areas.EventAround(FieldLessons.Report, 12),
                ['O'] = Treasures.SurpriseBall.Placed(),
                ['o'] = Springs.Throwing(7), ['X'] = Barriers.Turning(4, 50) with { Offset = new(0, 0.5f) },
                ['q'] = Platforms.Riding(Platforms.Book, 3, 1.5f, default, new(16, 0)),
            },
        },
        new(Fields.EvePlaza, """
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
            Enemies = { ['a'] = (Monsters.PinChick, 6), ['b'] = (Monsters.StickyNote, 7) },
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
        },
        new(Fields.LostStore, """
                                        ====                             !  !  !
                                                               =====        =====
                                              k v                                                 =====
                                          #########                     e     b   z         G
             k i  @       O  g  #####a    #########     =====        ############         =====     e         ======
            ################  ==%%%%###############                  ############                ########
            ################T   %C%H############### [  X 1 VAm1  1 p]############   W ( q2UB2 2 )######## { P  YL 3s } D  C m  k xE
            ########################################################################################################################
            """)
        {
            Scenery = LostStoreScenery.Layers,
            Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton", ['D'] = "treasure/door_frame" },
            Enemies = { ['a'] = (Monsters.Eraser, 4), ['b'] = (Monsters.Eraser, 5) },
            Crowds =
            {
                ['1'] = (Monsters.PinChick, 4, FirstHall + 1), ['2'] = (Monsters.BandRabbit, 4, SecondHall + 1),
                ['3'] = (Monsters.TapeSnail + Monsters.Strong, 4, ThirdHall + 1),
            },
            Things =
            {
                ['!'] = Platforms.Giving(0.5f), ['g'] = Platforms.Giving(1.5f), ['H'] = Barriers.Cave(new(4, 2)) with { Offset = new(-1.5f, 0) },
                ['v'] = Dangers.PinRow(2), ['z'] = Dangers.StaplerTo(isLeft: true, 2.4f),
                ['X'] = Areas.Waves, ['p'] = Areas.HealPot.Placed(), ['q'] = Areas.TrapPot.Placed(), ['P'] = Areas.SpPot.Placed(),
                ['['] = Areas.BlindOf(FirstHall, false), [']'] = Areas.BlindOf(FirstHall, true),
                ['A'] = Areas.Hall(FirstHall, 12), ['V'] = Areas.ViewOf(FirstHall, 15, -8, 10),
                ['('] = Areas.BlindOf(SecondHall, false), [')'] = Areas.BlindOf(SecondHall, true),
                ['B'] = Areas.Hall(SecondHall, 7), ['U'] = Areas.ViewOf(SecondHall, 10, -6, 8),
                ['{'] = Areas.BlindOf(ThirdHall, false), ['}'] = Areas.BlindOf(ThirdHall, true),
                ['L'] = Areas.Hall(ThirdHall, 8, LockGraphs.LastFight), ['Y'] = Areas.ViewOf(ThirdHall, 11, -7, 9),
                ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor, ['D'] = Switches.Locked(SwitchGraphs.Gate), ['G'] = Switches.GateButton,
                ['e'] = Signs.Reading("つぎの へや →"), ['s'] = Signs.Reading("出口 →"),
                ['C'] = Treasures.Satchel.Placed(), ['E'] = Switches.WayOut, ['x'] = Signs.GuideToExit(ThirdHall),
                ['T'] = Switches.Carton.Placed(), ['W'] = Switches.CartonWall.Placed(),
            },
        },
        new(Fields.Backstage, """
             k i  @       O                               ======
            ################
            ################ [      UKL   A                 ] k xE m
            ############################################################
            """)
        {
            Scenery = BackstageScenery.Layers,
            Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
            Crowds = { ['K'] = (Monsters.MaskKing, 2, Stage + 1) },
            Things =
            {
                ['i'] = Signs.PartyInfo.Standing(), ['O'] = Switches.PartyDoor,
                ['['] = Areas.BlindOf(Stage, false), ['A'] = Areas.Hall(Stage, 22), [']'] = Areas.BlindOf(Stage, true), ['E'] = Switches.WayOut,
                ['x'] = Signs.GuideToExit(Stage),
            },
            Enemies = { ['U'] = (Monsters.UpperFlame, 3), ['L'] = (Monsters.LowerFlame, 3) },
        },
        new(Fields.KingsGym, """
                                6                      5         6
                              ======                ======    ======
             k i  @       O
            ################
            ################a  1  2   b    UKL   3   4  a  7  8  9  1 m
            ############################################################
            """)
        {
            Scenery = BackstageScenery.Layers,
            Comebacks = (12, 30),
            Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
            Enemies =
            {
                ['a'] = (Monsters.Eraser, 1), ['b'] = (Monsters.Eraser, 2), ['1'] = (Monsters.PinChick, 1), ['2'] = (Monsters.BandRabbit, 1),
                ['3'] = (Monsters.BrushTanuki, 2), ['4'] = (Monsters.StampMushroom, 2), ['5'] = (Monsters.StickyNote, 2),
                ['6'] = (Monsters.PaperCrow, 2), ['7'] = (Monsters.TapeSnail, 3), ['8'] = (Monsters.GlueFrog, 3), ['9'] = (Monsters.SharpenerLizard, 3),
                ['K'] = (Monsters.MaskKing, 1), ['U'] = (Monsters.UpperFlame, 1), ['L'] = (Monsters.LowerFlame, 1),
            },
            Things = { ['i'] = Signs.Reading("けいこ場 →"), ['O'] = Switches.PartyDoor },
        },
        TestHall.Plan,
        new(Fields.TestArena, """
                    ======                                ======

                k   @    m          UKL                       k    m
            ############################################################
            """)
        {
            Scenery = BackstageScenery.Layers,
            Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
            Enemies = { ['K'] = (Monsters.MaskKing, 1), ['U'] = (Monsters.UpperFlame, 1), ['L'] = (Monsters.LowerFlame, 1) },
        },
        BeastHall.Plan,
    ];

    public static FieldPlan? Find(int fieldId) => All.FirstOrDefault(plan => plan.Field.Id == fieldId);
}
