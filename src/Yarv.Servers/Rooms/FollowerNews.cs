using System;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Tells a member of his new followers: of the first at once, and of those who come right after him all together.</summary>
sealed class FollowerNews(Member member)
{
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(10);

    string first = "";
    int count;
    DateTime nextAt;

    public void Add(string name)
    {
        if (count++ == 0)
            first = name;
        Step(member.Room.Game.Clock.Now);
    }

    public void Step(DateTime now)
    {
        if (count == 0 || now < nextAt)
            return;
        member.Send(RoomNotice.Follower, new FollowerNotifyApiParam { Name = count == 1 ? first : $"{first}ほか{count - 1}人" });
        (count, nextAt) = (0, now + Pause);
    }
}
