using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Falling and getting up again: helped by others, for gold, or after a meal.</summary>
static class RevivalOperations
{
    /// <summary>By then the line of a player who leaves the room with the map has ended.</summary>
    static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(3);

    static readonly int RescueOperation = new RevivePcNotifyApi().GetOperationCode();
    static readonly int MealOperation = new MealPcApi().GetOperationCode();

    public static void Add(OperationTable table)
    {
        table.Add<RevivePcNotifyApi, RevivePcNotifyApiParam>((member, _, _) => TellRescue(member));
        table.Answer<GetGoldReviveRemainsApi, GetGoldReviveRemainsApiParam>((member, _) => new GetGoldReviveRemainsApiResponse
        {
            GoldReviveRemains = member.Room.Dungeon?.GoldRevivalsLeft(member.Player)
                ?? member.Room.Game.World[GeneralParamsGroupId.FieldGoldReviveCount],
        });
        table.Add<MealPcApi, MealPcApiParam>((member, message, _) => Eat(member, message));
        table.Add<UseOperationTicketApi, UseOperationTicketApiParam>((member, message, _) =>
        {
            foreach (var ticket in message.Data ?? [])
                member.Room.Game.OperationTickets.Use(ticket);
        });
    }

    /// <summary>The client repeats its 0 points every second; only after others can the next death follow.</summary>
    public static void CheckDeath(Member member, int hp)
    {
        var (revival, game) = (member.Revival, member.Room.Game);
        if (hp > 0)
        {
            (revival.IsDead, revival.Expires) = (false, default);
            return;
        }

        if (revival.IsDead)
            return;
        revival.IsDead = true;
        revival.HopeEnds = game.Clock.Now + Revival.ChangeTime;
        revival.RescueLeft = Revival.RescueTime;
        revival.Expires = game.Clock.Now.AddSeconds(game.World[GeneralParamsGroupId.ReviveTimeLimit]);
        TellFall(member);
    }

    /// <summary>Nobody has to hurry any more.</summary>
    public static void StopTime(Member fallen)
    {
        fallen.Revival.Expires = default;
        TellFall(fallen);
    }

    /// <summary>Whoever has been in the school comes back well.</summary>
    public static void Rest(Member member)
    {
        member.LeftMapAt = null;
        member.Player.Place.Characters.Clear();
        (member.Revival.IsDead, member.Revival.Expires) = (false, default);
        member.Revival.Remains = member.Room.Game.World[GeneralParamsGroupId.MaxRescueCount];
        member.Room.Rooms.Changed(member.Player);
    }

    /// <summary>Whoever lies there gets up once another player has stayed beside him long enough.</summary>
    public static void Step(Room room, DateTime now)
    {
        var reach = room.Game.World[GeneralParamsGroupId.ResucueRangeDistance];
        foreach (var member in room.Members)
        {
            if (now - member.LeftMapAt > LongestFarewell)
                Rest(member);
            if (!member.Connection.IsMain)
                continue;
            var (revival, sinceLast) = (member.Revival, now - member.Revival.SteppedAt);
            revival.SteppedAt = now;
            if (!revival.IsDead || revival.Remains == 0 || !room.Members.Exists(other => IsHelping(other, member, reach)))
                continue;
            revival.RescueLeft -= sinceLast;
            if (revival.RescueLeft > TimeSpan.Zero)
                continue;
            revival.Remains--;
            revival.RescueLeft = Revival.RescueTime;
            GetUp(member, [member.Status!.CharaId]);
        }
    }

    /// <summary>
    /// Lets characters get up for whom the player has paid, once his client hands it on. It counts until the next login, which gives another
    /// one in its place.
    /// </summary>
    public static byte[] TicketFor(Player player, List<long> characterIds)
    {
        var (login, isUsed) = (player.State.LastLogin, false);
        return player.Game.OperationTickets.Issue(() =>
        {
            if (player.State.LastLogin != login || player.Game.Rooms.MainMemberOf(player) is not { } fallen
                || isUsed && !characterIds.Exists(player.State.PaidRevivals.Contains))
                return true;
            GetUp(fallen, characterIds);
            isUsed = true;
            return false;
        });
    }

    /// <summary>For those who still lie there, as the game ended before the first ticket reached the room.</summary>
    public static List<byte[]> OwedTickets(Player player)
    {
        List<long> lying = [.. player.Place.Characters.Where(character => character.Hp == 0).Select(static character => character.Id)
            .Intersect(player.State.PaidRevivals)];
        return lying.Count == 0 ? [] : [TicketFor(player, lying)];
    }

    /// <summary>The characters stand up with all their hit points.</summary>
    public static void GetUp(Member member, IEnumerable<long> characterIds) =>
        member.Room.Tell(RoomNotice.ExecuteRevive, new ExecuteReviveApiParam
        {
            UserId = member.Id,
            ReviveRemains = member.Revival.Remains,
            ReviveUserCharas = [.. characterIds.Select(id => new ReviveUserChara
            {
                UserCharaId = id,
                Hp = member.Values.GetValueOrDefault(id)?.Hp ?? member.Player.Characters.ToRecord(member.Player.Characters[id]).BaseParams!.Hp,
            })],
        });

    static bool IsHelping(Member other, Member fallen, int reach) =>
        other != fallen && !other.Revival.IsDead && other.IsInField && other.Status is { } helper && fallen.Status is { } lying
        && MathF.Abs(helper.Pos[0] - lying.Pos[0]) <= reach && MathF.Abs(helper.Pos[1] - lying.Pos[1]) <= reach;

    static void TellFall(Member member) => member.Room.Tell(RoomNotice.DeadPc, new DeadPcNotifyApiParam
    {
        UserId = member.Id,
        ReviveRemains = member.Revival.Remains,
        ReviveExpires = member.Revival.Expires,
    });

    static void TellRescue(Member member) => member.Room.Tell(RescueOperation, new RevivePcNotifyApiResponse
    {
        UserId = member.Id,
        TimeRequired = (int)Revival.RescueTime.TotalMilliseconds,
        TimeRemains = (int)member.Revival.RescueLeft.TotalMilliseconds,
        ReviveRemains = member.Revival.Remains,
    }, reliable: false);

    static void Eat(Member member, MealPcApiParam message)
    {
        if (!member.Connection.IsMain)
            return;
        var isEaten = member.Player.Belongings.TakeFood(message.FoodId);
        foreach (var changed in isEaten ? message.Characters ?? [] : [])
        {
            if (!member.Player.Characters.Owns(changed.Id))
                continue;
            var known = member.Player.Place.Characters;
            changed.Enchants ??= known.Find(character => character.Id == changed.Id)?.Enchants;     // a meal doesn't tell of them
            known.RemoveAll(character => character.Id == changed.Id);
            known.Add(changed);
        }

        member.Room.Rooms.Changed(member.Player);
        var answer = new MealPcApiResponse { Success = isEaten, UserId = member.Id, FoodId = message.FoodId, ToUserId = message.ToUserId };
        member.Room.Tell(MealOperation, answer, reliable: true);
    }
}
