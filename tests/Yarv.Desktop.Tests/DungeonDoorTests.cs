/*
 * Leads a player to dungeon doors and into the lobby, and checks what he reads when a dungeon is
 * closed, refuses him or changes its party. Most tests begin with Arrive, or with EnterLobby,
 * which builds on it. Some situations are made by feeding data straight into the managers, such as
 * an ended schedule or a new list of members. AssertFree closes several tests by making sure that
 * the player can act again and no fault was logged.
 */
using System;
using System.Collections.Generic;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player on his way into dungeons that don't want him any more.</summary>
public sealed class DungeonDoorTests : GameTest
{
    const int Tower = 912, FirstFloor = 9121, Encore = 9131;

    static DungeonManager Dungeons => GlobalDataManager.I.DungeonManager;

    public DungeonDoorTests() => StartPlace = (201, 110, 5);

    [Fact]
    public void A_dungeon_that_closes_while_the_player_reads_about_it_leads_him_back_to_the_field()
    {
        Arrive();
        LightInstanceDungeonObject.OpenDungeonDialog(DungeonType.Tower, Tower);
        Until(static () => UIManager.I.FindPanel<PanelTowerDungeonList>() is { IsOpened: true }, "the tower");
        // Scrolls the list to a fixed end so that the floor to be tapped is in view.
        UIManager.I.FindPanel<PanelTowerDungeonList>()!.ScrollRect.Normalized = default;
        Tap("国語の階");
        Until(static () => UIManager.I.FindPanel<PanelTowerDungeonDetail>() is { IsOpened: true }, "the floor");
        // Lets the schedule end one second ago while the details are already open, so the closing
        // is noticed only at the next tap.
        DungeonScheduler.I.SetMasterData([new MasterDungeonGroupSchedule { GroupId = Tower, EndAt = DateTime.UtcNow.AddSeconds(-1) }]);
        Tap("ルームを作る");
        Read("終了しました");
        Tap("OK");
        AssertFree();
        // The client must stop by itself, without asking the server to create a room.
        Assert.Empty(Calls("/dungeon/create"));
    }

    [Fact]
    public void Who_is_turned_away_reads_why_and_has_his_hands_free()
    {
        Arrive();
        BattleSceneManager.I.RunOnStage(PanelDungeonDetail.Show(Dungeon(Encore), null));
        Tap("ルームを作る");
        Read("入れます");
        Tap("OK");
        AssertFree();
        Assert.False(PanelMatchingMain.WillOpen);
    }

    [Fact]
    public void A_door_that_is_still_shut_says_what_opens_it()
    {
        int[] roomsAtPond = [914, 915];     // one of them each day
        Arrive();
        // Picks whichever of the two is open now, so the test doesn't depend on the day it runs.
        LightInstanceDungeonObject.OpenDungeonDialog(DungeonType.Normal, Array.Find(roomsAtPond, DungeonScheduler.I.IsOpen));
        Read("「小包の山」をクリアすると\nひらきます");
        Tap("とじる");
        AssertFree();
    }

    [Fact]
    public void Two_finds_of_a_floor_take_turns()
    {
        const int crown = 620000401, scissors = 603000101;
        var floor = Dungeon(FirstFloor);
        floor.PickupItemIds = [crown, scissors];
        Arrive();
        BattleSceneManager.I.RunOnStage(PanelDailyDungeonDetail.Show(floor, 911, 1, false));
        // Waits for the first find, the second and the first again, which proves a full turn. The
        // list pattern demands exactly one visible icon, so both showing together would not pass.
        foreach (var place in new[] { 0, 1, 0 })
            Until(() => Shown() is [var icon] && icon.Transform.SiblingIndex == place, $"find {place}");

        static List<IconButton> Shown()
        {
            List<IconButton> icons = [];
            if (UIManager.I.FindPanel<PanelDailyDungeonDetail>() is { } panel)
                panel.PickupItemIconRoot.GetAll(Scope.Children, icons, activeOnly: true);
            return icons;
        }
    }

