using System;
using System.Diagnostics;
using System.Numerics;
using System.Threading;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend who tells where he is, beside the player who sees his copy.</summary>
public abstract class FriendTest : GameTest
{
    private protected static UserBase? CopyOf(RoomClient friend) => UserManager.I.FindUser(friend.UserId);

    private protected static void Tell(RoomClient friend, CharacterStateType state, Vector2 place, float speed = 0) => friend.Send(new StatusPcApi
    {
        Param =
        {
            CharaId = friend.Map.Resume.CharaId, State = (int)state, Pos = [place.X, place.Y], Velocity = [speed, 0], Flags = 2,
            Hp = 540, MaxHp = 540, Sp = 300, MaxSp = 300, Enchants = [], View = [place.X - 30, -25, 60, 60], OnlineStatus = OnlineStatus.Online,
        },
    }, isReliable: false);

    /// <summary>Time goes on as it does for the rooms. The friend tells of himself at once and then every second.</summary>
    protected static void Pass(double seconds, Action tell)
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
