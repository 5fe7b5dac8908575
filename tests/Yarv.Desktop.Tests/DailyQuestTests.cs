/*
 * Takes quests from the board and fulfils them by striking down enemies, with a server clock that
 * the tests can move. Take starts a quest and waits until it is under way, and Hunt then strikes
 * until the quest's state says enough. Offers asks the board itself, which shows whether a quest
 * is gone for today and back tomorrow.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What the quest board offers after the festival, to a player on the eastern hill.</summary>
public sealed class DailyQuestTests : GameTest
{
    const int Patrol = 21001, Pin = 31001, PinChick = 2501;

    /// <summary>
    /// Shared with the server through the constructor, so moving it here changes the time by which
    /// the server judges.
    /// </summary>
    readonly LaterClock clock = new();

    public DailyQuestTests() => (StartPlace, StartAfter, ServerClock) = ((102, 138, 8), 10004, clock);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    [Fact]
    public void A_patrol_ends_where_the_last_one_falls_and_comes_again_the_next_day()
    {
        Register("ひなた");
        GetFree();
        var (gold, money) = (UserManager.I.Gold, UserManager.I.Money);
        Take(Patrol);
        // The pattern is negated, so the hunt ends when the quest leaves the questing state and
        // also when it is no longer among the open ones.
        Hunt(static _ => true, () => Quests.GetUserOpenQuest(Patrol) is not { QuestState: QuestState.Questing });
        Read("二十。");
        // Clicks on through the talk until the result opens. The panel is looked up on each poll
        // because it may be absent before, between or after the lines.
        Until(() =>
        {
            if (TalkManager.I.Panel is var talk && talk != null)
                talk.OnClick();
            return UIManager.I.FindPanel<QuestResultContent>() is { IsOpened: true };
        }, "what it has brought");
        Until(static () =>
        {
            // Keeps clicking until the panel can't be found any more, so a click that comes too
            // early does no harm.
            if (UIManager.I.FindPanel<QuestResultContent>() is var result && result != null)
                result.OnClickCloseButton();
            return result == null;
        }, "the end of the patrol");
        GetFree();
        // Money is checked from below, so further income during the hunt is allowed, while gold
        // must have grown by exactly 10.
        Assert.True(UserManager.I.Money >= money + 200);
        Assert.Equal(gold + 10, UserManager.I.Gold);
        Assert.False(Offers("本日の見まわり"));
        clock.Later += TimeSpan.FromDays(1);
        Assert.True(Offers("本日の見まわり"));
    }

    [Fact]
    public void The_pin_is_there_only_for_who_looks_for_it()
    {
        Register("ひなた");
        GetFree();
        Assert.DoesNotContain(Enemies, IsPin);
        Take(Pin);
        // The quest has to have found its way before the hunt begins, otherwise the navigation
        // could go unchecked.
        Until(static () => UIManager.I.PanelTargetNavi!.QuestNavis.Any(static way => way.Quest.QuestId == Pin && way.IsFound), "the way there");
        Hunt(IsPin, () => Quests.GetUserOpenQuest(Pin) is { QuestState: QuestState.Clearable });
        Assert.DoesNotContain(Logged, IsFault);
    }

    static IEnumerable<Character> Enemies => CharacterManager.I.GetAliveCharaList(TeamID.Enemy);

    static bool IsPin(Character enemy) => enemy.MasterEnemy?.Id == PinChick;

    static void Take(int questId)
    {
        UIManager.I.Run(Quests.StartQuestAndEffect(questId, 0));
        Until(() => Quests.GetUserOpenQuest(questId) is { IsQuesting: true }, $"quest {questId}");
    }

    /// <summary>One blow is enough, and the beaten are soon back.</summary>
    void Hunt(Predicate<Character> isWanted, Func<bool> isDone) => Until(() =>
    {
        // Pushes the server's time ahead by 0.1 seconds on each poll, so ten polls add one second
        // and the wait for new enemies gets shorter.
        clock.Later += TimeSpan.FromSeconds(0.1);
        foreach (var enemy in Enemies.Where(enemy => enemy.Hp > 0 && isWanted(enemy)).ToList())
            HpNpc.Send(-enemy.Hp, enemy);
        return isDone();
    }, "the last one's fall");

    static bool Offers(string story)
    {
        // Stays null until the answer arrives. Each call sends its own request, so a change of the
        // clock between two calls can show in the second.
        QuestBoardApiResponse? board = null;
        UIManager.I.Run(Ask());
        Until(() => board is not null, "the board");
        return board!.MasterScenarios.Exists(one => one.Name == story);

        IEnumerator Ask()
        {
            yield return NetworkManager.Request(new QuestBoardApi { Param = { BoardId = 1 } }, answer => board = answer);
        }
    }
}
