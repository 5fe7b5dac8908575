using System.Collections.Generic;
using System.Security.Cryptography;

namespace Yarv.Servers;

/// <summary>Five digits that players tell each other, to travel to the same stop. They hold until the servers end, or nobody waits there.</summary>
sealed class MeetingNumbers
{
    const int First = 10_000;
    const int End = 100_000;

    readonly List<Meeting> meetings = [];

    sealed record Meeting(int Number, int StopId)
    {
        public HashSet<Player> Makers { get; } = [];
    }

    /// <summary>The number of a stop. Friends who choose the same one get the same number.</summary>
    public int Make(Player maker, int stopId)
    {
        if (meetings.Find(meeting => meeting.StopId == stopId) is not { } meeting)
            meetings.Add(meeting = new Meeting(NewNumber(), stopId));
        meeting.Makers.Add(maker);
        return meeting.Number;
    }

    /// <summary>The player doesn't go there after all. A friend who came by the number would be alone.</summary>
    public void TakeBack(Player maker, int stopId) => meetings.RemoveAll(meeting =>
        meeting.StopId == stopId && meeting.Makers.Remove(maker) && meeting.Makers.Count == 0);

    /// <summary>Null for a number that nobody has got.</summary>
    public int? Find(int number) => meetings.Find(meeting => meeting.Number == number)?.StopId;

    int NewNumber()
    {
        int number;
        do
            number = RandomNumberGenerator.GetInt32(First, End);
        while (Find(number) is not null);
        return number;
    }
}
