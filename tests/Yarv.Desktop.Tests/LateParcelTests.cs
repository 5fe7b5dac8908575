/*
 * Starts a player with StartAfter at 6001, taps through the call whenever it shows, and waits for
 * quest 10001 to be in progress. Only then does the player have to come free, with no fault
 * logged.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player who has the first chapter behind him.</summary>
public sealed class LateParcelTests : ParcelTest
{
    const int Absence = 10001;

    public LateParcelTests() => StartAfter = 6001;

    [Fact]
    public void The_second_chapter_begins_with_a_call()
    {
        Register("ひなた");
        Until(static () => IsInField || Sees("もしもし、けいです"), "the field");      // the call may come first
        Until(static () =>
        {
            if (Sees("もしもし、けいです"))
                Tap(new Vector2(288, 500));
            Frames(20);
            return Quests.GetUserOpenQuest(Absence) is { QuestState: QuestState.Questing };
        }, "the quest");
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }
}
