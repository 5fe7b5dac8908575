/*
 * Takes players through the lobby of a dungeon in two tests: two who start from the menu, and
 * three who meet at a tower and beat its king. Every player is a program with a log of its own, so
 * a meeting is awaited in the log of whoever should see it. In both tests Bodo's program is killed
 * on the way and started again under his name, and has to find the party without being led there.
 * SetOut needs all members in the lobby; Fight and the walk to the exit need them in the dungeon.
 */
using System;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>Programs that meet in a dungeon's lobby, set out together and win.</summary>
public sealed class PartyTests
{
    const string Number = "The party's number is ";

    static readonly TimeSpan Blow = TimeSpan.FromSeconds(0.25);

    /// <summary>Of the tower in the highland.</summary>
    static readonly (int Field, float X, float Y) TowerDoor = (201, 110, 5);

    /// <summary>Behind the king.</summary>
    const float StageExit = 54;

    [Fact]
    public async Task Two_players_go_from_the_menu_into_a_dungeon()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("party"));
        using var anna = world.Start("Anna");
        SmokeTests.Begin(anna, "Anna");
        SmokeTests.ArriveInField(anna);
        OpenPoster(anna);
        anna.TapUntilOpens("ルームを作る", "PanelMatchingMain");
        LeaveAndReturn(anna);
        anna.TakePicture("alone");
        // Read after LeaveAndReturn, which has opened the lobby anew, so that Bodo gets the latest
        // number.
        var number = NumberOf(anna);

        using (var bodo = world.Start("Bodo"))
        {
            SmokeTests.Begin(bodo, "Bodo");
            SmokeTests.ArriveInField(bodo);
            OpenPoster(bodo);
            bodo.TapUntilOpens("番号でさがす", "PanelSelectNumberDialog");
            Enter(bodo, number);
            bodo.Await("Anna has come");
            anna.Await("Bodo has come");
            anna.TakePicture("together");
        }

        anna.Await("Bodo has left");
        // The new program is neither begun nor given the number: it must come back to Anna by
        // itself.
        using var again = world.Start("Bodo");
        again.Await("Anna has come");       // before or after the lobby has opened
        again.TakePicture("again");

        SetOut(anna, again);
        anna.Close();
        again.Close();
    }

    [Fact]
    public async Task Three_find_each_other_by_number_invitation_and_chance_and_beat_the_king_though_one_gets_lost()
    {
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("tower"), startPlace: TowerDoor, enemyHp: 1, enemyAttack: 1);
        using var anna = world.Start("Anna");
        using var cleo = world.Start("Cleo");
        using (var bodo = world.Start("Bodo"))
        {
            // Returns when all three stand before the floor, as the steps below take turns between
            // them.
            Parallel.Invoke(() => OpenFloor(anna, "Anna"), () => OpenFloor(bodo, "Bodo"), () => OpenFloor(cleo, "Cleo"));
            anna.TapUntilOpens("ルームを作る", "PanelMatchingMain");
            bodo.TapUntilOpens("番号でさがす", "PanelSelectNumberDialog");
            Enter(bodo, NumberOf(anna));
            anna.Await("Bodo has come");
            Follow(anna);
            // Bodo has to follow Anna, or InviteFollower would not find him among her followers.
            Follow(bodo);
            Leave(bodo, "PanelTowerDungeonList");

            anna.Await("Bodo has left");
            InviteFollower(anna);
            OpenFloor(bodo);
            // Bodo and Cleo tap the same button, but he does so while only the invitation is out,
            // and she after the lobby has been opened to all.
            ComeByChance(anna, bodo, "Bodo");
            OpenToAll(anna);
            ComeByChance(anna, cleo, "Cleo");
            SetOut(anna, bodo, cleo);
        }

        anna.Await("Bodo has left");
        using var again = world.Start("Bodo");
        again.Await("Anna has come");
        // From here on "again" stands for Bodo, whose first program has been killed at the end of
        // the block.
        PlayedGame[] party = [anna, again, cleo];
        Fight(party);
        Parallel.ForEach(party, static game => new Road(game).GoTo(StageExit, "PanelDungeonResult has opened"));
        foreach (var game in party)
        {
            game.TakePicture("result");
            game.TapUntilCloses("もどる", "PanelDungeonResult");
            game.Await("The player plays");
            game.Close();
        }
    }

    /// <summary>Who comes for the first time is told something before.</summary>
    static void OpenFloor(PlayedGame game, string name)
    {
        SmokeTests.Begin(game, name);
        SmokeTests.ArriveInField(game);
        var road = new Road(game);
        road.Open("PanelTalk", TowerDoor.X);
        road.SkipTalk();
        game.Opens("PanelTowerDungeonList");
        game.Closes("PanelTransition");
        OpenFloor(game);
    }

    /// <summary>The first floor is the lowest. A tap that comes too late hits nothing there.</summary>
    static void OpenFloor(PlayedGame game)
    {
        game.TakePicture("floors");
        // Pulls the list 400 pixels up, towards its lowest floor. The tap after it goes to a place
        // and not to a named button, so it doesn't wait for rest, but is repeated until the panel
        // opens.
        game.DragAtOnce(288, 700, 0, -400, 0.3);
        game.TapUntilOpens(545, 820, "PanelTowerDungeonDetail");
    }

    /// <summary>Follows whoever has the second seat of the lobby.</summary>
    static void Follow(PlayedGame game)
    {
        game.TapUntilOpens(217, 850, "OtherUserProfile");
        game.Tap("フォロー");
        game.Opens("DialogControl");
        game.TapUntilCloses("とじる", "DialogControl");
        game.TapUntilCloses("close", "OtherUserProfile");
    }

    static void InviteFollower(PlayedGame game)
    {
        game.TapUntilOpens("友達招待", "PanelFriendInvite");
        game.TapUntilOpens("フォロワーを招待", "PanelInviteFollowList");
        game.Tap(500, 224);
        game.TapUntilOpens("招待する", "DialogControl");
        game.TakePicture("invited");
        // Waits for the list and not for the dialog above it. If the first tap closes the dialog
        // alone, the wait taps again after 3 seconds without a change of panels, wherever the text
        // stands then.
        game.TapUntilCloses("とじる", "PanelInviteFollowList");
        game.TapUntilCloses("とじる", "PanelFriendInvite");
    }

    static void OpenToAll(PlayedGame game)
    {
        game.TapUntilOpens("お任せ招待", "DialogControl");
        game.Tap("はい");
        // This is a second dialog, after the answer to the first. The wait has already passed the
        // first one's line, so it can't be mistaken for this one.
        game.Opens("DialogControl");
        game.TapUntilCloses("OK", "DialogControl");
    }

    static void ComeByChance(PlayedGame maker, PlayedGame game, string name)
    {
        game.TapUntilOpens("おまかせ参加", "PanelMatchingMain");
        maker.Await(name + " has come");
        game.TakePicture("came by chance");
    }

    static void SetOut(params PlayedGame[] party)
    {
        // All tap before anybody is waited for, so that no player's wait holds up the tap of
        // another.
        foreach (var game in party)
            game.Tap("準備完了！");
        foreach (var game in party)
        {
            game.Closes("PanelMatchingMain");
            game.TakePicture("sets out");
        }
    }

    /// <summary>All run to the king, and strike wherever he has gone.</summary>
    static void Fight(PlayedGame[] party)
    {
        var steps = 0;
        party[0].Repeat(() =>
        {
            // Two rounds to the right, then one to the left: steps 0 and 1 give 142, step 2 gives
            // -142, step 3 gives 142 again. The way is chosen once for each round, so all run
            // together.
            var way = steps++ % 3 == 2 ? -142 : 142;
            Parallel.ForEach(party, game => Strike(game, way));
        }, () => party[0].Log.Any(static line => line.Contains("ハリボテ大王 has vanished")), "the end of the king");
    }

    static void Strike(PlayedGame game, int way)
    {
        const int combo = 5;
        // Drag would wait until the ground moves, and fail if the king blocks the way; this one
        // goes on regardless. With the five blows a round takes at least 2.25 seconds.
        game.DragAtOnce(288, 700, way, 0, 1);
        for (var i = 0; i < combo; i++)
        {
            game.Strike();
            Thread.Sleep(Blow);
        }
    }

    /// <summary>
    /// A line that ends in "The party's number is 1234" gives "1234". Last throws if there is no
    /// such line, so a lobby must have been opened before.
    /// </summary>
    static string NumberOf(PlayedGame game) => game.Log.Last(static line => line.Contains(Number)).Split(Number)[1].Trim();

    static void Enter(PlayedGame game, string number)
    {
        // No log line is awaited between the digits. A wait could repeat the last tap and so enter
        // a digit twice.
        foreach (var digit in number)
            game.Tap($"{digit}");
        game.TakePicture("number");
        game.Tap("OK");
        game.Opens("PanelMatchingMain");
    }

    /// <summary>Who leaves the lobby finds the list again from which he came.</summary>
    static void LeaveAndReturn(PlayedGame game)
    {
        Leave(game, "PanelDungeonList");
        game.TapUntilOpens("わすれもの倉庫", "PanelDungeonDetail");
        game.TapUntilOpens("ルームを作る", "PanelMatchingMain");
    }

    static void Leave(PlayedGame game, string list)
    {
        // Asks to leave, confirms, and then expects the list named by the caller, which differs
        // between the menu's dungeons and the tower.
        game.TapUntilOpens("back", "DialogControl");
        game.ComesToRest(288, 500);
        game.TakePicture("leave");
        game.Tap("はい");
        game.Opens(list);
        game.Closes("PanelTransition");
        game.TakePicture("list again");
    }

    static void OpenPoster(PlayedGame game)
    {
        game.TapUntilOpens("協力", "PanelDungeonList");
        game.Closes("PanelTransition");
        game.TakePicture("list");
        game.TapUntilOpens("わすれもの倉庫", "PanelDungeonDetail");
        game.TakePicture("poster");
    }
}
