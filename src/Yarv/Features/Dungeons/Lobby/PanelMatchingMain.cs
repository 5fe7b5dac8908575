using System;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// A party's lobby, before the closed door of its dungeon: who is there, and whether the player is ready. The dungeon manager opens and closes
/// it as the room tells.
/// </summary>
[Template("Dungeon/PanelMatchingMain")]
public sealed class PanelMatchingMain : PanelBase
{
    const string FreeMatchingTitle = "お任せ招待";
    const string FreeMatchingText = "全国のプレイヤーを\nパーティーに招待しますか？";
    const string LeaveRoomText = "ルームから退出しますか？";
    const string RandomMatchNotFoundText = "マッチングができなかったため\n新しくルームを作成しました。";
    const string ReadyText = "<color=#ff0000>準備完了!</color>";

    static PanelVisit<PanelMatchingMain>? visit;

    /// <summary>The player's own place comes first, then those of his friends.</summary>
    [Stored] public MatchingMember[] MatchingMembers = [];

    /// <summary>Covers the lower part of the field.</summary>
    [Stored] public RectTransform Strip;

    [Stored] public YarvButton ExitButton;
    [Stored] public YarvButton ChatButton;
    [Stored] public YarvButton ReadyButton;
    [Stored] public YarvButton UnreadyButton;
    [Stored] public YarvButton FreeMatchingButton;

    /// <summary>For whoever has made the party, or has been there longest since.</summary>
    [Stored] public SceneObject HeaderButtons;

    MessageBalloon? message;
    DialogControl? question;

    /// <summary>The player has found no party and waits in a new one, to which anybody may come.</summary>
    bool isForStrangers;

    static PanelMatchingMain() => World.OnReload(static () => (visit, WillOpen) = (null, false));

    public static bool IsOpen => visit?.Panel is { IsOpened: true };

    /// <summary>A sheet lies over the lobby, such as the one that invites friends.</summary>
    public static bool IsCovered => IsOpen && visit!.Panel!.InputLocker.IsLocked;

    /// <summary>The field can be seen above it, in the world of the interface.</summary>
    public static float LowerEdge => IsOpen ? Vector3.Transform(new Vector3(0, visit!.Panel!.Strip.Rect.Top, 0), visit.Panel.Strip.Matrix).Y : float.NegativeInfinity;

    /// <summary>The player is on his way to a lobby: nothing else may open at the lower edge.</summary>
    public static bool WillOpen { get; set; }

    static DungeonManager Dungeons => GlobalDataManager.I.DungeonManager;

    /// <summary>Does nothing while there is one already.</summary>
    public static void OpenDialog(Action? onOpen)
    {
        if (visit is { Waiting: true })
            return;
        visit = UIManager.I.ShowPanel<PanelMatchingMain>(panel =>
        {
            panel.Setup();
            panel.OnCompleteOpen = onOpen;
        }).OnEnded(() =>
        {
            WillOpen = false;
            if (LocalPlayer.Hud() is { } hud)
                hud.EnabledCenterBottomMenu = true;
        });
    }

    public static void ClosePanel()
    {
        WillOpen = false;
        visit?.Cancel();
    }

    /// <summary>The player is ready, or no longer.</summary>
    public static void UpdateReady()
    {
        if (IsOpen)
            visit!.Panel!.UpdateReadyButton();
    }

    /// <summary>Tells who somebody of the party is.</summary>
    public static void OnTapPlayer(UserBase user)
    {
        if (IsOpen)
            UIManager.I.ShowOtherUserProfile(user);
    }

    /// <param name="onPop">Gets a balloon that stays, unless the party has set out meanwhile.</param>
    public static void ShowReadyBalloon(Character chara, Action<MessageBalloon> onPop) =>
        UIManager.I.MessageBalloons.PopMessageSystem(chara, ReadyText, autoClose: false, balloon =>
        {
            if (IsOpen && chara != null && chara.Initialized)
                onPop(balloon);
            else
                balloon.CloseMessage();
        });

    public void OnClickReadyButton()
    {
        if (Dungeons.IsStartDungeon || !ReadyDungeonNotify.Send(!Dungeons.IsReady))
            return;
        Dungeons.IsReady = !Dungeons.IsReady;
        UpdateReadyButton();
    }

