/*
 * Checks how chat texts are read and laid out: scripts with answers for certain pupils, members on
 * two sides, balloons of limited width, and the time since a friend's login. The tests feed in
 * plain text or numbers and need no scene.
 */
using System.Linq;

namespace Yarv.Tests;

public sealed class ChatTests
{
    /// <summary>
    /// SkipMyCharacter applies if the row's number is the pupil's, and leaves out as many rows as
    /// its text says, itself included: pupil 1 passes over three rows and pupil 2 over two, both
    /// landing on プリン, while pupil 9 skips none and hears both answers.
    /// </summary>
    const string Talk = """
        0,,false,Title,おやつ
        1,A,true,,何だと思う。
        1,,false,SkipMyCharacter,3
        2,,false,SkipMyCharacter,2
        3,,false,,カレー！
        2,,false,,プリン。
        1,A,false,title,よし。
        0,B,true,QuestResult,
        0,B,true,Stamp,7
        """;

    [Theory]
    [InlineData(1, "おやつ 何だと思う。 プリン。 よし。 7")]
    [InlineData(2, "おやつ 何だと思う。 プリン。 よし。 7")]
    [InlineData(9, "おやつ 何だと思う。 カレー！ プリン。 よし。 7")]
    public void Each_pupil_hears_his_own_answer(int pupil, string heard)
    {
        var script = ChatScript.Read(Talk).For(pupil);
        Assert.Equal(heard, string.Join(' ', script.Events.Select(static line => line.Text)));
        Assert.Equal((true, false), (script.Events[^2].IsLeft, script.Events[^1].IsLeft));       // as the speaker began; nobody stands on the right
    }

    [Theory]
    [InlineData("1,A,true,,one\n2,B,true", 0, "")]
    [InlineData("x,A,yes,Title,one,two\r\n1,A,true,Title,three\n", 2, "one")]
    [InlineData("", 0, "")]
    public void A_file_counts_only_if_it_is_whole(string text, int lines, string title)
    {
        // One row with too few columns voids the whole file; an unreadable number or side and a
        // surplus column don't.
        Assert.Equal(lines, ChatScript.Read(text).Events.Count);
        Assert.Equal(title, ChatScript.FindTitle(text));
    }

    /// <summary>0 is the marker between the sides, −n stands for n more.</summary>
    [Theory]
    [InlineData("1,2,3\\n4,5,6", new[] { 3, 2, 1, 0, 4, 5, 6 })]
    [InlineData("1,2,3,4,5\\n6,7", new[] { 3, 2, 1, -2, 0, 6, 7 })]
    [InlineData("1,2\\n3,4,5,6,7,8", new[] { 2, 1, 0, 3, 4, 5, -3 })]
    [InlineData("1,x", new[] { 1, 0 })]
    public void Members_stand_on_two_sides(string members, int[] signs) =>
        Assert.Equal(signs, ChatMembers.Read(members).Arrange().Select(static sign => sign.More > 0 ? -sign.More : sign.Face));

    [Theory]
    [InlineData("いち\\nに", "いち\nに", 130)]
    [InlineData("1234567890123456789012345678901234567890", "12345678901234567\n89012345678901234\n567890", 160)]
    [InlineData("<b>12345678901234567890</b>\\n12345678901234567890", "<b>12345678901234567890</b>\n12345678901234567\n890", 160)]
    public void Long_lines_are_broken_one_by_one(string text, string lines, float height)
    {
        // Lines break after 17 characters, so 40 become 17, 17 and 6, but a line with tags stays
        // whole. A third line adds 30 to the height, 130 becoming 160.
        Assert.Equal(lines, SmartPhoneChatBalloon.BreakLines(text));
        Assert.Equal(height, SmartPhoneChatBalloon.GetTextHeight(lines));
    }

    [Theory]
    [InlineData(-5, "1分以内")]
    [InlineData(0.5, "1分以内")]
    [InlineData(59, "59分前")]
    [InlineData(23 * 60 + 59, "23時間前")]
    [InlineData(99 * 24 * 60, "99日前")]
    [InlineData(365 * 24 * 60, "100日以上前")]
    public void Friends_were_here_some_time_ago(double minutes, string told) =>
        Assert.Equal(told, ProfileTexts.DescribeLogin(System.TimeSpan.FromMinutes(minutes)));
}
