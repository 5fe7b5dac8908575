/*
 * Checks three pieces of room logic that need no link: the verdict on a join answer, the estimate
 * of the room's time and the merging of hits. Each test builds its messages in memory and calls
 * the method directly.
 */
using System;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using static Yarv.MMO.Room.API.JoinRoom;

namespace Yarv.Tests;

public class RoomMessageTests
{
    /// <summary>
    /// The type is judged before the key and the key before the id: "other" with key 0 is reported
    /// for its key, although its id is wrong too. An empty id counts as a wrong one.
    /// </summary>
    [Theory]
    [InlineData("room", 1, RoomType.Field, JoinRoomErrorStatus.None)]
    [InlineData("room", 0, RoomType.Undefined, JoinRoomErrorStatus.UnMatchRoomType)]      // the first thing wrong counts
    [InlineData("other", 0, RoomType.Field, JoinRoomErrorStatus.UnMatchRoomKey)]
    [InlineData("other", 1, RoomType.Field, JoinRoomErrorStatus.UnMatchRoomId)]
    [InlineData("", 1, RoomType.Field, JoinRoomErrorStatus.UnMatchRoomId)]
    public void A_room_is_joined_only_if_it_is_the_one_that_was_asked_for(string id, int key, RoomType type, JoinRoomErrorStatus expected) =>
        Assert.Equal(expected, Check(new JoinRoomApiResponse { Id = id, Key = key, Type = type }, "room"));

    /// <summary>
    /// The tolerance of a millisecond absorbs the rounding of seconds kept as doubles.
    /// </summary>
    [Fact]
    public void The_rooms_time_has_run_on_while_its_answer_was_under_way() =>
        Assert.Equal(
            DateTime.UnixEpoch.AddSeconds(1000.4), SyncTime.Estimate(new SyncTimeApiResponse { It = 1000, St = 1000.2 }, 1000.4),
            TimeSpan.FromMilliseconds(1));

    [Theory]
    [InlineData(7, 5, true)]
    [InlineData(7, 6, false)]       // another skill
    [InlineData(8, 5, false)]       // another enemy
    public void Quick_hits_of_one_attack_become_one_message(long syncId, int skillId, bool merges)
    {
        var first = Hit(7, 5, -10);
        Assert.Equal(merges, first.TryAdd(Hit(syncId, skillId, -20)));
        // A merged hit appends its value and adds its stagger, 3 + 3 = 6; a refused one leaves the
        // first as it was.
        Assert.Equal(merges ? [-10, -20] : [-10], first.Values);
        Assert.Equal(merges ? 6 : 3, first.StaggValue);
    }

    static HpNpc.Parameter Hit(long syncId, int skillId, int value) =>
        new() { SyncId = syncId, SkillId = skillId, Values = [value], ElementValues = [0], StaggValue = 3 };
}
