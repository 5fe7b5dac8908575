/*
 * Checks which days a login bonus card shows, given as ranges that start at 0 and exclude their
 * end, so days 5 to 12 are 4..12.
 */
namespace Yarv.Tests;

public sealed class LoginBonusTests
{
    /// <param name="day">Today; all days are counted from 1.</param>
    [Theory]
    [InlineData(7, 4, 1, 7)]
    [InlineData(30, 4, 1, 8)]
    [InlineData(30, 11, 5, 12)]
    [InlineData(30, 30, 23, 30)]
    public void A_card_shows_the_days_around_today(int count, int day, int first, int last) =>
        Assert.Equal((first - 1)..last, LoginBonusDays.Choose(count, day - 1, 8, 6));

    /// <summary>
    /// Lines have 5 days. Day 15 adds day 16 to the three lines; on day 18 the first line goes as a
    /// whole, and the card ends with tomorrow, day 19, if there is one.
    /// </summary>
    [Theory]
    [InlineData(14, 2, 1, 14)]
    [InlineData(30, 11, 1, 15)]
    [InlineData(30, 15, 1, 16)]
    [InlineData(30, 18, 6, 19)]
    [InlineData(18, 18, 6, 18)]
    public void The_card_of_an_event_keeps_whole_lines_and_the_next_day(int count, int day, int first, int last) =>
        Assert.Equal((first - 1)..last, LoginBonusDays.ChooseLines(count, day - 1, 5, 3));
}
