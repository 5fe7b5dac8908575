using System;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>
/// Whoever is new comes on a fine morning, whatever hour it is for the others. He shares their sky once it is day there, too, so that no night
/// falls on him at a stroke.
/// </summary>
sealed class FirstDay(Room room)
{
    const int None = -1;

    static readonly TimeSpan Hour = TimeSpan.FromSeconds(75);

    /// <summary>So short that his clock doesn't reach the day before his sky does.</summary>
    static readonly TimeSpan Morning = 3 * Hour;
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
        if (TimeOf(member, room.Game.Clock.Now) is { } time)
            Tell(member, time);
        else
            member.OwnTime = null;
    }

    Timezone? TimeOf(Member member, DateTime now) => room.IsField ? (now - member.Player.State.RegisteredAt) switch
    {
        var age when age < Morning => Timezone.Morning,
        var age when age < Length || member.OwnTime is not null && !IsDayForAll(now) => Timezone.Day,
        _ => null,
    } : null;

    static bool IsDayForAll(DateTime now) => now.Ticks / Hour.Ticks % 24 is >= 6 and < 19;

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
