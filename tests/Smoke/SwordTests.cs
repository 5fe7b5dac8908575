/*
 * Plays one game from the name entry to the end of a monster, in a world opened for it. Each step
 * leaves the screen where the next one begins, so their order matters: LookAtMaterials closes the
 * phone again, Make ends with the recipe list still open, and Hold goes on from there and closes
 * it before the tap on 校庭 leads back to the field. Steps wait for panels or for lines in the
 * game's log; Combo and Slide are fixed pauses.
 */
using System;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>
/// The first sword of one's own: the phone shows what the hill has left, the craft room makes 名人のじょうぎ from it, a pupil takes it, and it
/// strikes on the hill.
/// </summary>
public sealed class SwordTests
{
    const int Pin = 211000101, Crumbs = 221000101;

    const float Hill = 110;

    static readonly TimeSpan Combo = TimeSpan.FromSeconds(2);
    static readonly TimeSpan Slide = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task A_player_makes_a_sword_and_strikes_with_it()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("sword"), startPlace: (101, 74, 6));
        // Set before the game starts, so that the new player already owns three of each when Make
        // needs them.
        world.StartItems = [ItemIds.Amount(Pin, 3), ItemIds.Amount(Crumbs, 3)];
        using var game = world.Start("Hinata");
        SmokeTests.Begin(game, "Hinata");
        SmokeTests.ArriveInField(game);
        LookAtMaterials(game);
        Make(game);
        Hold(game);
        game.Tap("校庭");
        SmokeTests.ArriveInField(game);
        Strike(game);
        game.Close();
    }

    static void LookAtMaterials(PlayedGame game)
    {
        game.TapUntilOpens("PhoneButton", "PanelSmartPhone");
        game.TapUntilOpens("bag", "PanelSmartPhoneInventory");
        game.ComesToRest(82, 268);
        game.TakePicture("materials");
        game.Press("Escape");
        game.Closes("PanelSmartPhoneInventory");
        game.TapUntilCloses("home", "PanelSmartPhone");
    }

    static void Make(PlayedGame game)
    {
        game.TapUntilOpens("クラフト", "PanelCraftRoom");
        game.Closes("PanelTransition");
        game.TapUntilOpens(155, 510, "PanelCraftRecipeList");
        // The header's closing is the sign that the work has begun, and its opening again, awaited
        // below, that it is over. The picture between them shows the work.
        TapInTurn(game, "PanelCraftRoomHeader has closed", (100, 450), (300, 960));
        game.TakePicture("work");
        game.Await("PanelCraftRoomHeader has opened");
        game.ComesToRest(288, 800);
        game.TakePicture("sword");
    }

    static void Hold(PlayedGame game)
    {
        TapInTurn(game, "PanelEditCharacter has opened", (288, 800), (100, 660), (440, 680));
        game.Await("puts on 名人のじょうぎ");
        game.TakePicture("in her hand");
        game.TapUntilCloses("back", "PanelEditCharacter");
        game.TapUntilCloses("もどる", "PanelCraftRecipeList");
    }

    /// <summary>Each place does something only when the one before has been tapped.</summary>
    static void TapInTurn(PlayedGame game, string line, params (int X, int Y)[] places)
    {
        // A tap that came too early is made good by going through all places again. Any matching
        // line in the log ends this, so the line mustn't have been logged before.
        game.Repeat(() =>
        {
            foreach (var (x, y) in places)
            {
                game.TapAtOnce(x, y);
                Thread.Sleep(Slide);
            }
        }, () => game.Log.Any(logged => logged.Contains(line)), line);
        game.Await(line);
    }

    static void Strike(PlayedGame game)
    {
        new Road(game).GoTo(Hill, "The player comes to");
        // One blow may not be enough: the drag to the right moves on between blows, until the log
        // tells of something that has vanished.
        game.Repeat(() =>
        {
            game.Strike();
            Thread.Sleep(Combo);
            game.TakePicture("blow");
            game.DragAtOnce(288, 700, 142, 0, 2);
        }, () => game.Log.Any(static line => line.Contains("has vanished")), "the end of a monster");
    }
}
