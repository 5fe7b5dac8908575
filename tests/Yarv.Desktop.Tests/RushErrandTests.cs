/*
 * Plays boss rushes and checks what they do to errands, grades and the next season. The usual path
 * is to register, get free, take an errand, call Fight until a condition holds and GiveUp to
 * return to the field. Fight and the season test push on the clock that the constructor also sets
 * as ServerClock, so they needn't wait for real time to pass.
 */
using System;
using System.Linq;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What a boss rush brings, and the errands that it fulfils. Its points count at the end, when there is no HUD any more.</summary>
public sealed class RushErrandTests : GameTest
{
    const int Errand = 23001, Points = 1500, Patrol = 21001;

    readonly LaterClock clock = new();

    public RushErrandTests() => (StartPlace, StartAfter, ServerClock) = ((202, 131, 6), 10004, clock);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    static Character Player => UserManager.I.MyUser.MainChara;

    [Fact]
    public void The_player_hears_in_the_field_that_it_is_done_and_where_to_report_it()
    {
        Register("ひなた");
        GetFree();
        Take(Errand);
        // The score is read off the screen: the fight ends as soon as some label is a plain number
        // of 1500 or more.
        Fight(static () => Texts().Exists(static label => int.TryParse(label.Text, out var score) && score >= Points));
        GiveUp();
        Read("たっせい！");

        var errand = Quests.GetUserOpenQuest(Errand)!;
        // The points make the errand clearable, not finished, because it still has to be reported.
        // The panel opened next must say where.
        Assert.Equal(QuestState.Clearable, errand.QuestState);
        BattleSceneManager.I.Panel.QuestNaviInfomation.Open(errand, isNotFound: true);
        Read("掲示板に報告しよう！\nタクシーで");
    }

    [Fact]
    public void A_talk_with_which_an_errand_ends_waits_for_the_way_back()
    {
        Register("ひなた");
        GetFree();
        Take(Patrol);
        Fight(static () => Quests.GetUserOpenQuest(Patrol) is { QuestState: QuestState.Clearable });
        Read("たっせい！");
        // These frames give the closing talk time to begin too early. Its words are read only
        // after GiveUp.
        Frames(200);
        Assert.True(BattleSceneManager.IsRushRunning);
        Assert.False(UserManager.I.MyUser.IsEvent);
        GiveUp();
        Read("二十。");
    }

    [Fact]
    public void A_new_grade_brings_its_ability_and_its_strength_in_the_midst_of_the_fight()
    {
        Register("ひなた");
        GetFree();
        // Taken before the first blow, as both are compared with later values. Abilities counts
        // anew at each call, so the fight ends with the first ability gained.
        var (known, strength) = (Abilities(), Player.MaxHp);
        Fight(() => Abilities() > known);
        Until(() => Player.MaxHp > strength, "more HP");
        Until(static () => Texts().Exists(static label => label.Text == "ひなたのグレードが上がった！"), "the news");
        Assert.True(BattleSceneManager.IsRushRunning);
        Assert.DoesNotContain(Logged, IsFault);

        static int Abilities() => AbilityProductionManager.I.GetCharacterAbilityPreviewData(Player.DataSet.UserCharacterId)!.Count;
    }

    [Fact]
    public void Who_has_read_how_a_season_ended_can_fight_in_the_next()
    {
        Register("ひなた");
        GetFree();
        Fight(static () => Texts().Exists(static label => int.TryParse(label.Text, out var score) && score >= Points));
        GiveUp();
        GetFree();
        clock.Later += TimeSpan.FromDays(7);
        BattleSceneManager.I.OnClickMove(SchoolSceneState.BossRush, force: true);
        // An open panel isn't enough: the back key is pressed only once the panel's input is
        // unlocked.
        Until(static () => UIManager.I.FindPanel<PanelBossRushResult>() is { IsOpened: true, InputLocker.IsLocked: false }, "the result");
        UIManager.I.OnBackKey();
        Tap("OK");
        Challenge();
    }

    static void Take(int errand)
    {
        // The start runs on over several frames, so the errand must be seen to be under way before
        // anything else is done.
        UIManager.I.Run(Quests.StartQuestAndEffect(errand, 0));
        Until(() => Quests.GetUserOpenQuest(errand) is { IsQuesting: true }, $"errand {errand}");
        GetFree();
    }

    /// <summary>Beats whoever is there. The next ones come soon.</summary>
    void Fight(Func<bool> isEnough)
    {
        BeginRush();
        Until(() =>
        {
            // Ten rounds of this loop put the clock on by one second, however long they really
            // take.
            clock.Later += TimeSpan.FromSeconds(0.1);
            // The list is copied because a blow may change it during the loop. An enemy gets minus
            // its whole HP, so one with 340 is sent -340, and those already at 0 are left out.
            foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Where(static enemy => enemy.Hp > 0).ToList())
                HpNpc.Send(-enemy.Hp, enemy);
            return isEnough();
        }, "enough of them");
    }

    /// <summary>The back key closes each reward. Only then does the button appear that leads back.</summary>
    static void GiveUp()
    {
        BattleSceneManager.I.Failed(BattleFailedType.Retire);
        Until(static () =>
        {
            // One panel is dealt with per round, the item detail first. The ranking result is
            // closed only when its button has grown to full scale, and the loop ends when the room
            // is a field again.
            if (UIManager.I.FindPanel<PanelItemDetail>() is { IsOpened: true })
                UIManager.I.OnBackKey();
            else if (UIManager.I.FindPanel<PanelRankingResult>() is { IsOpened: true, CloseButtonTransform.LocalScale.X: 1 } result)
                result.OnTouchClose();
            return MmoManager.I.CurrentRoomType == RoomType.Field;
        }, "the way back");
    }
}
