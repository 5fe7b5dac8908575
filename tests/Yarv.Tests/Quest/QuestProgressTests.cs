/*
 * Checks how QuestManager brings together a quest's master row, the counts told by the room and
 * the items the player holds. Counts are what is left to do, one for each target in the order of
 * the row. Enemy counts come through Tell, while the count of things follows from Hold, and the
 * state of the quest is worked out anew from both. The constructor registers the row before any
 * quest is added.
 */
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A quest that asks for two enemies and two things, which are counted by the room and by the player's own holdings.</summary>
public sealed class QuestProgressTests : PlayerTest
{
    const int Quest = 1;
    const int Thing = 210000101;

    readonly List<QuestState> told = [];

    public QuestProgressTests()
    {
        TimeManager.CreateObject();
        MessageManager.CreateObject();
        Quests.UpdateMasterOpenQuest(Row(Quest, new() { TargetType = TargetType.Enemy, TargetNum = 2 }, new()
        {
            TargetType = TargetType.DeliverItem, TargetValue = Thing, TargetNum = 2,
        }));
        // The state is noted as it is at the moment of each event, so that later changes don't
        // alter the record.
        Quests.OnUpdateQuest += quest => told.Add(quest.QuestState);
    }

    [Fact]
    public void Counts_come_in_any_order_twice_and_too_early()
    {
        // News of a quest that was not yet taken must not create it.
        Tell(1, 2);
        Assert.Null(Quests.GetUserOpenQuest(Quest));

        Take(2, 2);
        Hold(1);
        Tell(0, 2);
        Tell(0, 2);
        // The room still tells of 2 things left, but the player holds one, so 2 - 1 = 1 stands.
        // Telling the same twice doesn't count twice.
        Assert.Equal([0, 1], Progress);
        Hold(2);
        Assert.Equal((QuestState.Reportable, 0), (Open.QuestState, Progress[1]));
        // Giving a thing away takes the quest back from Reportable to Questing.
        Hold(1);
        // Just the last four states are compared, so the number of events before them is left
        // open.
        Assert.Equal([QuestState.Questing, QuestState.Questing, QuestState.Reportable, QuestState.Questing], told[^4..]);
    }

    [Fact]
    public void Things_that_the_player_holds_already_count_from_the_start()
    {
        Hold(5);
        Take(0, 2);
        // Five held for two needed leave 0, not -3. As no enemies are left either, the quest is
        // Reportable at once.
        Assert.Equal((QuestState.Reportable, 0), (Open.QuestState, Progress[1]));
        // Adding the same quest again replaces it. One enemy is left now, so it is Questing
        // although the things are there.
        Quests.AddQuest(new UserOpenQuest { QuestId = Quest, QuestState = QuestState.Questing, QuestProgress = [1, 2] });
        Assert.Equal((1, QuestState.Questing), (Quests.OpenQuestModels.Count, Open.QuestState));
    }

    [Fact]
    public void Who_tells_of_fewer_targets_leaves_the_rest_alone()
    {
        Quests.UpdateMasterOpenQuest(Row(2, new() { TargetType = TargetType.Gimmick, TargetNum = 1 }, new() { TargetType = TargetType.Enemy, TargetNum = 3 }));
        Quests.AddQuest(new UserOpenQuest { QuestId = 2, QuestState = QuestState.Questing, QuestProgress = [0, 3] });
        // The first count stays at 0 although 1 is told, and the second goes down from 3 to 2.
        Quests.UpdateQuestProgress(new StatusQuestApiParam { QuestId = 2, Conditions = [1, 2] });
        // The shorter list has nothing for the second target, which keeps its 2. A null list
        // changes nothing at all.
        Quests.UpdateQuestProgress(new StatusQuestApiParam { QuestId = 2, Conditions = [1] });
        Quests.UpdateQuestProgress(new StatusQuestApiParam { QuestId = 2, Conditions = null! });
        Assert.Equal([0, 2], Quests.GetUserOpenQuest(2)!.QuestProgress);
    }

    [Fact]
    public void The_quest_that_ends_first_runs_out_and_a_new_login_forgets_it()
    {
        MMO.MmoManager.CreateObject();
        // The limit of 20 seconds decides, though it is second in the list. The quest without a
        // limit must not count as expired.
        Quests.SetResumeQuests([Limited(2, 60), Limited(3, 20), Limited(4, 0)]);
        Pass(19);
        Assert.False(Quests.IsAlreadyExpiredQuest);
        // That makes 21 seconds, past the limit of quest 3 but well before that of quest 2.
        Pass(2);
        Assert.True(Quests.IsAlreadyExpiredQuest);
        Quests.Reset();
        Pass(0.1);
        // Reset alone doesn't take the expiry back. That happens when quests are set the next
        // time.
        Assert.True(Quests.IsAlreadyExpiredQuest);
        Quests.SetResumeQuests([Limited(2, 39)]);
        Assert.False(Quests.IsAlreadyExpiredQuest);
    }

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    static UserOpenQuest Open => Quests.GetUserOpenQuest(Quest)!;

    static List<int> Progress => Open.QuestProgress;

    static MasterOpenQuest Row(int id, params List<TargetParam> targets) =>
        new() { Id = id, Name = "", TargetParams = targets, FinishType = QuestFinishType.BoardTalk };

    /// <param name="seconds">0 for no limit.</param>
    UserOpenQuest Limited(int id, int seconds) => new()
    {
        QuestId = id, QuestState = QuestState.Questing, QuestProgress = [1],
        ExpireAt = seconds == 0 ? default : Time.GetUtcNow().UtcDateTime.AddSeconds(seconds),
    };

    static void Take(params List<int> left) => Quests.AddQuest(new UserOpenQuest { QuestId = Quest, QuestState = QuestState.Questing, QuestProgress = left });

    static void Tell(params List<int> left) => Quests.UpdateQuestProgress(new StatusQuestApiParam { QuestId = Quest, Conditions = left });

    /// <summary>
    /// The same Id 7 each time makes this replace the amount held, not add to it: Hold(2) and then
    /// Hold(1) leaves one.
    /// </summary>
    static void Hold(int amount) => GlobalDataManager.I.ItemManager.UpdateItemData([new UserItem { Id = 7, ItemId = Thing, Amount = amount }]);
}
