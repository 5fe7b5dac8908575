using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// The menu of the fallen: back for gold, another of the party, a word to the others, or giving up. Friends can help as long as it is open.
/// It holds the world's input from its opening to its end.
/// </summary>
public sealed partial class PanelResurrection : PanelBase
{
    const float AwayY = -400;
    const double SlideTime = 0.2;

    /// <summary>In which the blurred picture of the fall gives way to the field.</summary>
    const double ClearTime = 1.2;

    /// <summary>Seconds between two questions to the room.</summary>
    const double AskTime = 1;

    /// <summary>Seconds for which the end of the time waits for a revival that is paid for.</summary>
    const double RiseTime = 10;

    /// <summary>The moment of the fall. It blurs and clears up again.</summary>
    [Stored] public RawImage Capture;

    [Stored] public RectTransform BottomItems;

    /// <summary>Shown only while the player has to decide in time.</summary>
    [Stored] public SceneObject TimeLimitRoot;

    [Stored] public TimeDisplay TimeLimit;

    /// <summary>Shown only while somebody can come.</summary>
    [Stored] public SceneObject HelpHint;

    /// <summary>Shown instead while all friends lie there, too.</summary>
    [Stored] public SceneObject AllFallenHint;

    /// <summary>Shown while only a friend whose line is lost could help.</summary>
    [Stored] public SceneObject AbsentFriendHint;

    readonly List<LockingContext> holds = [];
    EffectTicket deadEffect;
    PanelVisit<PanelDeathPenaltyDialog>? pdpDialog;
    PanelVisit<HelpDialog>? help;
    DialogControl? currentDialog;
    Routine? answer;
    int? goldReviveRemain;
    double riseEnd;
    bool isDeparture;

    static MyUser User => UserManager.I.MyUser;

    static bool IsWon => GlobalDataManager.I.DungeonManager.IsWon;

    static bool IsSingle => MmoManager.I.IsSingleDeckRoom() || User.Charas.Count == 1;

    public void OpenWindow() => Open();

    public void OnClickResurrection()
    {
        if (goldReviveRemain is not null)
            Begin(Revive());
    }

    public void OnClickGiveUp() => Begin(GiveUp());

    public void OnClickChat()
    {
        if (UIManager.I.PanelChat != null)
            UIManager.I.PanelChat!.Open();
    }

    /// <summary>The last thing that was opened closes first.</summary>
    public override void OnPressBackKey()
    {
        if (UIManager.I.PanelChat.Alive() is { } chat && chat.IsOpened)
            chat.Close();
        else if (isChoosing)
            OnClickCloseCharacterSelect();
        else
            OnClickGiveUp();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        UIManager.I.ClearOtherUserProfile();
        holds.Add(InputManager.I.Lock(this));
        if (LocalPlayer.Hud() is { } hud)
            holds.Add(hud.InputLocker.Hold(this));
        EffectManager.I.Create(Effects.Fallen, User.MainChara, effect =>
        {
            effect.IsLoop = !IsClosed;
            deadEffect = new EffectTicket(effect);
        });
        TimeLimitRoot.Active = MmoManager.I.ReviveExpires != default;
        ShowHope();
        CharaSelectPanel.Object.Active = CharaSelectButton.Object.Active = false;
        BottomItems.AnchoredPosition = BottomItems.AnchoredPosition with { Y = AwayY };
        SlideButtons(isIn: true);
        Run(ShowCapture());
        Run(AskForHelp());
        Run(AskGoldRevives());
        ExplainOnce();
    }

    protected override void OnFrame()
    {
        ShowHope();
        var expires = MmoManager.I.ReviveExpires;
        if (isDeparture || expires == default || !BattleSceneManager.I.IsPlaying)
            return;
        var remaining = (expires - TimeManager.I.UtcNow()).TotalSeconds;
        TimeLimit.UpdateTime((int)System.Math.Max(remaining, 0));
        if (remaining <= 0 && !CharacterReviveTransition.IsRequestingRevive && Clock.RealTime >= riseEnd)
            Depart();
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        EndQuestions();
        if (LocalPlayer.MainChara() is { Hp: > 0 })
            help?.Cancel();     // somebody has helped meanwhile, and the fight goes on
        if (deadEffect.Effect.Alive() is { } effect)
            effect.Cleanup();
        foreach (var hold in holds)
            hold.Dispose();
        holds.Clear();
        Object.Active = false;
    }

    /// <summary>In a field, somebody may still come by. Nobody joins a dungeon that has begun.</summary>
    void ShowHope()
    {
        var isDungeon = MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        HelpHint.Active = isDungeon ? BattleSceneManager.IsSomebodyLeft : !GlobalDataManager.I.DungeonManager.IsSinglePlay;
        AllFallenHint.Active = isDungeon && BattleSceneManager.HasHelpers && !HelpHint.Active;
        AbsentFriendHint.Active = isDungeon && !BattleSceneManager.HasHelpers && User.GoldReviveRemainsCount == 0;
    }

