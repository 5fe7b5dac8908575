/*
 * Sets off the news of a message and waits for the phone button in the field to call. One test
 * does so inside a dungeon, where the news must stay pending until the player is back. The other
 * passes it in as a login's answer, and the message must count once.
 */
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Somebody writes to a player who is where there is no phone.</summary>
public sealed class PhoneNewsTests : GameTest
{
    const int Dungeon = 9011;

    static EventCheckManager News => GlobalDataManager.I.EventCheckManager;

    [Fact]
    public void A_message_that_comes_in_a_dungeon_rings_in_the_field()
    {
        Register("ひなた");
        ArriveInField();
        MmoManager.I.CreateMatchingJoin(Dungeon);
        Until(static () => MmoManager.I.CurrentRoomType == RoomType.Dungeon && IsInField, "the dungeon");
        News.IsNewMessage = true;
        // Long enough for a check that used the news up in the dungeon to show.
        Frames(400);
        Assert.True(News.IsNewMessage);

        BattleSceneManager.I.Failed(BattleFailedType.TimeUp);
        Until(static () => MmoManager.I.CurrentRoomType == RoomType.Field && IsInField, "the way back");
        Until(static () => BattleSceneManager.I.Panel.SmartphoneButton.ForceCalling, "the call");
    }

    [Fact]
    public void A_message_that_the_login_has_counted_rings_and_counts_no_more()
    {
        Register("ひなた");
        ArriveInField();
        // The next check is a minute overdue and the login has counted one message, so a second
        // count would make the badge 2.
        News.UpdateNextCheckTime(new SchoolLoginApiResponse
        {
            User = new User(), NextCheckTime = TimeManager.I.UtcNow().AddMinutes(-1), MessageCount = 1,
        });
        Until(static () => BattleSceneManager.I.Panel.SmartphoneButton.ForceCalling, "the call");
        Assert.Equal(1, GlobalDataManager.I.QuestManager.EventBadgeCount);
    }
}
