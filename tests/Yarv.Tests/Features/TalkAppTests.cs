using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class TalkAppTests : PlayerTest
{
    public TalkAppTests()
    {
        CameraManager.CreateObject();
        Store("SmartPhoneChatBalloon", Template<AlphaGroup>("Balloon"));       // nothing is said
    }

    /// <summary>Whoever waits would wait for ever otherwise.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_call_ends_once_whether_it_is_heard_or_cut_off(bool isCutOff)
    {
        var ends = 0;
        GlobalDataManager.I.ReservationAction = () => ends++;
        var app = UI.CreatePanelToMain<PanelSmartPhoneTalkApp>(Template<PanelSmartPhoneTalkApp>("App", Fill))!;
        app.TalkStartSetUp(new MessageLog());
        if (isCutOff)
            UI.DestroyPanel(app);
        Until(() => ends > 0);
        Pass(1);
        Assert.Equal((1, false, false), (ends, InputManager.I.IsLocked, UserManager.I.MyUser.IsEvent));
    }

    static void Fill(PanelSmartPhoneTalkApp app)
    {
        (app.TalkTop, app.ChatTalk, app.ScrollViewContentsRoot) = (Box(app), Box(app), Box(app));
        (app.TalkMenberButtonObject, app.NobodyNote) = (Box(app).Object, Box(app).Object);
        (app.LocationImage, app.LocationNameText, app.LoadingText) = (Part<RawImage>(app), Part<Label>(app), Part<Label>(app));
        var chat = app.PanelSmartPhoneChat = Part<PanelSmartPhoneChat>(app);
        (chat.ChatContent, chat.ChatSizeRectTransform, chat.HeaderTransform, chat.LoadingIcon) = (Box(chat), Box(chat), Box(chat), Box(chat));
        chat.AutoMaskImage = Box(chat).Object;
        var members = chat.HeaderContent = Part<ChatMemberList>(chat);
        (members.FaceIcon, members.OrderIcon, members.MembersCounterIcon) = (Box(chat).Object, Box(chat).Object, Box(chat).Object);
    }

    static RectTransform Box(Component parent) => new SceneObject("box", parent.Transform).MakeRect();
}