    void ExplainOnce()
    {
        if (!EventManager.I.IsFirstGameOver)
            return;
        EventManager.I.IsFirstGameOver = false;
        Settings.Flush();
        help = HelpDialog.OpenDialog("GameOver");
    }

    /// <summary>One question at a time. The buttons are back when it has been answered, whatever the answer was.</summary>
    void Begin(IEnumerator question)
    {
        if (IsOpened && !isDeparture && answer is null or { Ended: true })
            answer = Run(Ask(question));
    }

    IEnumerator Ask(IEnumerator question)
    {
        SlideButtons(isIn: false);
        yield return question;
        if (!isDeparture)
            SlideButtons(isIn: true);
    }

    IEnumerator Revive()
    {
        if (goldReviveRemain is not { } remains)
            yield break;
        do
        {
            chosen = User.MainChara;
            if (!IsSingle)
                yield return SelectCharacter();
            if (chosen == null || isDeparture)
                yield break;
            if (!chosen.IsDead())
                yield return TakeOver(chosen);
            else if (remains is < 1 and not -1)
                yield return Show(MyUser.OpenDialogRevieNoRemainCount());
            else
                yield return Confirm(chosen, remains);
        }
        while (!IsSingle && !isDeparture);
    }

    IEnumerator Confirm(Character chara, int remains)
    {
        var isWanted = false;
        var cost = MasterDataManager.I.MasterGeneralParamLists.GetNeedGoldRevive(MmoManager.I.CurrentRoomType == RoomType.Dungeon);
        yield return Show(MyUser.OpenDialogReviveYesNo(chara.DataSet.MasterBaseCharacter!.Name, cost, remains, () => isWanted = true));
        if (!isWanted || isDeparture || !chara.IsDead())
            yield break;
        var isRevived = false;
        yield return CharacterReviveTransition.ReviveMember([chara.DataSet.UserCharacterId], cost, () =>
        {
            isRevived = true;
            riseEnd = Clock.RealTime + RiseTime;
        });
        if (!isRevived)
            yield break;
        while (chara.IsDead())
            yield return null;
        chara.PlayVoice(CharacterVoiceUtils.voiceIdRevive, checkVisible: false, checkEvent: false, checkPlaying: true);
        if (chara != User.MainChara)
            yield return TakeOver(chara);
    }

    /// <summary>The player goes on with another of the party. This menu ends with it.</summary>
    static Routine TakeOver(Character chara) => UserManager.I.Run(User.CharacterChangeBattle(chara, null, true, false));

    /// <summary>After the victory there is nothing to give up: the player takes the way out.</summary>
    IEnumerator GiveUp()
    {
        var isSure = IsWon;
        if (!isSure)
            yield return pdpDialog = PanelDeathPenaltyDialog.OpenDialog(() => isSure = true);
        if (isSure && IsWon)
            yield return FinishDungeon.SendWhenPossible(true);
        else if (isSure)
            Depart();
    }

    /// <summary>Waits until the dialog is no more.</summary>
    IEnumerator Show(DialogControl? dialog)
    {
        currentDialog = dialog;
        while (currentDialog != null && currentDialog.OpenCloseState != OpenCloseState.CompleteClosed)
            yield return null;
        currentDialog = null;
    }

    /// <summary>The player has given up, or waited too long.</summary>
    void Depart()
    {
        isDeparture = true;
        EndQuestions();
        BattleSceneManager.I.Failed(BattleFailedType.Death);
        Close();
    }

    void EndQuestions()
    {
        isChoosing = false;
        pdpDialog?.Cancel();
        CharacterReviveTransition.ClosePanelBuyAccountingItem();
        if (currentDialog != null && currentDialog.IsOpened)
            currentDialog.CloseImmediate();
    }

    void SlideButtons(bool isIn) => BottomItems.AnchorTo(Axis.Y, isIn ? 0 : AwayY, SlideTime).Ease(Ease.OutQuad);

    IEnumerator ShowCapture()
    {
        Capture.Enabled = false;
        if (CameraManager.I.MainCamera == null)
            yield break;
        CameraManager.I.MainCamera.StartCaptureScreen(isOneShot: true);
        yield return Wait.EndOfFrame;
        (Capture.Texture, Capture.Colour, Capture.Enabled) = (CameraManager.I.ScreenCapture, Color.White, true);
        CaptureBlur.Start(CameraManager.I.ScreenCapture);
        yield return Capture.FadeTo(0, ClearTime).Ease(Ease.InQuad);
        Capture.Enabled = false;
    }

    /// <summary>The room tells who helps once it knows of the player.</summary>
    IEnumerator AskForHelp()
    {
        for (var isAnswered = User.ReviveRemains == 0; !isAnswered;)
        {
            yield return Wait.Seconds(AskTime);
            if (!isAnswered)
                RevivePcNotify.Send(() => isAnswered = true);
        }
    }

    /// <summary>Until it is known: the question or its answer may be lost.</summary>
    IEnumerator AskGoldRevives()
    {
        while (goldReviveRemain is null)
        {
            GetGoldReviveRemains.Send(count => goldReviveRemain = count);
            yield return Wait.Seconds(AskTime);
        }
    }
}
