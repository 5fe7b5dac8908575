/*
 * Fights the postman in dungeon 9115 and follows what comes after, up to the end of the delivery
 * quest. The tests set the player at X 30, where the fight begins, and go on from there by GoOn,
 * Strike and Beat. They look at the way home, a new start in the middle of the boss's fall, the
 * picture during the fight, ailments after the victory, and the talk about his arms. Most need the
 * quest taken, but the picture and one case of the arms go without it.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The end of the second chapter.</summary>
public sealed class PostmanTests : ParcelTest
{
    const int ParcelHill = 9115, Delivery = 10004, Postman = 2911, RightArm = 2912;

    public PostmanTests() => StartAfter = 10003;

    [Fact]
    public void Whoever_has_beaten_the_postman_sees_the_evening_in_the_yard()
    {
        Enter(ParcelHill, Delivery);
        Player.Transform.Position = new Vector3(30, 5, 0);
        GoOn(static () => Find(Postman) is { Hp: > 0 } && !EventManager.I.IsPlayingVistrelEvent, "the postman");
        // The bar has to have slid in fully, to X 0, and the time must be showing with it.
        GoOn(static () => BattleSceneManager.I.Panel is { BossHpGaugeUIs: [{ Root.AnchoredPosition.X: 0 }], BossTimeDisplay.Object.ActiveInTree: true },
            "the time below his bar");
        Beat(Postman, Delivery);
        Report();
        GoOn(static () => Quests.GetUserOpenQuest(Delivery) is null, "the end of the story");
        GoOn(static () => IsInField, "the field");
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Who_starts_the_game_anew_while_he_falls_comes_back_to_an_open_way_out()
    {
        Enter(ParcelHill, Delivery);
        Player.Transform.Position = new Vector3(30, 5, 0);
        GoOn(static () => Find(Postman) is { Hp: > 0 } && !EventManager.I.IsPlayingVistrelEvent, "the postman");
        // Stops while the camera still presents his fall, so that the new start comes in the
        // middle of it.
        Strike(Postman, static () => Find(Postman) is not { Hp: > 0 } && CameraManager.I.IsPresenting);
        Start();
        GoOn(static () => IsInField, "the hill");
        Assert.Equal(RoomType.Dungeon, MmoManager.I.CurrentRoomType);
        Leave();
        // The victory must have been kept through the new start, or the quest would still be in
        // progress.
        Assert.Equal(QuestState.Clearable, Quests.GetUserOpenQuest(Delivery)!.QuestState);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void The_picture_of_his_fight_holds_the_player_and_nothing_of_the_upper_menus()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Enter(ParcelHill);
        Player.Transform.Position = new Vector3(30, 5, 0);
        var camera = CameraManager.I.CachedCharacterCamera!;
        GoOn(() => IsInField && camera is { HasGazedObject: true, IsZoomingEvent: false }, "the postman");
        // Once far to the left and once far to the right, each for 180 frames, so that the camera
        // can settle.
        foreach (var x in (float[])[18, 41])
        {
            for (var i = 0; i < 180; i++)
            {
                Player.Transform.Position = new Vector3(x, 5, 0);
                Player.Hp = Player.MaxHp;
                Frame();
            }

            Assert.False(IsOnScreen(BattleSceneManager.I.Panel.TweenLeftTop.Root));
            // The player's distance from the camera as a share of the visible width. With a width
            // of 20 and the camera at 25, an X of 18 gives -0.35, which just passes.
            Assert.InRange((x - camera.Transform.Position.X) / camera.ScreenSizeInWorldCoordinates.X, -0.35f, 0.35f);
        }
    }

    [Fact]
    public void What_hinders_the_way_to_the_exit_wears_off_after_the_victory()
    {
        int[] ailments = [103, 106, 107];       // blind, dizzy, glued
        Enter(ParcelHill, Delivery);
        Player.Transform.Position = new Vector3(30, 5, 0);
        // Unlike Strike, it holds its blows while an event plays, and it ends as soon as the
        // victory turns the effects off.
        GoOn(static () =>
        {
            if (Find(Postman) is { Hp: > 0 } enemy && !EventManager.I.IsPlayingVistrelEvent)
                enemy.Damage(Blow(100_000));
            return GlobalDataManager.I.DungeonManager.IsDisableEnchantEffect;
        }, "the victory");
        foreach (var id in ailments)
            Player.EnchantController.Add(new Proto.Game2room.Enchant { Id = id, Expires = TimeManager.I.UtcNow().AddSeconds(3) });
        // Assert.Subset takes the larger set first. All three must have taken hold, or their end
        // would prove nothing.
        Assert.Subset(Player.EnchantController.GetAllEnchantIds().ToHashSet(), ailments.ToHashSet());
        GoOn(() => !Player.EnchantController.GetAllEnchantIds().Intersect(ailments).Any(), "their end");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_whoever_delivers_is_told_what_his_arms_are_for(bool isTaken)
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        if (isTaken)
            Take(Delivery);
        Enter(ParcelHill);
        Player.Transform.Position = new Vector3(30, 5, 0);
        GoOn(static () => Find(RightArm) is { Hp: > 0 } && !EventManager.I.IsPlayingVistrelEvent, "his arm");
        Frames(60);
        // Two thirds of what he has: at 900 Hp a blow of 600, which leaves the arm standing.
        Find(RightArm)!.Damage(Blow(Find(RightArm)!.Hp * 2 / 3));
        var (isTold, isInterrupted, frames) = (false, false, 0);
        Until(() =>
        {
            Player.Hp = Player.MaxHp;
            isTold |= TalkManager.I.Panel != null;
            isInterrupted |= EventManager.I.IsPlayingVistrelEvent;
            // Waits more than 400 frames even without the quest, so that a late talk would still
            // be caught. With it, both the talk and the event must have come as well.
            return ++frames > 400 && (!isTaken || isTold && isInterrupted);        // the servers are asked who knows it
        }, "what his arms are for");
        // Both are expected with the quest and neither without it.
        Assert.Equal((isTaken, isTaken), (isTold, isInterrupted));
    }

    static bool IsOnScreen(Component region)
    {
        List<Graphic> parts = [];
        region.GetAll(Scope.Children, parts, activeOnly: true);
        // Looks at the left edge alone: a part from -120 to -10 is off the screen, one from -50 to
        // 10 is on it.
        return parts.Exists(static part => EngineUtility.GetScreenRectFromRectTransform(part.RectTransform, part.Canvas!.Root).Right > 0);
    }
}
