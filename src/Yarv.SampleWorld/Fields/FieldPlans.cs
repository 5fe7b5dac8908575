using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>
/// All fields as they are laid out. A letter is where something stands or somebody lives, and @ where lost players come back.
/// </summary>
static class FieldPlans
{
    public static readonly IReadOnlyList<FieldPlan> All =
    [
        new(Fields.SchoolYard, """
                      @    R S     B    P P      F    d    u     S   P       B    u   w  d
            ################################################################################
            """)
        {
            Scenery = SchoolYardScenery.Layers,
            Props =
            {
                ['R'] = "deco/tyre_red", ['S'] = "deco/tyre_blue", ['B'] = "deco/bars", ['P'] = "deco/flowerpot",
                ['F'] = "prop/fence", ['d'] = "deco/dandelion", ['u'] = "prop/bush", ['w'] = "prop/pinwheel",
            },
        },
        new(Fields.EastHill, """
                                                               c              =====                        c
                                                             =====                                      ======
                                                                             u   b w
                                           U   b                           /#########\
                                         /########\   =====               /###########\ f  a  T   ====
                                w a   u /##########\                d c  /#####################\             b d
                             /######################\  f   a   T /##############################\  u   /#########\
                T   @   d   /#####################################################################################\ U   f   x    w
            ########################################################################################################################
            """)
        {
            Scenery = EastHillScenery.Layers,
            Props =
            {
                ['T'] = "prop/tree", ['U'] = "prop/round_tree", ['u'] = "prop/bush", ['d'] = "deco/dandelion",
                ['f'] = "prop/flowers", ['w'] = "prop/pinwheel",
            },
            Enemies = { ['a'] = (Monsters.Eraser, 1), ['b'] = (Monsters.PinChick, 2), ['c'] = (Monsters.BandRabbit, 3),
                ['x'] = (Monsters.Eraser, 20) },
        },
        new(Fields.Pond, """
                                                                b       =====
                                                              =====
                                                                          b  d
                 d  @  t      u   f    w                    a      u  /########\  a    t
            ##############################                ##################################
            ##############################W  r y       r  ##################################
            ################################################################################
            """)
        {
            Scenery = PondScenery.Layers,
            Depth = 2,
            Props =
            {
                ['d'] = "deco/dandelion", ['t'] = "deco/tube", ['u'] = "prop/bush", ['f'] = "prop/flowers",
                ['w'] = "prop/sign", ['r'] = "deco/reed_red", ['y'] = "deco/reed_yellow",
            },
            Front = { ['W'] = "deco/water" },
            Enemies = { ['a'] = (Monsters.TapeSnail, 5), ['b'] = (Monsters.GlueFrog, 6) },
        },
        new(Fields.PencilForest, """
                                                          c
                                                 c      =======
                                               =====                                    c
                                                                                      =====
                                                            a  m                              ====
                                       =======       /###########\            ======            s
                        ===   m   a                 /#############\  s   b               /#########\
                           /##########\    b k   s /########################\   k   a   /###########\
                k  @   s  /##########################################################################\b  m   k
            ####################################################################################################
            """)
        {
            Scenery = PencilForestScenery.Layers,
            Props = { ['k'] = "deco/stub", ['s'] = "deco/shaving_red", ['m'] = "deco/shaving_blue" },
            Enemies = { ['a'] = (Monsters.StampMushroom, 8), ['b'] = (Monsters.BrushTanuki, 9), ['c'] = (Monsters.PaperCrow, 10) },
        },
        new(Fields.RuledPass, """
                                                                                ======

                                                                              a   k
                                     =====                                   /##########\  ======
                                                                            /############\
                                      b  n                                 /##############\ b        =====
                                  /#########\                     n   b   /#######################\              k
                             a  k/###########\   k               /#################################\  n     /######\
                          /##########################\  =====   /###################################################\
                         /############################\        /#####################################################\
               k  @  n  /##############################\ a    /#######################################################\   a     n
            ########################################################################################################################
            """)
        {
            Scenery = RuledPassScenery.Layers,
            Props = { ['k'] = "deco/markers", ['n'] = "deco/note" },
            Enemies = { ['a'] = (Monsters.SharpenerLizard, 12), ['b'] = (Monsters.StickyNote, 13) },
        },
        new(Fields.RulerBridge, """
                                                        c                       c
                                                      =====                   =====

                                            c
                                          =====                    ======

               k  @    n            k   a       t           a         b   t           b         k     a     n
            ##################______________________________________________________________####################
            ##################                                                              ####################
            """)
        {
            Scenery = RulerBridgeScenery.Layers,
            Depth = 1,
            Props = { ['k'] = "deco/markers", ['n'] = "deco/note", ['t'] = "deco/compasses" },
            Enemies = { ['a'] = (Monsters.Eraser, 16), ['b'] = (Monsters.SharpenerLizard, 17), ['c'] = (Monsters.PaperCrow, 18) },
        },
        new(Fields.LostStore, """
                                        ====
                                                               =====        =====
                                              k                                                   =====
                                          #########                     k     b
                                     a    #########     =====        ############         =====     k         ======
                                ###################                  ############                ########
                k   @   a   m   ###################      b   m     a ############       m       a########    b      a     m    k
            ########################################################################################################################
            """)
        {
            Scenery = LostStoreScenery.Layers,
            Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton" },
            Enemies = { ['a'] = (Monsters.Eraser, 5), ['b'] = (Monsters.Eraser, 7) },
        },
        new(Fields.Backstage, """
                    ======                                ======

                k   @    m                                    k    m
            ############################################################
            """)
        {
            Scenery = BackstageScenery.Layers,
            Props = { ['k'] = "deco/carton", ['m'] = "deco/cartons" },
        },
    ];

    public static FieldPlan? Find(int fieldId) => All.FirstOrDefault(plan => plan.Field.Id == fieldId);
}
