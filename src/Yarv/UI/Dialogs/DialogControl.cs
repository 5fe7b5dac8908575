using System;
using System.Numerics;
using Engine;
using Yarv.Networking;

namespace Yarv;

/// <summary>A message with buttons. It belongs to a pool, so whoever opened it forgets it when it closes.</summary>
public sealed class DialogControl : PanelBase
{
    const double GrowTime = 0.2;
    const float BackGroundAlpha = 0.5f;

    /// <summary>As a share of the message's own size. Lines that are too long for it break.</summary>
    const float SmallestSize = 0.8f;

    /// <summary>Grows when the dialog appears.</summary>
    [Stored] public RectTransform Body;

    [Stored] public RawImage BackGround;
    [Stored] public SceneObject Title;
    [Stored] public Label TitleText;
    [Stored] public Label Message;

    /// <summary>Room for a line of the message. One that is a little longer gets smaller letters instead of a break. 0 for no such care.</summary>
    [Stored] public float MessageWidth;

    /// <summary>Around the message: it is as high as that, until there is no more room on the stage.</summary>
    [Stored] public ScrollView? MessageView;

    [Stored] public float MessageViewHeight;

    [Stored] public SceneObject LeftButton;
    [Stored] public SceneObject RightButton;
    [Stored] public SceneObject CenterRedButton;
    [Stored] public SceneObject CenterGreenButton;
    [Stored] public SceneObject HaveGoldArea;
    [Stored] public Label HaveGoldText;
    [Stored] public SceneObject InfoButton;
    [Stored] public Label InfoButtonName;
    [Stored] public Color GoldColour = Color.Black;
    [Stored] public Color ShortageColour = new(1, 0, 0);

    DialogType type;
    Action? yesAction;
    Action? noAction;
    Action? infoAction;
    Action<DialogControl>? completeOpenAction;
    Action<DialogControl>? completeCloseAction;
    string infoButtonName = "";
    string newsButtonName = "";
    Tween? growing;
    bool isLockBackKey;
    float initFontSize;
    int needJewel;
    int uses;

    /// <summary>What has failed waits for the answer.</summary>
    public bool IsError { get; set; }

    /// <summary>Fills the dialog, which stays hidden until <see cref="Show"/>.</summary>
    public void Init(
        string title, string message, DialogType type, Action? yesCallback, Action? noCallback, Action<DialogControl>? onCompleteOpen,
        Action<DialogControl>? onCompleteClose, int useJewel, bool isLockBackKey, Action? onClickInfoButton, string infoButtonName)
    {
        uses++;
        (TitleText.Text, Message.Text) = (title, message.Replace(@"\n", "\n"));
        (this.type, yesAction, noAction, infoAction) = (type, yesCallback, noCallback, onClickInfoButton);
        (completeOpenAction, completeCloseAction) = (onCompleteOpen, onCompleteClose);
        (needJewel, this.isLockBackKey, this.infoButtonName) = (useJewel, isLockBackKey, infoButtonName);
        Object.Active = false;
    }

    public void Show()
    {
        Object.Active = true;
        Transform.SiblingIndex = int.MaxValue;
        ButtonActiveChange();
        Title.Active = TitleText.Text != "";
        FitMessage();
        InfoButtonName.Text = infoButtonName != "" ? infoButtonName : newsButtonName;
        SetNeedGold(needJewel);
        FitMessageView();
        Grow();
    }

    /// <summary>Shows anew what the player has of the bought currency, red if that is less than needed.</summary>
    public void SetNeedGold(int needGold)
    {
        if (type != DialogType.YesNoWithGold)
            return;
        var gold = UIManager.I.GoldOwned?.Invoke() ?? 0;
        HaveGoldText.Text = gold.ToString("#,0");
        HaveGoldText.Colour = gold < needGold ? ShortageColour : GoldColour;
    }

    public void ClickYES() => Answer(yesAction);

    public void ClickNO() => Answer(noAction);

    /// <summary>The dialog stays open.</summary>
    public void OnClickInfoButton()
    {
        if (infoAction is not null)
            infoAction();
        else
            Device.Open(Credentials.AssetHost + "/pages/news.html");
    }

    /// <summary>For dialogs with one button.</summary>
    public void CloseNonAction() => Answer(noAction ?? yesAction);

    public override void OnPressBackKey()
    {
        if (isLockBackKey)
            return;
        if (CenterGreenButton.Active)
            CloseNonAction();
        else
            ClickNO();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (initFontSize, newsButtonName) = (Message.Size, InfoButtonName.Text);
    }

    /// <summary>Whoever waits for the dialog to open hears of it, however soon the answer comes.</summary>
    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        growing?.Complete();
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
        var onClosed = completeCloseAction;
        ForgetAskers();
        onClosed?.Invoke(this);
    }

    /// <summary>Or the pool would keep their whole screens, long after they have closed.</summary>
    void ForgetAskers()
    {
        yesAction = noAction = infoAction = null;
        completeOpenAction = completeCloseAction = null;
    }

    void ButtonActiveChange()
    {
        if (type == DialogType.YesNoCancel)
            return;
        LeftButton.Active = RightButton.Active =
            type is DialogType.YesNo or DialogType.YesCancel or DialogType.YesNoWithGold or DialogType.YesNoWithTwitter;
        CenterRedButton.Active = type == DialogType.Close;
        CenterGreenButton.Active = type is DialogType.Yes or DialogType.YesWithTwitter;
        HaveGoldArea.Active = type == DialogType.YesNoWithGold;
        InfoButton.Active = type is DialogType.YesNoWithTwitter or DialogType.YesWithTwitter or DialogType.WithTwitter;
    }

    /// <summary>The distance from line to line stays the same.</summary>
    void FitMessage()
    {
        var lineHeight = Message.Size * Message.LineSpacing;
        Message.Size = initFontSize;
        var share = MessageWidth / Message.PreferredWidth;
        if (share is >= SmallestSize and < 1)
            Message.Size = MathF.Floor(initFontSize * share);
        Message.LineSpacing = lineHeight / Message.Size;
    }

    /// <summary>The lines of a message depend on its width.</summary>
    void FitMessageView()
    {
        if (MessageView == null)
            return;
        Layout.RebuildNow(Body);
        var (rect, height) = (MessageView.RectTransform, MathF.Min(MessageView.Content!.Rect.Height, MessageViewHeight));
        rect.SizeDelta = rect.SizeDelta with { Y = height };
        MessageView.Normalized = Vector2.UnitY;
    }

    void Grow()
    {
        Body.LocalScale = Vector3.Zero;
        BackGround.Colour = Color.Black.Faded(0);
        growing = new TweenSequence()
            .Append(Body.ScaleTo(1, GrowTime).Ease(Ease.OutQuad))
            .Join(BackGround.FadeTo(BackGroundAlpha, GrowTime))
            .On(this)
            .RealTime()
            .OnComplete(() => completeOpenAction?.Invoke(this));
    }

    /// <summary>The answer may have closed the dialog itself, and another question may stand in it already.</summary>
    void Answer(Action? action)
    {
        var use = uses;
        try
        {
            action?.Invoke();
        }
        finally
        {
            if (use == uses)
                Close();
        }
    }
}
