/*
 * Sends texts, stamps and emotions, and shows what was said in a log that a drag or a tap makes
 * higher. Texts and stamps share one waiting time: both go through CheckSendable, which sets when
 * the next may go and has the buttons faded until then. Sending shows a balloon at the player's
 * character, while the log is filled through AddChatData. Drags and tweens both change the height
 * by SetHeight, between the height found in OnCreated and the open one. Stamp buttons are made
 * when the panel opens and destroyed once it has closed.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;

namespace Yarv;

/// <summary>Words, stamps and emotions for those around, and a log of all that they have said.</summary>
public sealed class PanelChat : DrawerPanel
{
    const float OpenPanelSizeDeltaY = 810;
    const double LogTime = 0.2;
    const double ArrowTime = 0.25;

    /// <summary>The field shows through the high log.</summary>
    const float OpenLogAlpha = 0.6f;

    /// <summary>Seconds between two messages or stamps.</summary>
    const double SendableSpan = 2;

    /// <summary>Of all that sends, while nothing can be sent.</summary>
    const float RestingAlpha = 0.35f;

    [Stored] public ChatLog Log;

    /// <summary>The paper below all of it.</summary>
    [Stored] public Image BgChatLog;

    [Stored] public RectTransform LogOpenArrow;
    [Stored] public InputField Input;

    /// <summary>Lies over the input while the player may not write.</summary>
    [Stored] public SceneObject ChatGuard;

    [Stored] public SceneObject StampMenu;
    [Stored] public SceneObject EmotionMenu;

    /// <summary>Shown beside the other menu.</summary>
    [Stored] public SceneObject StampChangeButtonImage;

    [Stored] public SceneObject EmotionChangeButtonImage;
    [Stored] public RectTransform StampContentsRoot;
    [Stored] public AlphaGroup StampGroup;
    [Stored] public AlphaGroup SendGroup;
    [Stored] public StampButton StampTemplate;

    ISoundSource? source;
    /// <summary>
    /// In the time of Clock. Texts and stamps both wait for it; emotions don't.
    /// </summary>
    double nextSendableTime;
    /// <summary>
    /// The height the layout gives the panel, read once in OnCreated. It is the lower limit of a
    /// drag and the goal of CloseLog.
    /// </summary>
    float closePanelSizeDeltaY;
    /// <summary>
    /// Where the last MoveLog was heading. A drag leaves it alone until the release calls OpenLog
    /// or CloseLog.
    /// </summary>
    bool isChatView;

    protected override float ClosedY => -370;

    static StampManager Stamps => GlobalDataManager.I.StampManager;

    /// <summary>Keeps what was said over the field.</summary>
    /// <param name="stampId">0 for a text.</param>
    public void AddChatData(BaseObject owner, string text, int stampId) =>
        Log.Add(owner.GetName(), text, stampId, LocalPlayer.IsMain(owner));

    public void OnClickInputEnter()
    {
        // CheckSendable comes last because a yes from it starts the waiting time; an empty input
        // must not cost the player two seconds.
        if (!GlobalDataManager.I.CanMessage)
            OnClickChatGuard();
        else if (Input.Text.Length > 0 && CheckSendable())
            SendMessageText(Input.Text);
    }

    /// <summary>Signs that are put together from several can't be sent.</summary>
    public void CheckMultiByteStrings(string text)
    {
        var plain = text.Replace('ﾞ', '゛').Replace('ﾟ', '゜');      // in half width they are characters, too
        // The replacements keep the length, so both counts can be compared. An emoji of two chars
        // is one text element: after one letter that makes 2 elements against 3 chars, and the
        // whole input is emptied.
        if (new StringInfo(plain).LengthInTextElements < text.Length)
            Input.Text = "";
    }

    /// <summary>Who hasn't told his age may do so; who is too young may not write.</summary>
    public void OnClickChatGuard()
    {
        if (GlobalDataManager.I.IsValidBirthday)
            UIManager.I.OpenDialog("１３歳未満のお客様は\nチャット機能をご利用いただけません。", DialogType.Close);
        else
            ShowPanel<PanelBirthdayDialogBox>().OnEnded(AfterBirthday);
    }

    public void OnClickStamp(StampButton stamp)
    {
        if (!CheckSendable() || LocalPlayer.MainChara() is not { } character)
            return;
        Chat.SendStamp(stamp.StampId);
        source.SafePlay();
        UIManager.I.MessageBalloons.PopStamp(character, stamp.StampId);
        Stamps.OnUse(stamp.StampId);
    }

    /// <param name="id">The emotion's place among the buttons.</param>
    public void OnClickEmotion(int id)
    {
        // The emotion goes without CheckSendable, so it neither waits nor makes texts and stamps
        // wait.
        if (LocalPlayer.MainChara() is Human character)
            character.Emotion(id, true);
    }

    public void OnClickTopMenuViewChange()
    {
        if (isChatView)
            CloseLog();
        else
            OpenLog();
    }

    public void OnClickBottomMenuViewChange() => SetMenuMode(isStamp: !StampMenu.Active);

    /// <summary>The log stays where the player has scrolled it.</summary>
    public void OnDragLogBar(float deltaY)
    {
        var place = Log.Scroll.Normalized;
        // What goes beyond a limit is dropped. With a closed height of 300, a pull of 30 at 800
        // stops at 810, and 30 back from there gives 780 at once.
        SetHeight(System.Math.Clamp(PanelRoot.SizeDelta.Y + deltaY, closePanelSizeDeltaY, OpenPanelSizeDeltaY));
        Log.Scroll.Normalized = place;
    }

    public void OnDragEndLogBar()
    {
        // With a closed height of 210 the middle is 510: above it the log opens, at 510 or below
        // it closes.
        if (PanelRoot.SizeDelta.Y > (closePanelSizeDeltaY + OpenPanelSizeDeltaY) / 2)
            OpenLog();
        else
            CloseLog();
    }

    public override bool CheckBackKeyReact() => IsOpened && !InputManager.I.IsLocked;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Must be read before a drag or tween changes the height, or the log would close to a
        // wrong size.
        closePanelSizeDeltaY = PanelRoot.SizeDelta.Y;
        StampTemplate.Object.Active = false;
        Input.Check = CommonTextDialogBox.OnValidateInputEmoji;
        // Stays null where there is no sound manager, so the rest of the class uses it through
        // SafePlay and SafeRelease.
        source = SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, Cues.MessageSent) : null;
        SetMenuMode(isStamp: true);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        isChatView = false;
        ChatGuard.Active = !GlobalDataManager.I.CanMessage;
        Log.ShowEnd();
        // The buttons are built anew with each opening; those of the last one went in
        // OnCompleteCloseTween, or they would stand there twice.
        foreach (var stamp in Stamps.MasterStamps)
            AddStampButton(stamp.ImgId);
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        // Brings height, paper and arrow back to the low state, which OnStartOpen takes for
        // granted when it clears isChatView.
        CloseLog();
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // Every child goes, so the template must lie outside this root to serve the next opening.
        foreach (var button in StampContentsRoot.Children)
            Destroy(button.Object);
        Stamps.OnClosePanel();
    }

    protected override void OnDestroyed()
    {
        source.SafeRelease();
        base.OnDestroyed();
    }

    void AddStampButton(int id)
    {
        var button = Instantiate(StampTemplate, StampContentsRoot);
        // The copy comes from a template that OnCreated switched off.
        button.Object.Active = true;
        button.Setup(id);
        button.Get<YarvButton>()!.OnClick.Add(() => OnClickStamp(button));
    }

    void SendMessageText(string msg)
    {
        // Line breaks go before the cut, so they don't use up the limit: with a limit of 10, eight
        // letters, a line feed and two letters are sent whole. A limit of 0 cuts nothing.
        msg = msg.ReplaceLineEndings("");
        if (Input.CharacterLimit > 0 && msg.Length > Input.CharacterLimit)
            msg = msg[..Input.CharacterLimit];
        Chat.SendChatMessage(msg);
        source.SafePlay();
        if (LocalPlayer.MainChara() is { } character)
            character.PopMessageChatBalloon(msg);
        Input.Text = "";
    }

    /// <summary>Whoever may send now has to wait for the next time.</summary>
    bool CheckSendable()
    {
        // After a message at 10.0 one at 11.9 is turned down, and one at 12.0 goes and moves the
        // limit to 14.0.
        if (Clock.Time < nextSendableTime)
            return false;
        nextSendableTime = Clock.Time + SendableSpan;
        UIManager.I.Run(Rest());
        return true;
    }

    IEnumerator Rest()
    {
        // This only fades the buttons; taps on them are turned down by CheckSendable. The routine
        // runs on UIManager and may outlast the panel, hence the check before the alpha is set
        // back.
        StampGroup.Alpha = SendGroup.Alpha = RestingAlpha;
        yield return Wait.Seconds(SendableSpan);
        if (this != null)
            StampGroup.Alpha = SendGroup.Alpha = 1;
    }

    void AfterBirthday()
    {
        // The dialog also ends when it is closed without an entry, so both answers are asked for
        // anew here.
        ChatGuard.Active = !GlobalDataManager.I.CanMessage;
        if (!GlobalDataManager.I.IsValidBirthday)
            UIManager.I.OpenDialog("チャット機能をご利用いただくには\n年齢認証をしてください。", DialogType.Close);
    }

    void SetMenuMode(bool isStamp)
    {
        StampMenu.Active = EmotionChangeButtonImage.Active = isStamp;
        EmotionMenu.Active = StampChangeButtonImage.Active = !isStamp;
    }

    void OpenLog() => MoveLog(true, OpenPanelSizeDeltaY, 180);

    void CloseLog() => MoveLog(false, closePanelSizeDeltaY, 0);

    void MoveLog(bool isOpen, float height, float arrowAngle)
    {
        isChatView = isOpen;
        BgChatLog.FadeTo(isOpen ? OpenLogAlpha : 1, LogTime);
        // Starts from the present height, so after a drag the panel glides on from where the
        // finger left it. Each step scrolls to the end again, which keeps the newest lines in
        // view.
        Tween.To(this, static panel => panel.PanelRoot.SizeDelta.Y, static (panel, y) =>
        {
            panel.SetHeight(y);
            panel.Log.ShowEnd();
        }, height, LogTime);
        Tween.To(
            LogOpenArrow, static arrow => arrow.LocalAngles.Z, static (arrow, angle) => arrow.LocalAngles = new Vector3(0, 0, angle),
            arrowAngle, ArrowTime).Ease(Ease.OutQuad);
    }

    void SetHeight(float height) => PanelRoot.SizeDelta = PanelRoot.SizeDelta with { Y = height };
}
