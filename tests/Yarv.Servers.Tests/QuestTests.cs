/*
 * Checks quests and the stories they belong to, from taking them to the reward, along with the
 * people, phone calls, gates and walls that depend on them. One test plays a story through running
 * servers and a room; the others work on a game in memory. Write lays down the shared stories, and
 * BeginStories writes them before it registers the player, so tests that need more rows write
 * these before registering too. Many tests then change the game's own quest objects or move Clock,
 * and read back what the player would be shown.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using ConditionType = Yarv.FieldSwitchTriggerParams.ConditionType;

namespace Yarv.Servers.Tests;

public sealed class QuestTests : RuleTest
{
    /// <summary>
    /// Ids of the quests that Write creates. Hunt leads to Errand in story 1, Daily is story 2,
    /// Visit is story 3 and opens after story 1, and Call is story 4, which starts by phone.
    /// </summary>
    const int Hunt = 1, Errand = 2, Visit = 3, Daily = 4, Call = 5;
    const int Food = 800000101, Sword = 601000101;
    /// <summary>
    /// The number under which a room sends StatusQuestApiParam; RoomClient picks the messages by
    /// it.
    /// </summary>
    const int QuestOperation = 17;

    [Fact]
    public async Task A_story_is_taken_played_reported_and_paid()
    {
        await using var servers = await TestServers.Start();
        Write(new TestWorld(servers.ContentFolder));
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);
        // The call is open without being taken, because it starts by phone. Quests from the board
        // are missing here until they are taken.
        Assert.Equal([Call], (await client.Login()).UserOpenQuests.Select(quest => quest.QuestId));
        var board = await client.Call(new QuestBoardApi { Param = { BoardId = 7 } });
        // Story 3 is missing because it waits for story 1, and story 4 because its quest is on no
        // board.
        Assert.Equal([(1, true, QuestState.Acceptable), (2, true, QuestState.Acceptable)], board.ScenarioInfos.Select(info => (info.ScenarioId, info.IsNew, info.State)));

        await client.Call(new QuestStartApi { Param = { QuestId = Hunt } });
        // Taking a quest twice succeeds and leaves it as it is. Progress counts down: 1 is the one
        // enemy still to be beaten, so the report just below is refused.
        var again = await client.Call(new QuestStartApi { Param = { QuestId = Hunt } });
        Assert.Equal((true, QuestState.Questing, 1), (again.IsSuccess, again.UserOpenQuest.QuestState, again.UserOpenQuest.QuestProgress[0]));
        Assert.False((await client.Call(new QuestFinishApi { Param = { QuestId = Hunt } })).IsSuccess);

        var login = await client.Login();
        using var player = RoomClient.Enter(login, 10);
        // The room tells the open conditions on entry, before anything has been fought.
        Assert.Equal([1], player.Heard<StatusQuestApiParam>(QuestOperation).Single().Conditions);
        var enemy = player.Hear<StatusNpcApiParam>(32, message => message.Pos[0] == 20);
        // The blow is sent to the room, not to the web API. The quest must hear of it from there
        // and go down from 1 to 0.
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy.SyncId, Values = [-100], ElementValues = [0] } });
        Assert.Equal([0], player.Hear<StatusQuestApiParam>(QuestOperation, message => message.Conditions[0] == 0).Conditions);

        var finish = await client.Call(new QuestFinishApi { Param = { QuestId = Hunt } });
        // The story goes on with Errand, so nothing is paid yet; the reward comes with its last
        // quest.
        Assert.Equal((ScenarioUpdateType.Update, 0, Errand), (finish.ScenarioUpdateInfo.State, finish.QuestReward!.Rewards.Count, finish.AddUserQuests.Single().QuestId));

        // What was cleared and what comes next must outlive a restart in the middle of the story.
        await servers.Restart();
        using var back = new TestClient(servers.Running) { Token = client.Token, Step = client.Step };
        Assert.Equal([Errand, Call], (await back.Login()).UserOpenQuests.Select(quest => quest.QuestId));
        // Reportable at once, because the player already has the two pieces of food that are
        // wanted.
        Assert.Equal(QuestState.Reportable, (await back.Call(new QuestStartApi { Param = { QuestId = Errand } })).UserOpenQuest.QuestState);
        var end = await back.Call(new QuestFinishApi { Param = { QuestId = Errand } });
        Assert.Equal([(ItemSubCategory.Gold, 10), (ItemSubCategory.Money, 100)], end.QuestReward!.Rewards.Select(item => (item.Type, item.Amount)));
        // Three pieces of food are left after two were handed over, and the gold already includes
        // the 10 just paid.
        Assert.Equal((ScenarioUpdateType.Finish, 3, 310), (end.ScenarioUpdateInfo.State, end.UserFoods.Single().Amount, end.CurrentGold));
        Assert.True(end.IsReleaseScenario);
        // Clearing story 1 is the condition of story 3, so its first quest opens with this report.
        Assert.Equal([Visit], end.MasterOpenQuests.Select(quest => quest.Id));
        Assert.Equal("thanks", (await back.Call(new NpcTalkApi { Param = { NpcId = 1 } })).Message);
        Assert.Equal("one", (await back.Call(new NpcTalkApi { Param = { NpcId = 1 } })).Message);
    }

    [Fact]
    public void Who_is_sent_to_somebody_hears_the_answer_again()
    {
        var player = BeginStories();
        player.State.ClearedQuestIds.Add(Errand);
        // NextLine moves on with each call, so the order counts: the news is told once, then the
        // usual lines follow.
        Assert.Equal(["thanks", "one", "two"], [player.People.NextLine(1, false), player.People.NextLine(1, false), player.People.NextLine(1, false)]);
        player.Quests.Take(player.Game.World.Quests[Visit]);
        Assert.Equal(PopupState.Target, player.People.SignOf(1).PopupState);
        // As the person is awaited, the news is told again although it was already heard.
        // Otherwise the next usual line would come.
        Assert.Equal("thanks", player.People.NextLine(1, player.People.IsAwaited(1)));
        // Once the talk has been counted, the person is no longer a target and the sign goes back
        // to plain talk.
        player.Game.Rooms.Count(player, TargetType.TalkNpc, 1);
        Assert.Equal(PopupState.Talk, player.People.SignOf(1).PopupState);
    }

    [Fact]
    public void Who_comes_before_he_has_everything_is_reminded()
    {
        var player = BeginStories();
        Assert.Equal("one", player.People.NextLine(2, false));
        player.Quests.Take(player.Game.World.Quests[Hunt]);
        // Unlike the news of a cleared quest, a reminder is repeated as long as the quest is being
        // played, whether the person is awaited or not.
        Assert.Equal(["hurry", "hurry"], [player.People.NextLine(2, true), player.People.NextLine(2, false)]);
        // One enemy is all that Hunt asks for. It is now ready to report and not cleared, which is
        // enough to end the reminder.
        player.Quests.Count(TargetType.Enemy, TestWorld.EnemyId, 1);
        Assert.Equal("one", player.People.NextLine(2, false));
    }

    /// <summary>One of the conditions is the quest, the other one the sword that every player wears at first.</summary>
    [Fact]
    public void Some_gates_in_the_field_open_only_after_a_quest()
    {
        var player = BeginStories();
        var gate = new FieldSwitchTriggerParams
        {
            Conditions = [new() { Type = ConditionType.Equipping, Value = Sword }, new() { Type = ConditionType.QuestClear, Value = Errand }],
        };
        // The sword is worn already, so the gate stays shut for the quest alone: one condition out
        // of two is not enough.
        Assert.False(FieldGate.LetsPass(gate, player));
        player.State.ClearedQuestIds.Add(Errand);
        Assert.True(FieldGate.LetsPass(gate, player));
    }

    [Fact]
    public void What_is_given_away_is_neither_worn_nor_locked_and_nothing_twice()
    {
        var player = BeginStories();
        var wanted = new MasterOpenQuest { TargetParams = [new() { TargetType = TargetType.DeliverItem, TargetValue = Sword, TargetNum = 2 }] };
        var (worn, locked, free) = (player.State.Equipments.Find(piece => piece.EquipedCharaId > 0)!, player.Belongings.AddPiece(Sword)!, player.Belongings.AddPiece(Sword)!);
        locked.IsLock = 1;
        // Two swords are wanted, but the same piece counts once, and the worn and the locked one
        // don't count. One is left, so Collect gives null and takes nothing.
        Assert.Null(player.Reports.Collect(wanted, [Piece(free), Piece(free), Piece(worn), Piece(locked)]));
        locked.IsLock = 0;
        // With the lock gone there are two different pieces. Collect chooses them and Take removes
        // them, so just the worn sword remains.
        player.Reports.Take(player.Reports.Collect(wanted, [Piece(free), Piece(locked)])!);
        Assert.Equal([worn], player.State.Equipments.Where(piece => piece.EquipmentId == Sword));

        static ConsumeItem Piece(UserEquipment piece) => new() { ItemId = piece.EquipmentId, Value = piece.Id };
    }

    [Fact]
    public void A_story_comes_again_on_its_day_and_one_that_was_thrown_away_at_once()
    {
        var player = BeginStories();
        var quest = player.Game.World.Quests[Daily];
        player.State.TutorialStatus = 200;
        player.Quests.Take(quest);
        // Two of the three are done before the quest is given up, so that lost progress can be
        // told from progress that was kept.
        player.Quests.Count(TargetType.AllCraft, 0, 2);
        player.Quests.Cancel(quest);
        Assert.DoesNotContain(player.Quests.Held, held => held.QuestId == Daily);
        player.Quests.Take(player.Quests.Find(Daily)!);
        // The count is back at 3: giving up forgets what was done, but the quest can be taken
        // again the same day.
        Assert.Equal([3], player.Quests.LeftOf(quest));
        // Marked as seen here, so that IsNew being true a day later proves that the new day has
        // reset it.
        player.Quests.MarkSeen(player.Quests.StoryOf(quest));
        player.Quests.Clear(quest);
        Assert.Null(player.Quests.Find(Daily));
        Clock.Now += TimeSpan.FromDays(1);
        Assert.True(player.Quests.IsNew(player.Quests.StoryOf(quest)));
        // On the next day the story is offered again, and still counts as cleared once before.
        Assert.Equal((Daily, true), (player.Quests.Find(Daily)?.Id ?? 0, player.Quests.IsCleared(player.Quests.StoryOf(quest))));
    }

    [Fact]
    public void Who_plays_ahead_of_time_waits_no_longer_once_the_clock_is_right()
    {
        var player = BeginStories();
        // Clearing, recovery time and saving happen a year ahead, so the file holds times that lie
        // in the future once the clock is set back.
        Clock.Now += TimeSpan.FromDays(365);
        player.Quests.Clear(player.Game.World.Quests[Daily]);
        player.State.RecoveryDisabled = player.Game.Clock.Now.AddMinutes(5);
        player.Game.Players.SaveAll();

        Clock.SetBack(TimeSpan.FromDays(365));
        // A second game reads the player from what was saved, and has to cope with the times in
        // it.
        player = Begin().Players.Find("token")!;
        Assert.Null(player.Quests.Find(Daily));
        // The wait is still five minutes from now. Left as it was saved, it would last a year
        // longer.
        Assert.Equal(player.Game.Clock.Now.AddMinutes(5), player.State.RecoveryDisabled);
        // The quest comes back after a day, as if it had been cleared today and not a year from
        // now.
        Clock.Now += TimeSpan.FromDays(1);
        Assert.NotNull(player.Quests.Find(Daily));
    }

    /// <summary>A story that says nothing of the first time pays then as always.</summary>
    [Theory]
    [InlineData(10, 2, 10, 2)]
    [InlineData(0, 2, 2, 2)]
    [InlineData(10, 0, 10, 0)]
    public void A_story_pays_the_first_time_and_each_time(int first, int later, int paidFirst, int paidLater)
    {
        var player = BeginStories();
        var story = new MasterScenario { Gold = first, ClearGold = later, FirstRewards = [ItemIds.Amount(Food, 5)], ClearRewards = [ItemIds.Amount(Food)] };
        // Gold for the first time replaces the usual gold, 10 and not 12, while the first rewards
        // come on top of the usual ones: 5 + 1 = 6 pieces of food. Where the first gold is 0, the
        // usual 2 is paid.
        Assert.Equal((paidFirst, 6), Pay(isFirst: true));
        Assert.Equal((paidLater, 1), Pay(isFirst: false));

        (int Gold, int Food) Pay(bool isFirst)
        {
            // The player owns gold and food from the start, so the differences are compared and
            // not the totals.
            var (gold, food) = (player.State.Gold, player.Belongings.CountOf(Food));
            player.Reports.Pay(story, isFirst);
            return (player.State.Gold - gold, player.Belongings.CountOf(Food) - food);
        }
    }

    [Fact]
    public void A_reward_box_gives_its_capsule_or_sends_it_when_there_is_no_room()
    {
        const int box = 403000101, capsule = 400000101, group = 70, icon = 5;
        World.WriteTable("Core", new MasterCore { Id = box, BoxIconId = icon });
        // The group holds a single capsule, so the draw from the box can have just one result.
        World.WriteRows(
            new WorldCore { CoreId = box, RewardGroupId = group }, new WorldCore { CoreId = capsule, Rarity = (int)CoreRare.A, Weight = 1, Ether = 9 });
        World.WriteRows(new MasterRewardGroup
        {
            GroupId = group, Weight = 1, Category = (int)ItemCategory.StarCore, Type = (int)ItemSubCategory.NormalCore, ItemId = capsule, Num = 1,
        });
        var player = Register();
        var (_, boxes) = player.Reports.Pay(new() { ClearRewards = [ItemIds.Amount(box, 4)] }, isFirst: true);
        // Four boxes are paid and there is room for three capsules. The fourth is marked as a
        // present, and the capsule itself is sent, not the unopened box.
        Assert.Equal([CoreRare.A, CoreRare.A, CoreRare.A], player.State.Capsules.Select(held => held.CoreRare));
        Assert.Equal([false, false, false, true], boxes.Select(told => told.IsPresent));
        Assert.All(boxes, told => Assert.Equal((capsule, icon), (told.CoreId, told.FromBoxIconId)));
        Assert.Equal(capsule, player.State.Presents.Single().Item.Id);
    }

    /// <summary>A wall, and a piece of the field that a trigger names.</summary>
    [Fact]
    public void A_quest_opens_ways_only_to_those_who_have_cleared_it()
    {
        const int cleared = 2, piece = 77;
        var player = BeginStories();
        FieldObjectEvent[] things =
        [
            Thing(ThingKind.QuestOpenWall, new QuestOpenWallParams { Quest = Errand }), Thing(ThingKind.QuestOpenWall, new QuestOpenWallParams { Quest = Hunt }),
            Thing(ThingKind.FieldSwitchTrigger, new FieldSwitchTriggerParams { AppearType = cleared, AppearValue = Errand, Targets = [piece] }),
            Thing(ThingKind.FieldSwitchingObject, new FieldSwitchingObjectParams { Gimmick = piece }),
            Thing(ThingKind.FieldSwitchingObject, new FieldSwitchingObjectParams { Gimmick = piece + 1 }),
        ];
        // The player has cleared nothing, so no way is open, not even the piece that no trigger
        // names.
        Assert.Empty(QuestWays.OpenTo(player, things));
        player.State.ClearedQuestIds.Add(Errand);
        // Clearing Errand opens its wall and piece 77, which the trigger names. The wall of Hunt,
        // the trigger itself and piece 78 are not in the list.
        Assert.Equal([things[0], things[3]], QuestWays.OpenTo(player, things));

        static FieldObjectEvent Thing(string kind, PlacementObjectParams told)
        {
            var thing = new FieldObjectEvent { TypeName = kind, IntParams = [], BoolParams = new(0), Vector2Params = [] };
            // Writes the parameters into the thing's own IntParams; the other lists are thrown
            // away, as these kinds are told by whole numbers here.
            new ParamLists(thing.IntParams, [], [], [], []).Write(told);
            return thing;
        }
    }

    [Fact]
    public void A_person_plays_an_event_until_it_was_seen()
    {
        const int scene = 5;
        // The content has a bundle for scene 5 and none for scene 6, so the second person has an
        // event that can't be played and gets null.
        World.WriteRows(new WorldContent { AssetVersion = TestWorld.AssetVersion, Bundles = ["event/00000005.bundle"] });
        World.WriteRows(new WorldNpc { NpcId = 1, Lines = ["one"], EventId = scene }, new WorldNpc { NpcId = 2, Lines = ["one"], EventId = scene + 1 });
        var player = Register();
        Assert.Equal((scene, null), (player.People.EventOf(1), player.People.EventOf(2)));
        player.State.SeenStoryIds.Add(scene);
        Assert.Null(player.People.EventOf(1));
    }

    [Fact]
    public void What_follows_on_an_open_story_is_told_as_soon_as_any_has_ended()
    {
        var player = BeginStories();
        // Story 3 waits for story 1, but is not announced while no story has ended.
        Assert.Empty(player.Quests.Coming);
        // Daily has nothing to do with story 3. That any story has ended is enough to announce it
        // as locked, with story 1 named as what it needs.
        player.Quests.Clear(player.Game.World.Quests[Daily]);
        var told = StoryCalls.Announce(player, player.Quests.Coming.Single());
        Assert.Equal((3, QuestState.Locked), (told.ScenarioId, told.State));
        Assert.Contains("story 1", told.ReqInfos.Single().ReqTitle);
        // Errand is the last quest of story 1, so story 3 is now open and no longer just coming.
        player.Quests.Clear(player.Game.World.Quests[Errand]);
        Assert.Empty(player.Quests.Coming);
    }

    [Fact]
    public void Who_wants_to_see_the_player_in_some_clothes_waits_for_them()
    {
        var player = BeginStories();
        var quest = player.Game.World.Quests[Visit];
        quest.TargetParams =
            [new() { TargetType = TargetType.EquippedTalkNpc, TargetValue = Sword, TargetNum = 1, NaviType = NaviType.Npc, NaviValue = 1 }];
        // Story 3 has to be opened first, and clearing the last quest of story 1 does that.
        player.Quests.Clear(player.Game.World.Quests[Errand]);
        player.Quests.Take(quest);
        var wearer = player.Decks.Leader.Id;
        Assert.Equal((PopupState.Target, true, false), (player.People.SignOf(1).PopupState, player.Wardrobe.Wears(wearer, Sword), player.Wardrobe.Wears(wearer, Food)));
        // The talk is counted by the piece of clothing, not by the person, so the value is the
        // sword and not 1.
        player.Game.Rooms.Count(player, TargetType.EquippedTalkNpc, Sword);
        Assert.Empty(player.People.ClothesFor(1));
    }

    /// <summary>Arrows lead to what is held. Errands at boards are found there.</summary>
    [Theory]
    [InlineData(QuestCategory.Side, false)]
    [InlineData(QuestCategory.Main, true)]
    public void The_main_story_leads_to_its_board_until_it_has_been_played(QuestCategory category, bool isLedTo)
    {
        var player = BeginStories();
        player.State.TutorialStatus = 200;
        var quest = player.Quests.Find(Daily)!;
        player.Quests.StoryOf(quest).Category = category;
        // Not taken yet: a side quest is not held, while a main one is, so that the arrow can lead
        // to its board.
        Assert.Equal(isLedTo, IsHeld());
        player.Quests.Take(quest);
        Assert.True(IsHeld());
        player.Quests.Clear(quest);
        Clock.Now += TimeSpan.FromDays(1);
        // A day later the quest can be found again, but it is no longer held even in the main
        // story, because it has been played once.
        Assert.Equal((Daily, false), (player.Quests.Find(Daily)?.Id ?? 0, IsHeld()));

        bool IsHeld() => player.Quests.Held.Exists(static held => held.QuestId == Daily);
    }

    [Fact]
    public void People_offer_quests_and_take_the_report()
    {
        var player = BeginStories();
        var quest = player.Game.World.Quests[Daily];
        (quest.StartType, quest.FinishType, quest.FinishNpcId) = (QuestStartType.Talk, QuestFinishType.Talk, 1);
        // The quest now starts by talk, and Quest has made person 1 its starter, so he offers it.
        Assert.Equal((quest, PopupState.SideAcceptable), (player.People.QuestOf(1), player.People.SignOf(1).PopupState));
        // Held before it is taken, unlike a side quest from a board.
        Assert.Contains(player.Quests.Held, static held => held.QuestId == Daily);
        player.Quests.Take(quest);
        // While it is being played the person has nothing to give or take. He comes back with the
        // same quest once all three crafts are counted.
        Assert.Equal((null, PopupState.Questing), (player.People.QuestOf(1), player.People.SignOf(1).PopupState));
        player.Quests.Count(TargetType.AllCraft, 0, 3);
        Assert.Equal((quest, PopupState.Clearable), (player.People.QuestOf(1), player.People.SignOf(1).PopupState));
    }

    [Fact]
    public void Calls_ring_until_they_are_answered()
    {
        var player = BeginStories();
        Assert.Equal((Call, false), Latest());
        player.PhoneThreads.MarkRead(Call, QuestState.Acceptable);
        player.Quests.Take(player.Game.World.Quests[Call]);
        // The answered call stays in the list, marked as read. Single also makes sure that taking
        // the quest has added no second message.
        Assert.Equal((Call, true), Latest());

        (int, bool) Latest() => player.PhoneThreads.List().Single().MessageLogs.Single() is var message ? (message.QuestId, message.IsRead) : default;
    }

    [Fact]
    public void News_before_an_answered_call_does_not_stay_new_for_ever()
    {
        var player = BeginStories();
        // The unread messages are put in front of the call, so they are older than the one that
        // gets answered.
        player.PhoneThreads.List().Single().MessageLogs.InsertRange(0, [new MessageLog { MessageId = 1 }, new MessageLog { MessageId = 2 }]);
        Assert.Equal(1, player.PhoneThreads.NewsCount);     // they are read together
        player.PhoneThreads.MarkRead(Call, QuestState.Acceptable);
        // Answering the call marks the earlier messages as read too; otherwise the count would
        // stay at 1, as nothing else answers them.
        Assert.Equal(0, player.PhoneThreads.NewsCount);
    }

    /// <summary>Things need nobody to choose them; pieces of equipment do.</summary>
    [Theory]
    [InlineData(Food, true)]
    [InlineData(Sword, false)]
    public void Who_has_what_is_wanted_of_him_is_called(int thing, bool isCalled)
    {
        var player = BeginStories();
        var quest = player.Game.World.Quests[Errand];
        (quest.FinishType, quest.FinishNpcId) = (QuestFinishType.Phone, 7);
        quest.TargetParams = [new() { TargetType = TargetType.DeliverItem, TargetValue = thing, TargetNum = 1 }];
        // Errand follows Hunt, so Hunt is cleared first.
        player.Quests.Clear(player.Game.World.Quests[Hunt]);
        player.Quests.Take(quest);
        Assert.Equal(QuestState.Reportable, player.Quests.Describe(quest).QuestState);
        // Both quests are reportable, but the call comes just for the food. Which sword to give
        // away is for the player to choose.
        Assert.Equal(isCalled, player.PhoneThreads.List().Exists(static thread => thread.MessageLogs.Exists(
            static message => message is { QuestId: Errand, QuestState: QuestState.Clearable })));
    }

    [Fact]
    public void Nobody_calls_for_a_quest_that_was_given_up()
    {
        var player = BeginStories();
        var quest = player.Game.World.Quests[Daily];
        (quest.FinishType, quest.FinishNpcId) = (QuestFinishType.Phone, 7);
        player.Quests.Take(quest);
        player.Quests.Count(TargetType.AllCraft, 0, 3);
        // Makes sure that person 7 has called, so that his absence after Cancel means something.
        Assert.Contains(player.PhoneThreads.List(), static thread => thread.NpcId == 7);
        player.Quests.Cancel(quest);
        Assert.DoesNotContain(player.PhoneThreads.List(), static thread => thread.NpcId == 7);
    }

    [Fact]
    public void Who_takes_his_time_to_write_is_announced()
    {
        Write(World);
        // Written before Register, because the message must be in the world when the game begins.
        // BeginStories would register too early.
        World.WriteRows(new WorldMessage { MessageId = 1, NpcId = 7, QuestId = Hunt, Minutes = 5 });
        var player = Register();
        player.Quests.Clear(player.Game.World.Quests[Hunt]);

        // Five minutes are left after the quest, so nothing arrives yet, but NextTime already
        // tells when it will.
        Assert.False(player.PhoneThreads.Receive());
        Assert.Equal(Clock.Now.UtcDateTime.AddMinutes(5), player.PhoneThreads.NextTime);
        Clock.Now = Clock.Now.AddMinutes(5);
        // The pair is worked out from left to right: Receive takes the message in first, and then
        // no time is left to announce.
        Assert.Equal((true, default), (player.PhoneThreads.Receive(), player.PhoneThreads.NextTime));
    }

    Player BeginStories()
    {
        Write(World);
        return Register();
    }

    static void Write(TestWorld world)
    {
        // The pairs are story and first quest. Story 3 also needs story 1 to be cleared, by the
        // row below.
        world.WriteRows(Story(1, Hunt), Story(2, Daily), Story(3, Visit), Story(4, Call));
        world.WriteRows(
            new WorldScenario { ScenarioId = 3, Cleared = [1] }, new WorldScenario { ScenarioId = 4 });
        // The third argument is the quest that follows, and 0 ends the story. The last numbers are
        // what is wanted and how often.
        world.WriteRows(
            Quest(Hunt, 1, Errand, TargetType.Enemy, TestWorld.EnemyId, 1), Quest(Errand, 1, 0, TargetType.DeliverItem, Food, 2),
            Quest(Visit, 3, 0, TargetType.TalkNpc, 1, 1), Quest(Daily, 2, 0, TargetType.AllCraft, 0, 3),
            Quest(Call, 4, 0, TargetType.AllCraft, 0, 1, QuestStartType.Phone));
        // The state decides when a line is told: "thanks" once Errand is cleared, "hurry" while
        // Hunt is being played.
        world.WriteRows(
            new WorldNpc { NpcId = 1, Lines = ["one", "two"], News = [new() { QuestId = Errand, Line = "thanks", State = QuestState.Cleared }] },
            new WorldNpc { NpcId = 2, Lines = ["one"], News = [new() { QuestId = Hunt, Line = "hurry", State = QuestState.Questing }] });
    }

    /// <summary>
    /// Just the story that begins with Daily can be played again. The end lies so far ahead that
    /// tests may move the clock by a year without closing a story.
    /// </summary>
    static MasterScenario Story(int id, int first) => new()
    {
        Id = id, Name = $"story {id}", StartQuestId = first, Gold = 10, Money = 100, Replay = first == Daily, ScenarioResetType = ScenarioResetType.Daily,
        IsCancelable = true, EndAt = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc), ExpireAt = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc),
    };

    /// <summary>
    /// A quest that starts by phone gets board 0, which keeps it off board 7. Tests that need
    /// another way to report set FinishType afterwards.
    /// </summary>
    static MasterOpenQuest Quest(
        int id, int story, int next, TargetType type, int value, int times, QuestStartType start = QuestStartType.BoardTalk) => new()
    {
        Id = id, ScenarioId = story, NextQuestId = next, BoardId = start == QuestStartType.BoardTalk ? 7 : 0, StartType = start, StartNpcId = 1,
        TargetParams = [new TargetParam { TargetType = type, TargetValue = value, TargetNum = times }],
    };
}