    public void OnClickChatButton()
    {
        if (UIManager.I.PanelChat != null)
            UIManager.I.PanelChat!.Open();
    }

    public void OnClickFriendInvite() => Run(PanelFriendInvite.OpenDialog(this));

    /// <summary>Opens the party to everybody.</summary>
    public void OnFreeMatchingButton() => Ask(FreeMatchingText, FreeMatchingTitle, () =>
    {
        if (UpdateRoomDisclosureScope.Send(DisclosureScope.All))
            FreeMatchingButton.SetEnable(false);
    });

    public void OnTouchClose() => Ask(LeaveRoomText, "", () => FinishDungeon.Send(false, Leave));

    public override void OnPressBackKey() => OnTouchClose();

    protected override void OnFrame()
    {
        if (Dungeons.IsStartDungeon)
            return;
        HeaderButtons.Active = MmoManager.I.IsRoomOwner && !isForStrangers;
        MatchingMembers[0].UpdateInfoIfNeeded(UserManager.I.MyUser);
        var missing = Dungeons.CountMissing();
        for (var place = 1; place < MatchingMembers.Length; place++)
        {
            var friend = Dungeons.GetTeamMember(place - 1);
            MatchingMembers[place].IsAwaited = friend == null && missing-- > 0;
            MatchingMembers[place].UpdateInfoIfNeeded(friend);
        }
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        if (question != null)
            question.Close();
        CloseBalloon();
        if (GlobalDataManager.IsValid)
            Dungeons.CloseMembersBalloon();
        if (UIManager.I.PanelSelectCharacters.Alive() is { } people)
            people.CloseProfile();
        if (LocalPlayer.Hud() is { } hud)
            hud.InventoryButton.SetEnable(true);
    }

    /// <summary>Back to where the player has chosen the dungeon.</summary>
    static void Leave() => ExitMap.Send(MmoManager.I.MainRoom, static () =>
    {
        ClosePanel();
        GlobalDataManager.I.DungeonResumeData.SetRequest();
        MmoManager.I.ReturnMMOField();
    });

    void Setup()
    {
        isForStrangers = MmoManager.I.IsFromRandomMatchButton && MmoManager.I.IsRoomOwner;
        MmoManager.I.IsFromRandomMatchButton = WillOpen = false;
        foreach (var member in MatchingMembers)
            member.OnClickUser = OnTapPlayer;
        if (LocalPlayer.Hud() is { } hud)
        {
            hud.SetActiveDungeonPanel(false);
            hud.InventoryButton.Object.Active = true;
            hud.InventoryButton.SetEnable(false);
        }

        UpdateReadyButton();
        if (isForStrangers)
            UIManager.I.OpenDialog(RandomMatchNotFoundText, DialogType.Yes);
    }

    /// <summary>Who is ready can't leave or chat before he takes it back.</summary>
    void UpdateReadyButton()
    {
        var isReady = Dungeons.IsReady;
        (ReadyButton.Object.Active, UnreadyButton.Object.Active) = (!isReady, isReady);
        ExitButton.SetEnable(!isReady);
        ChatButton.SetEnable(!isReady);
        CloseBalloon();
        if (isReady && IsOpen && LocalPlayer.MainChara() is { } player)
            ShowReadyBalloon(player, balloon =>
            {
                CloseBalloon();
                message = balloon;
                balloon.OnCachedOnce += () => message = message == balloon ? null : message;
                if (!Dungeons.IsReady)
                    CloseBalloon();
            });
    }

    void CloseBalloon()
    {
        if (message != null)
            message.CloseMessage();
        message = null;
    }

    /// <summary>An answer that comes after the start counts no more: it would lead out of the run.</summary>
    void Ask(string text, string title, Action onYes)
    {
        if (question != null || Dungeons.IsStartDungeon)
            return;
        question = UIManager.I.OpenDialog(text, DialogType.YesCancel, () =>
        {
            if (this != null && !Dungeons.IsStartDungeon)
                onYes();
        }, title: title, onCompleteClose: _ => question = null);
    }
}
