/*
 * Plays one way with a single program: up the rope, by taxi to the school, into the shop and back
 * to the schoolyard. Each method leaves the game on the panel from which the next one starts;
 * ChangeClothes and SendSomebodyHome both end at PanelGlobalMenu. Steps that the log tells are
 * awaited there, others by watching a place on the screen until it rests.
 */
using System;
using System.IO;
using System.Threading;

namespace Yarv.Tests;

/// <summary>Up a rope in the forest, home by taxi, through the school, and into new clothes. The pictures lie in artifacts/journey afterwards.</summary>
public sealed class JourneyTests : PlayerTest
{
    /// <summary>Until the taxi is in the picture.</summary>
    static readonly TimeSpan Boarding = TimeSpan.FromSeconds(1.5);

    static readonly string Pictures = Artifacts.PictureFolder("journey");

    [Fact]
    public void A_player_climbs_a_rope_rides_home_and_looks_into_the_school()
    {
        Directory.CreateDirectory(Pictures);
        using var game = new PlayedGame(Screen, Data, Path.Combine(Pictures, "way"), "--begin", "104,285,6");
        SmokeTests.Begin(game, "Hinata");
        SmokeTests.ArriveInField(game);
        game.TakePicture("forest");
        Climb(game);
        RideHome(game);
        game.Close();
    }

    static void Climb(PlayedGame game)
    {
        // Y grows downwards, so this pulls 240 pixels up. The finger stays down while the waits
        // run and is lifted only when the rope has been left.
        game.Pull(288, 700, 0, -240);
        game.Await("holds a rope");
        game.TakePicture("rope");
        game.Await("has left the rope");
        game.LetGo();
    }

    static void RideHome(PlayedGame game)
    {
        game.TapUntilOpens("taxi", "PanelSmartPhone");
        // The wait before can't have taken this line for its own: "PanelSmartPhone has opened"
        // isn't part of "PanelSmartPhoneTaxi has opened".
        game.Opens("PanelSmartPhoneTaxi");
        game.Closes("PanelSmartPhoneSplashImage");
        game.Tap("学園前");
        game.ComesToRest(415, 931);
        game.TakePicture("question");
        game.Tap("はい");
        game.Await("takes a taxi");
        Thread.Sleep(Boarding);
        game.TakePicture("taxi");
        game.Await("comes by a taxi");
        game.Opens("PanelBattle");
        game.TakePicture("at home");
        game.Tap("売店");
        game.Opens("PanelShop");
        game.Closes("PanelTransition");
        ChangeClothes(game);
        SendSomebodyHome(game);
        game.Tap("校庭");
        SmokeTests.ArriveInField(game);
        game.TakePicture("new clothes");
    }

    /// <summary>The first pupil pulls a hoodie over.</summary>
    static void ChangeClothes(PlayedGame game)
    {
        game.Tap("パーティ");
        game.Opens("PanelParty");
        game.Closes("PanelTransition");
        game.TakePicture("party");
        game.TapUntilOpens("member0", "PartyTopStatusWindow");
        game.Tap("装備");
        game.Opens("PanelEditCharacter");
        game.Tap(66, 464);
        game.ComesToRest(177, 840);
        // From (177, 840) by way of (232, 660) to (288, 480), held there for half a second and
        // dropped. A drag isn't repeated as a tap is, so its start has to be at rest before.
        game.DragAtOnce(177, 840, 111, -360, 0.5);
        game.Await("puts on パーカー");
        game.ComesToRest(440, 600);
        game.TakePicture("hoodie");
        // Two steps back: the first opens the status window again, the second leads to the menu
        // that the next method needs.
        game.TapUntilOpens("back", "PartyTopStatusWindow");
        game.Tap("back");
        game.Opens("PanelGlobalMenu");
    }

    /// <summary>The third pupil is pulled out of the party, and a place of the stage stays empty.</summary>
    static void SendSomebodyHome(PlayedGame game)
    {
        game.TapUntilOpens("編成", "PanelDeck");
        game.ComesToRest(534, 156);
        // Ends at (534, 376), below the place from which the pupil is taken.
        game.DragAtOnce(534, 156, 0, 220, 0.5);
        game.ComesToRest(480, 400);
        game.TakePicture("deck");
        game.TapUntilCloses("back", "PanelDeck");
        game.Opens("PanelGlobalMenu");
        game.ComesToRest(290, 200);
        game.TakePicture("party of two");
    }
}