    [Fact]
    public void Who_is_told_about_a_door_stands_above_the_talk_and_gets_his_view_back()
    {
        const int talk = 52000112;
        Arrive();
        // Size and offset are noted before the talk, as the talk changes the view and the end of
        // the test compares against them.
        var view = CameraManager.I.MainCamera!;
        var (size, offset) = (view.CameraSize, view.OverallOffset.Value);
        BattleSceneManager.I.RunOnStage(TalkManager.I.TellOnce(talk));
        Read("教科書を");
        var feet = view.MyCamera.WorldToViewport(UserManager.I.MyUser.MainChara.Transform.Position).Y;
        // The feet are measured in parts of the screen's height: above what the talk covers, but
        // no higher than 0.9.
        Assert.InRange(feet, TalkManager.I.Panel!.Covered, 0.9f);

        Tap("スキップ");
        Until(static () => !TalkManager.I.IsPlayingStory, "the end of the talk");
        // Gives the camera time to glide back before its size and offset are compared exactly.
        Frames(60);
        AssertFree();
        Assert.Equal((size, offset), (view.CameraSize, view.OverallOffset.Value));
    }

    [Fact]
    public void Whom_the_room_takes_for_not_ready_sees_it_in_the_lobby()
    {
        EnterLobby();
        // First brings the own flag, the member list and the button into agreement on being ready.
        // The later update changes the member list alone, and both the button and the flag must
        // follow it.
        Dungeons.IsReady = true;
        Dungeons.UpdateReadyUser(UserManager.I.MyUserModel!.Id, true);
        PanelMatchingMain.UpdateReady();
        Read("準備を やめる");
        Dungeons.UpdateReadyUser(UserManager.I.MyUserModel!.Id, false);
        Read("準備完了！");
        Assert.False(Dungeons.IsReady);
    }

    [Fact]
    public void Who_is_left_of_a_party_can_invite_others()
    {
        const string button = "友達招待", wait = "まっています";
        var (own, friend) = (new DungeonMember(), new DungeonMember { UserId = 1 });
        EnterLobby();
        // The id can be filled in only now, because the user's model comes with the registration
        // inside EnterLobby.
        own.UserId = UserManager.I.MyUserModel!.Id;
        // With the friend listed first the invite button must vanish and the waiting text appear.
        // Once he is alone in the list, this must turn round.
        Hear(friend, own);
        Until(static () => !Sees(button), "the friend's party");
        Read(wait);
        Hear(own);
        Read(button);
        Assert.False(Sees(wait));

        static void Hear(params List<DungeonMember> members) => Dungeons.AddStatusDungeonParam(new() { DungeonId = FirstFloor, Members = members });
    }

    [Fact]
    public void An_invitation_that_has_waited_is_not_read_out_in_the_lobby()
    {
        const string invitation = "いっしょに いこう！", news = "フォロワーになりました。";
        EnterLobby(static () =>
        {
            PanelBattle.InformationManager.Play(invitation, InformationType.Offer, 5);
            PanelBattle.InformationManager.Play(news, InformationType.Follower, 5);
        });
        Until(() =>
        {
            // Checked on each poll, so the invitation fails the test even if it shows just briefly
            // before the news.
            Assert.False(Sees(invitation));
            return Sees(news);
        }, news);
    }

    [Fact]
    public void An_invitation_waits_until_the_player_has_closed_what_he_invites_with()
    {
        const string invitation = "番号 12345「わすれもの倉庫」そうたより", sheet = "番号を コピー";
        EnterLobby();
        Tap("友達招待");
        Until(static () => Sees(sheet), sheet);
        // Played while the invitation sheet is open, so it has to be held back.
        PanelBattle.InformationManager.Play(invitation, InformationType.Offer, 5);
        Tap(sheet);
        Read("をコピーしました");
        Tap("OK");
        // The dialog is closed but the sheet still stands, so even after 300 frames the invitation
        // must not have appeared. Closing the sheet then releases it.
        Frames(300);
        Assert.False(Sees(invitation));
        Tap("とじる");
        Read(invitation);
    }

    /// <param name="onWay">Runs while the player is between field and lobby.</param>
    static void EnterLobby(Action? onWay = null)
    {
        Arrive();
        // The dungeon has to be set up before the join is asked for, so that the lobby knows which
        // one it stands for.
        Dungeons.Setup(Dungeon(FirstFloor));
        MmoManager.I.CreateMatchingJoin(FirstFloor);
        Until(static () => !IsInField, "the way");
        onWay?.Invoke();
        Until(static () => PanelMatchingMain.IsOpen, "the lobby");
    }

    /// <summary>
    /// Built by hand with empty texts, so that tests can alter it, as the one with two finds does,
    /// without touching shared master data.
    /// </summary>
    static MasterDungeon Dungeon(int id) => new() { Id = id, Name = "", TargetText = "", MaxMember = 4 };

    static void Arrive()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
    }

    void AssertFree()
    {
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }
}
