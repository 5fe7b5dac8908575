using System;
using System.Numerics;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend who fights beside the player.</summary>
public sealed class StrikingFriendTests : FriendTest
{
    const float From = 14;

    [Fact]
    public async Task A_friend_who_strikes_on_is_seen_where_he_strikes()
    {
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, From, "そうた");
        Pass(2, () => Tell(friend, CharacterStateType.Idle, Ground(0)));
        Until(() => CopyOf(friend) is { MainChara.Working: true }, "the friend");

        for (var blow = 1; blow <= 3; blow++)
        {
            var place = Ground(blow);
            Strike(friend, place, blow);
            Until(() => MathF.Abs(CopyOf(friend)!.MainChara.Transform.Position.X - place.X) < 0.6f, $"blow {blow}");
        }
    }

    static Vector2 Ground(int steps) => new(From + 0.9f * steps, 5);

    static void Strike(RoomClient friend, Vector2 place, int blow) => friend.Send(new StatusPcApi
    {
        Param =
        {
            CharaId = friend.Map.Resume.CharaId, State = (int)CharacterStateType.NormalAttack, AttackCount = blow, Pos = [place.X, place.Y],
            Velocity = [0, 0], Flags = 2, Hp = 540, MaxHp = 540, Sp = 300, MaxSp = 300, Enchants = [], View = [place.X - 30, -25, 60, 60],
        },
    });
}
