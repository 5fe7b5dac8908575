using System;
using System.Diagnostics;
using System.Numerics;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend beside the player, while one datagram in ten gets lost and the others take their time.</summary>
public sealed class BadLineTests : FriendTest
{
    const float From = 12, To = 27, Speed = 5;

    readonly Stopwatch time = new();

    public BadLineTests() => Line = new Relay();

    [Fact]
    public async Task A_friend_who_has_stopped_stands_where_he_is()
    {
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, From, "そうた");
        Pass(2, () => Tell(friend, CharacterStateType.Idle, Ground(From)));
        Until(() => CopyOf(friend) is { MainChara.Working: true }, "the friend");

        (Line!.Loss, Line.Delay) = (0.1, (100, 200));
        time.Restart();
        Pass((To - From) / Speed, () => Tell(friend, CharacterStateType.Run, Ground(From + Speed * (float)time.Elapsed.TotalSeconds), Speed));
        Pass(3, Stand);
        for (var more = 0; more < 3 && !IsThere(); more++)       // once in a hundred times the first two statuses get lost
            Pass(1, Stand);
        Assert.True(IsThere());

        void Stand() => Tell(friend, CharacterStateType.Idle, Ground(To));

        bool IsThere() => MathF.Abs(CopyOf(friend)!.MainChara.Transform.Position.X - To) <= 1;
    }

    static Vector2 Ground(float x) => new(x, 5);
}
