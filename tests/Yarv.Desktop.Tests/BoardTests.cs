/*
 * Follows a player from the quest board to a quest and back into the field, through taps, waits
 * and the managers' state. Most tests open the first quest's sheet, by OpenFirstSheet or by the
 * same steps, and then try one way on from there: accepting, closing, tapping in haste or letting
 * a quest run out. Two others start a quest or a story directly and look at what the field shows
 * afterwards. Until repeats its condition, so some conditions also act, such as closing a panel or
 * clicking a talk onwards.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player at the quest board, in the real field.</summary>
public sealed class BoardTests : GameTest
{
    const int FirstQuest = 1001;

    public BoardTests() => StartPlace = (101, 52, 6);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    [Fact]
    public void A_player_takes_a_quest_and_has_his_hands_free_again()
    {
        OpenFirstSheet();
        Tap("受ける");
        Until(() => Quests.GetUserOpenQuest(FirstQuest) is { IsQuesting: true }, "the quest");
        // Asks the board to close at every try, since a single request could come while the logo
        // still holds it.
        Until(() =>
        {
            var board = UIManager.I.FindPanel<PanelQuestBoard>();
            if (board != null)
                board.OnTouchClose();       // which the quest's logo holds up
            return board == null;
        }, "the end of the visit");
        GetFree();
        // Exactly one sign may lead to the quest, and only one whose way has been found has
        // cursors to tap on.
        var way = Assert.Single(UIManager.I.PanelTargetNavi!.QuestNavis, way => way.Quest.QuestId == FirstQuest && way.IsFound);
        var cursor = way.Cursors.First();
        Tap(cursor.LengthText);
        // A tap sends the cursor away; OpenCursor has to bring the same one back.
        Until(() => !cursor.IsView && !cursor.Object.Active, "the cursor's flight to its quest");
        way.OpenCursor();
        Until(() => cursor.Object.Active, "the way, shown again");
    }

    /// <summary>The talk ends before the way has been found.</summary>
    [Fact]
    public void A_quest_that_has_begun_in_a_talk_is_pointed_out()
    {
        Register("ひなた");
        GetFree();
        // Waits until the quest has started completely, for only then is there something to point
        // to.
        Until(EventManager.I.Run(EventManager.I.StartQuest(FirstQuest, 0)));
        EventManager.I.PointToStartedQuests();
        Until(static () =>
        {
            List<EffectController> effects = [];
            EffectManager.I.GetAll(Scope.Children, effects);
            return effects.Exists(static effect => effect.EffectId == Effects.CursorPops);
        }, "the sparkles around its cursor");
    }

    /// <summary>Who reports the first of several quests would wait for his gems in vain.</summary>
    [Fact]
    public void A_sheet_tells_when_its_story_pays_only_at_the_end()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Tap("みる");
        Until(() => UIManager.I.FindPanel<PanelQuestBoard>() is { IsOpened: true }, "the board");
        // The first round gives the quest a successor, 1002, and expects the note about a later
        // reward; the second gives it none, 0, and expects no note.
        foreach (var next in new[] { FirstQuest + 1, 0 })
        {
            // Changed before the tap, so that the sheet is opened with this value.
            Quests.GetMasterOpenQuest(FirstQuest)!.NextQuestId = next;
            Tap("にげた画びょう");
            Until(() => UIManager.I.FindPanel<QuestInformationDialog>() is { IsOpened: true }, "its sheet");
            Assert.Equal(next > 0, UIManager.I.FindPanel<QuestInformationDialog>()!.LaterRewardInfo.Active);
            Tap("とじる");
            // Without this wait the next round could find the old sheet and judge that one.
            Until(() => UIManager.I.FindPanel<QuestInformationDialog>() == null, "its end");
        }
    }

    /// <summary>A card that opens when its sheet has gone would cover whatever comes next.</summary>
    [Fact]
    public void A_reward_tapped_in_haste_leaves_no_card_behind()
    {
        var sheet = OpenFirstSheet();
        Read("受ける");
        Frames(20);
        // Both places are taken beforehand, so that the taps can follow each other within two
        // frames, whatever opens in between.
        var reward = PlaceOf(sheet.RewardTransform.Get<IconButton>(Scope.Children)!.MyYarvButton);
        var accept = PlaceOf(Texts().FindLast(static label => label.Text.Contains("受ける"))!);

        // First order: the card wins. The tap on accept must do nothing, so the sheet is still
        // open and its quest untouched.
        Tap(reward);
        Frames(2);
        Tap(accept);
        Until(() => UIManager.I.FindPanel<PanelItemDetail>() is { IsOpened: true }, "the card");
        // Leaves time for a late effect of the second tap to show itself.
        Frames(120);
        Assert.True(sheet.IsOpened);
        Assert.Equal(QuestUpdateState.None, sheet.QuestState);
        UIManager.I.FindPanel<PanelItemDetail>()!.OnClickClose();
        Until(() => UIManager.I.FindPanel<PanelItemDetail>() == null, "its end");

        // Second order: accepting wins. The sheet goes, and the tap on the reward must not bring
        // up a card, not even a second later.
        Tap(accept);
        Frames(2);
        Tap(reward);
        Until(() => sheet == null, "the end of the sheet");
        Frames(60);
        Assert.True(UIManager.I.FindPanel<PanelItemDetail>() == null);
    }

    /// <summary>Only a new login tells how all quests stand, and it waits until the player's hands are free.</summary>
    [Fact]
    public void A_quest_that_runs_out_takes_the_board_away_with_the_sheet_on_it()
    {
        var sheet = OpenFirstSheet();
        // A quest made up for the test, which expires one second from now while the sheet is open.
        Quests.AddQuest(new UserOpenQuest { QuestId = -1, QuestState = QuestState.Questing, QuestProgress = [1], ExpireAt = TimeManager.I.UtcNow().AddSeconds(1) });
        Read("期限が切れました");
        Tap("OK");
        // The variable is never set again; the comparison turns true because a panel that has
        // ended equals null.
        Until(() => sheet == null, "the end of the sheet");
        Until(() => !BattleSceneManager.IsValid, "the new login");
        ArriveInField();
    }

    /// <summary>What shows behind the phone that the player was hit has nothing to do with signs in the field.</summary>
    [Fact]
    public void A_talk_leaves_no_alarm_behind()
    {
        Register("ひなた");
        ArriveInField();
        var isOver = false;
        TalkManager.I.StartStory(10011, () => isOver = true);
        // Clicks the talk onwards at each try until its callback has been called.
        Until(() =>
        {
            if (TalkManager.I.Panel.Alive() is { } talk)
                talk.OnClick();
            return isOver;
        }, "the end of the talk");
        ArriveInField();
        Assert.DoesNotContain(UIManager.I.Panels, panel => panel.Object.Name.Contains("HitAlarm") && panel.Object.ActiveInTree);
    }

    /// <summary>
    /// Registers a player, walks him through the board to the first quest's sheet and returns it
    /// once it is open. The quest is not accepted yet.
    /// </summary>
    static QuestInformationDialog OpenFirstSheet()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Tap("みる");
        Until(() => UIManager.I.FindPanel<PanelQuestBoard>() is { IsOpened: true }, "the board");
        Tap("にげた画びょう");
        Until(() => UIManager.I.FindPanel<QuestInformationDialog>() is { IsOpened: true }, "its sheet");
        return UIManager.I.FindPanel<QuestInformationDialog>()!;
    }
}
