/*
 * Floods the client with room messages full of random and extreme values and checks that the
 * player is still in the field and no exception was logged. A real friend enters through
 * RoomClient, so the messages carry a known user id. Each round packs one message of a random kind
 * and hands it straight to that message's OnReceive handler. The small helpers at the end mix
 * plausible values with absurd ones, because purely absurd messages might be turned away before
 * they reach deeper code.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Threading.Tasks;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.MMO;
using Yarv.MMO.Room;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Somebody beside the player tells anything at all, and the room lets it through.</summary>
public sealed class HostileFriendTests : FriendTest
{
    const float Place = 312;

    static readonly int[] Extremes = [0, 1, 2, 3, 5, 17, 33, 100, -1, -1000, 999_999, int.MaxValue, int.MinValue];
    /// <summary>
    /// Order matters here: Speed draws its second component from the first five entries only, so
    /// 1e30, NaN and infinity occur just in the first.
    /// </summary>
    static readonly float[] Speeds = [0, 1, -5, 900, -1000, 1e30f, float.NaN, float.PositiveInfinity];

    /// <summary>
    /// The fixed seed repeats the same draws in each run, though what they meet still depends on
    /// the enemies present.
    /// </summary>
    readonly System.Random random = new(7);

    public HostileFriendTests() => StartPlace = (104, Place, 8);

    [Fact]
    public async Task The_player_plays_on()
    {
        Register("ひなた");
        ArriveInField();
        // Keeps hits off the player for the whole run, as the test is about the messages and not
        // about his survival.
        UserManager.I.MyUser.MainChara.DefenseStateController.SetStateTimer(DefenseState.NoHit, float.MaxValue);
        using var friend = await RoomClient.Enter(LocalServers!, Place, "そうた");
        for (var i = 0; i < 4000; i++)
        {
            // Earlier messages may have moved or felled the friend, so he is brought back every
            // 200 rounds, twenty times in all.
            if (i % 200 == 0)
                Until(IsFriendHere, "the friend");
            var enemies = CharacterManager.I.GetAliveCharaList(TeamID.Enemy);
            // The enemies are listed anew each round, since they come and go; with none alive the
            // id is 0.
            Receive(friend.UserId, enemies.Count > 0 ? enemies[random.Next(enemies.Count)].SyncId : 0);
            // About three messages fall on one frame, so 4000 rounds take 1334 frames and messages
            // also pile up between updates.
            if (i % 3 == 0)
                Frame();
        }

        Assert.True(IsInField);
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));

        // Tells the friend's state in each round of the wait and then looks for a working copy of
        // him.
        bool IsFriendHere()
        {
            Tell(friend, CharacterStateType.Idle, new Vector2(Place, 8));
            return CopyOf(friend) is { MainChara.Working: true };
        }
    }

    void Receive(int userId, long enemy)
    {
        // Two of the eight numbers lead to the status of a player, which thus makes up a quarter
        // of the messages; the other kinds get an eighth each.
        switch (random.Next(8))
        {
            case 0 or 1:
                // Hp and MaxHp stay at 540 in eight of nine cases, so that the friend mostly lives
                // on to take part in what follows.
                Receive(StatusPc.OnReceive, new StatusPcApiParam
                {
                    UserId = userId, CharaId = 1, Level = Number(), State = random.Next(40), Pos = Near(), Velocity = Speed(), Flags = random.Next(64),
                    Hp = random.Next(9) == 0 ? Number() : 540, MaxHp = random.Next(9) == 0 ? Number() : 540, Sp = Number(), MaxSp = Number(), Enchants = Enchants(), SkillId = Skill(), UseItemId = Skill(),
                    AttackCount = Number(), TargetId = random.Next(3) == 0 ? enemy : Number(), View = [0, 0, 60, 60], OnlineStatus = (OnlineStatus)Number(),
                });
                break;
            case 2:
                // Type 1 comes in six of ten cases: half directly, and a fifth of the other half
                // by chance.
                Receive(AttackPc.OnReceive, new AttackPcApiParam
                {
                    UserId = userId, AttackType = random.Next(2) == 0 ? 1 : random.Next(5), AttackCount = random.Next(100), Pos = Near(), AttackId = Skill(), SyncId = Number(),
                    TargetSyncId = enemy, Speed = Speed()[0], LifeTime = Speed()[0], HitId = Number(), CastTime = Number(), UseSp = Number(),
                    Rotate = random.Next(2) == 0 ? null : [Speed()[0], 0, 0, 1], EffectValues = random.Next(2) == 0 ? null : [Number(), Number()],
                });
                break;
            case 3:
                // Uses the character the friend controls at the moment, or 0 if he isn't known as
                // a NetworkUser.
                Receive(HpPc.OnReceive, new UpdatePcHpApiParam
                {
                    UserId = userId, CharaId = (UserManager.I.FindUser(userId) as NetworkUser)?.ControlCharaID ?? 0, ColorType = Number(), Efficacy = Number(), Value = random.Next(9) == 0 ? Number() : -1,
                    HitEffect = Number(), AttackerSyncId = enemy, Type = random.Next(4), Flags = random.Next(4), Effect = Number(), EffectValue = Number(),
                    EnchantId = Enchant(), EnchantValue = Number(), GimmickTypes = [Number()],
                });
                break;
            case 4:
                // The id stays within int: the highest is int.MaxValue - 1. Half the texts are a
                // tag that is never closed.
                Receive(Chat.OnReceive, new ChatNotifyApiParam
                {
                    From = userId, UniqueId = int.MaxValue - 6000 + random.Next(6000), Command = (CommandType)random.Next(5), Text = random.Next(2) == 0 ? "<b" : $"{Number()}",
                });
                break;
            case 5:
                // Hp lies between 1 and 99, so this message by itself never reports a dead enemy.
                Receive(StatusNpc.OnReceive, new StatusNpcApiParam
                {
                    SyncId = enemy, OwnerId = userId, TargetId = Number(), State = random.Next(40), Node = random.Next(2) == 0 ? "Attack" : "x", Pos = Near(),
                    Velocity = Speed(), Flags = random.Next(8), Hp = random.Next(1, 100), Enchants = Enchants(), SkillId = Skill(), VistrelActCheckNum = Number(),
                });
                break;
            case 6:
                Receive(HpNpc.OnReceive, new UpdateNpcHpApiParam
                {
                    SyncId = enemy, Values = [Number(), Number()], ElementValues = [Number(), Number()], AttackerSyncId = userId, Effect = Number(),
                    EffectValue = Number(), EnchantId = Enchant(), EnchantValue = Number(), HitbackValue = Number(), StaggValue = Number(),
                    SkillId = Skill(), BreakValue = Number(), Element = Number(),
                });
                break;
            case 7:
                Receive(AttackNpc.OnReceive, new AttackNpcApiParam { SyncId = enemy, SkillId = Skill(), Pos = Near(), MovePos = Near(), Flags = 1, CastTime = Number() });
                break;
        }
    }

    /// <summary>As the link hands it on, which drops what can't be taken.</summary>
    static void Receive(Action<Client, TqMsgPackReader> handler, ProtoGenModelBase message)
    {
        // The message goes through its packed form, so the handler reads it as bytes and not as
        // the object built here.
        var reader = new TqMsgPackReader(message.Pack());
        try
        {
            // Only a FormatException counts as a dropped message; any other exception leaves this
            // method and fails the test.
            handler(MmoManager.I.MainRoom, reader);
        }
        catch (FormatException)
        {
        }
    }

    int Number() => Extremes[random.Next(Extremes.Length)];

    /// <summary>
    /// Whole steps around the start: x from 300 to 323, y from 4 to 19, so the upper bounds aren't
    /// reached.
    /// </summary>
    List<float> Near() => [Place + random.Next(-12, 12), 8 + random.Next(-4, 12)];

    List<float> Speed() => [Speeds[random.Next(Speeds.Length)], Speeds[random.Next(5)]];

    /// <summary>
    /// Two of three ids come from the master data, so that handlers also get past the lookup; the
    /// rest are extremes.
    /// </summary>
    int Skill() => random.Next(3) == 0 ? Number() : OneOf(MasterDataManager.I.MasterDataSkills.Values).Id;

    int Enchant() => random.Next(3) == 0 ? Number() : OneOf(MasterDataManager.I.MasterDataEnchant.Values).Id;

    /// <summary>
    /// Needs at least one row, as an empty list would fail at index 0.
    /// </summary>
    T OneOf<T>(IReadOnlyList<T> rows) => rows[random.Next(rows.Count)];

    /// <summary>
    /// A third of the lists hold one enchant, which runs out after 0 to 99 seconds; the others are
    /// empty.
    /// </summary>
    List<Enchant> Enchants() => random.Next(3) == 0 ? [new Enchant { Id = Enchant(), EffectValue = Number(), Expires = DateTime.UtcNow.AddSeconds(random.Next(100)) }] : [];
}
