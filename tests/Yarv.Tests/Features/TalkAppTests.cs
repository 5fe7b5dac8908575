/*
 * Checks the talk app of the smartphone and the chat that runs inside it. The constructor stores
 * the balloon template, which has to be there before a chat makes its lines. Each test then opens
 * a panel from a template whose fields the Fill overloads have set, starts it, and lets frames go
 * by until something can be counted. One test counts how often the end of a call is reported, the
 * other how many balloons stand in the chat.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class TalkAppTests : PlayerTest
{
    public TalkAppTests()
    {
        CameraManager.CreateObject();
        Store("SmartPhoneChatBalloon", Template<SmartPhoneChatBalloon>("Balloon", Fill));
    }

    /// <summary>Whoever waits would wait for ever otherwise.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_call_ends_once_whether_it_is_heard_or_cut_off(bool isCutOff)
    {
        var ends = 0;
        // A counter and not a flag, so that a second report would show. It is set before the talk
        // starts, as the end may come soon after.
        GlobalDataManager.I.ReservationAction = () => ends++;
        var app = UI.CreatePanelToMain<PanelSmartPhoneTalkApp>(Template<PanelSmartPhoneTalkApp>("App", Fill))!;
        app.TalkStartSetUp(new MessageLog());
        // No frame goes by between start and destruction, so the call is cut off at its very
        // beginning.
        if (isCutOff)
            UI.DestroyPanel(app);
        Until(() => ends > 0);
        // Leaves time for a second end, which would raise the count to 2.
        Pass(1);
        Assert.Equal((1, false, false), (ends, InputManager.I.IsLocked, UserManager.I.MyUser.IsEvent));
    }

    [Fact]
    public void A_chat_that_begins_to_go_on_by_itself_leaves_time_for_the_line_that_is_there()
    {
        // Two lines of talk, so one is left to follow the line that is shown when auto is touched.
        ShippedBundles.Add(AssetPath.ChatTalk.Of(7), new TextAsset { Text = "0,A,true,,1234\n0,A,true,,56\n" });
        var chat = UI.CreatePanelToMain<PanelSmartPhoneChat>(Template<PanelSmartPhoneChat>("Chat", Fill))!;
        chat.Run(chat.SetTalk([new MessageLog { MessageId = 7 }], isLog: false));
        Until(() => Lines() == 1);
        chat.OnTouchAuto();
        // The next line has to come between 0.8 and 0.8 + 0.4 = 1.2 after the touch, not at once.
        Pass(0.8);
        Assert.Equal(1, Lines());
        Pass(0.4);
        Assert.Equal(2, Lines());

        int Lines() => chat.ChatContent.Children.Count();
    }

    static void Fill(PanelSmartPhoneTalkApp app)
    {
        (app.TalkTop, app.ChatTalk, app.ScrollViewContentsRoot) = (Box(app), Box(app), Box(app));
        (app.TalkMenberButtonObject, app.NobodyNote) = (Box(app).Object, Box(app).Object);
        (app.LocationImage, app.LocationNameText, app.LoadingText) = (Part<RawImage>(app), Part<Label>(app), Part<Label>(app));
        // The chat inside the app is a panel with fields of its own, so the other overload has to
        // fill it too.
        Fill(app.PanelSmartPhoneChat = Part<PanelSmartPhoneChat>(app));
    }

    static void Fill(PanelSmartPhoneChat chat)
    {
        (chat.ChatContent, chat.ChatSizeRectTransform, chat.HeaderTransform, chat.LoadingIcon) = (Box(chat), Box(chat), Box(chat), Box(chat));
        chat.AutoMaskImage = Box(chat).Object;
        var members = chat.HeaderContent = Part<ChatMemberList>(chat);
        (members.FaceIcon, members.OrderIcon, members.MembersCounterIcon) = (Box(chat).Object, Box(chat).Object, Box(chat).Object);
    }

    static void Fill(SmartPhoneChatBalloon balloon)
    {
        (balloon.FaceImage, balloon.StampImage, balloon.MyCanvas) = (Part<RawImage>(balloon), Part<Image>(balloon), Part<AlphaGroup>(balloon));
        (balloon.SpeakerName, balloon.Message) = (Part<Label>(balloon), Part<Label>(balloon));
        (balloon.CharacterIconBG, balloon.BalloonTransform, balloon.PaperRoot) = (Box(balloon), Box(balloon), Box(balloon));
        (balloon.CharacterFrame, balloon.NextImage) = (Box(balloon).Object, Box(balloon));
    }

    static RectTransform Box(Component parent) => new SceneObject("box", parent.Transform).MakeRect();
}
