using System;
using System.Diagnostics;
using System.Threading;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend beside the player, while one datagram in ten gets lost and the others take their time.</summary>
public sealed class BadLineTests : GameTest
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
        Pass(2, () => Tell(CharacterStateType.Idle, From));
        Until(() => CopyOf(friend) is { MainChara.Working: true }, "the friend");

        (Line!.Loss, Line.Delay) = (0.1, (100, 200));
        time.Restart();
        Pass((To - From) / Speed, () => Tell(CharacterStateType.Run, From + Speed * (float)time.Elapsed.TotalSeconds, Speed));
        Pass(3, () => Tell(CharacterStateType.Idle, To));
        Assert.InRange(CopyOf(friend)!.MainChara.Transform.Position.X, To - 1, To + 1);

        void Tell(CharacterStateType state, float x, float speed = 0) => friend.Send(new StatusPcApi
        {
            Param =
            {
                CharaId = friend.Map.Resume.CharaId, State = (int)state, Pos = [x, 5], Velocity = [speed, 0], Flags = 2, Hp = 540, MaxHp = 540,
                Sp = 300, MaxSp = 300, Enchants = [], View = [x - 30, -25, 60, 60], OnlineStatus = OnlineStatus.Online,
            },
        }, isReliable: false);
    }

    static UserBase? CopyOf(RoomClient friend) => UserManager.I.FindUser(friend.UserId);

    /// <summary>Time goes on as it does for the rooms. The friend tells of himself at once and then every second.</summary>
    static void Pass(double seconds, Action tell)
    {
        const double frame = 1 / 60.0;
        var frames = (int)Math.Round(seconds / frame);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < frames; i++)
        {
            if (i % 60 == 0)
                tell();
            Frame(frame);
            var rest = TimeSpan.FromSeconds((i + 1) * frame) - Stopwatch.GetElapsedTime(start);
            if (rest > TimeSpan.Zero)
                Thread.Sleep(rest);
        }
    }
}
