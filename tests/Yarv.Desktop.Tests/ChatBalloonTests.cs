/*
 * Measures the balloons over speakers' heads: their size, their place in the first frame, and
 * their order when two overlap. Each test registers a player, waits in the field, lets somebody
 * chat through PopMessageChatBalloon and then reads the balloon's transform and paper. Some frames
 * pass before sizes are compared, while the test of the first frame reads the place without such a
 * delay.
 */
using System.Collections;
using System.Numerics;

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

        // The short message gives the measure: its width is the least for the long one, and its
        // height stands for one line.
        var (shortWidth, line) = Say("やあ！");
        var (width, height) = Say(new string('あ', 100));
        Assert.InRange(width, shortWidth, UIManager.I.ScreenWidth);
        Assert.True(height > 3 * line, $"A hundred letters have {height} units of paper, and three {line}.");
        // The same short message again must give exactly the same paper, so nothing of the long
        // one's size may remain.
        Assert.Equal((shortWidth, line), Say("やあ！"));

        (float Width, float Height) Say(string text)
        {
            player.PopMessageChatBalloon(text);
            // Waits for the text and not just for a balloon, as the one from the message before
            // may still be there.
            Until(() => player.MessageBalloon is { } balloon && balloon.MessageText.Text == text, "the balloon");
            Frames(2);
            var paper = player.MessageBalloon!.Paper.Rect;
            return (paper.Width, paper.Height);
        }
    }

    [Fact]
    public void The_first_word_stands_over_its_speaker_from_the_start()
    {
        Register("ひなた");
        ArriveInField();
        var player = UserManager.I.MyUser.MainChara;
        player.PopMessageChatBalloon("あ");
        Until(() => player.MessageBalloon != null, "the balloon");
        Character? neighbour = null;
        Until(() => (neighbour = CharacterManager.I.GetAliveCharaList(TeamID.NPC).Find(static one => one.IsVisible)) != null, "somebody in view");
        // Answer lets one frame begin before it speaks, so the balloon appears while that frame is
        // under way.
        UIManager.I.Run(Answer());      // as the line does, in the midst of a frame
        Frame(0.25);
        // Read right after that frame: a balloon that starts elsewhere and reaches its speaker
        // later would fail.
        var (balloon, speaker) = (neighbour!.MessageBalloon!.MyRectTransform.Position, neighbour.BalloonPositionUI);
        Assert.InRange(Vector2.Distance(balloon.AsVector2(), speaker.AsVector2()), 0, 0.01f);

        IEnumerator Answer()
        {
            yield return null;
            neighbour!.PopMessageChatBalloon("い");
        }
    }

    [Fact]
    public void Who_speak_side_by_side_can_both_be_read()
    {
        Register("ひなた");
        ArriveInField();
        Character? neighbour = null;
        Until(() => (neighbour = CharacterManager.I.GetAliveCharaList(TeamID.NPC).Find(static one => one.IsVisible)) != null, "somebody in view");
        var player = UserManager.I.MyUser.MainChara;
        foreach (var speaker in (Character[])[neighbour!, player])
            speaker.PopMessageChatBalloon("今日は、とても いい 天気だ！");
        Until(() => neighbour!.MessageBalloon != null && player.MessageBalloon != null, "both balloons");
        // Both now stand in one place, so their papers would cover each other if neither gave way.
        player.Transform.Position = neighbour!.Transform.Position;
        Frames(3);

        var (first, second) = (Place(neighbour), Place(player));
        // The player spoke last, and his paper must begin at or above the upper edge of the
        // neighbour's: with a top of 140, a Y of 140 passes and 139 does not.
        Assert.True(second.Y >= first.Top, $"{second} hides {first}.");

        static Rect Place(Character speaker)
        {
            // Adds the balloon's place, the paper's place in it and the corner of the paper's own
            // rectangle: 100 + 20 - 10 makes 110. Both speakers are measured alike, so the results
            // can be compared.
            var (balloon, paper) = (speaker.MessageBalloon!.MyRectTransform.LocalPosition, speaker.MessageBalloon.Paper);
            return new Rect(balloon.X + paper.LocalPosition.X + paper.Rect.X, balloon.Y + paper.LocalPosition.Y + paper.Rect.Y, paper.Rect.Width, paper.Rect.Height);
        }
    }
}
