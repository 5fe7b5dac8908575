/*
 * Lays out three halls that shut around their crowds, a climb over shelves, and a locked door with
 * its button. The number of a hall ties its blinds, view, area and crowd together, and the crowd's
 * call is one higher. Placement.Waves groups the crowds by that call and sorts them, so the halls'
 * numbers must rise in the order of the fight.
 */
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>わすれもの倉庫: three shut halls, one after the other, with a way over the shelves between them.</summary>
static class LostStorePlan
{
    // Numbers of lock areas: of their blinds, then of who comes, then of the area itself.
    const int FirstHall = 10, SecondHall = 20, ThirdHall = 30;

    /// <summary>
    /// Made once and shared, while Plan draws up a new plan at each read. Its id, times 1000, is
    /// the base for the numbers of things and spawn points.
    /// </summary>
    public static readonly Fields.Field Field =
        new(Fields.LostStore, Fields.Plain, "わすれもの倉庫", 0, 120, 40, Environment.Mine) { Location = 14, Paper = GroundPaper.Store };

    /// <summary>
    /// The calls are 11, 21 and 31, with 3, 3 and 1 marks; as spawn points they take the numbers
    /// 500 to 506 after the field's thousand. D stands in both Props and Things, so the frame and
    /// the locked door come to the same place. H is the right end of a block four columns wide and
    /// two rows high, and its offset of -1.5 moves the cave to the middle, over the satchel drawn
    /// inside. Only the third hall is given a graph of its own, LastFight.
    /// </summary>
    public static FieldPlan Plan => new(Field, """
                                    ====                             !  !  !
                                                           =====        =====
                                          k v                                                 =====
                                      #########                     e     b   z         G
         k i  @       O  g  #####a    #########     =====        ############         =====     e         ======
        ################  ==%%%%###############                  ############                ########
        ################T   %C%H############### [   X1 VAm1  1 p]############   W ( q2UB2 2 )######## { P  YL 3s } D  C m  kxE
        ########################################################################################################################
        """)
    {
        Scenery = LostStoreScenery.Layers,
        Props = { ['k'] = "deco/cartons", ['m'] = "deco/carton", ['D'] = "treasure/door_frame" },
        Enemies = { ['a'] = (Eraser.Number, 4), ['b'] = (Eraser.Number, 5) },
        Crowds =
        {
            ['1'] = (PinChick.Number, 4, FirstHall + 1), ['2'] = (BandRabbit.Number, 4, SecondHall + 1),
            ['3'] = (TapeSnail.LastAct, 4, ThirdHall + 1),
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
            ['C'] = Treasures.LostSatchel, ['E'] = Switches.WayOut, ['x'] = Signs.GuideToExit(ThirdHall),
            ['T'] = Switches.Carton.Placed(), ['W'] = Switches.CartonWall.Placed(),
        },
    };
}
