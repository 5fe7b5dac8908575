namespace Yarv.Tests;

/// <summary>What somebody chats is written over his head.</summary>
public sealed class ChatBalloonTests : GameTest
{
    [Fact]
    public void A_long_message_is_broken_and_a_short_one_after_it_is_not()
    {
        Register("ひなた");
        ArriveInField();
        var player = UserManager.I.MyUser.MainChara;

        var (shortWidth, line) = Say("やあ！");
        var (width, height) = Say(new string('あ', 100));
        Assert.InRange(width, shortWidth, UIManager.I.ScreenWidth);
        Assert.True(height > 3 * line, $"A hundred letters have {height} units of paper, and three {line}.");
        Assert.Equal((shortWidth, line), Say("やあ！"));

        (float Width, float Height) Say(string text)
        {
            player.PopMessageChatBalloon(text);
            Until(() => player.MessageBalloon is { } balloon && balloon.MessageText.Text == text, "the balloon");
            Frames(2);
            var paper = player.MessageBalloon!.Paper.Rect;
            return (paper.Width, paper.Height);
        }
    }
}
