using System;
using System.Linq;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Those who are always about, so that nobody is alone. When many players have come, they make room.</summary>
sealed class Residents(Room room)
{
    /// <summary>A client shows nine others at most.</summary>
    const int Crowd = 8;

    readonly Resident[] all =
    [
        .. from tour in room.Game.World.Tours
           where room.IsField && room.World.Maps.Exists(map => map.ZoneId == tour.ZoneId)
           select new Resident(room, tour),
    ];

    bool AreAway => room.Members.Count >= Crowd;

    public void Step(DateTime now)
    {
        foreach (var resident in all)
            if (AreAway)
                resident.Leave();
            else
                resident.Step(now);
    }

    public void ShowTo(Member member)
    {
        if (!AreAway)
            foreach (var resident in all)
                resident.ShowTo(member);
    }

    public void Forget(Member member)
    {
        foreach (var resident in all)
            resident.Forget(member);
    }

    public InfoPcApiResponse? Describe(int userId) => Array.Find(all, resident => resident.Id == userId)?.Describe();
}
