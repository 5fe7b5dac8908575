using System;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Whoever is new comes on a fine morning, whatever hour it is for the others. Later he shares their sky.</summary>
sealed class FirstDay(Room room)
{
    const int None = -1;

    /// <summary>Three hours of the game, so that his clock doesn't reach the day before his sky does.</summary>
    static readonly TimeSpan Morning = TimeSpan.FromSeconds(3 * 75);
    static readonly TimeSpan Length = TimeSpan.FromMinutes(15);

    public void Step(DateTime now)
    {
        foreach (var member in room.Members)
            if (member.IsInField && member.OwnTime != TimeOf(member, now))
                Tell(member, TimeOf(member, now));
    }

    /// <summary>Whoever enters has forgotten what he was told.</summary>
    public void ShowTo(Member member)
    {
        member.OwnTime = null;
        if (TimeOf(member, room.Game.Clock.Now) is { } time)
            Tell(member, time);
    }

    Timezone? TimeOf(Member member, DateTime now) => room.IsField ? (now - member.Player.State.RegisteredAt) switch
    {
        var age when age < Morning => Timezone.Morning,
        var age when age < Length => Timezone.Day,
        _ => null,
    } : null;

    void Tell(Member member, Timezone? time)
    {
        member.OwnTime = time;
        foreach (var map in room.World.Maps)
            member.Send(RoomNotice.Environment, new EnvironmentNotifyApiParam
            {
                ZoneId = map.ZoneId, EnvId = None, WeatherId = time is null ? None : (int)Weather.Fine, TimezoneId = (int?)time ?? None,
            });
    }
}
