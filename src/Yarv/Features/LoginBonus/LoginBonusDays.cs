using System;

namespace Yarv;

/// <summary>Which days of a long campaign a card has room for.</summary>
public static class LoginBonusDays
{
    /// <param name="count">Days of the campaign.</param>
    /// <param name="today">Counted from 0.</param>
    /// <param name="room">Days on a card.</param>
    /// <param name="done">Days before today on a card that begins later than the campaign.</param>
    public static Range Choose(int count, int today, int room, int done)
    {
        if (room >= count)
            return ..count;
        var first = today < done ? 0 : Math.Min(today - done, count - room);
        return first..(first + room);
    }

    /// <summary>Whole lines up to today, and the next day, which is uncovered after today's present.</summary>
    public static Range ChooseLines(int count, int today, int lineLength, int lines)
    {
        var room = lineLength * lines;
        if (today < room - 1)
            return Choose(count, today, room, room - 1);
        var first = lineLength * (today / lineLength - lines + 1);
        return first..Math.Min(today + 2, count);
    }
}
