using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What people have written to the player, by person, and the place where the player is.</summary>
public sealed partial class PanelSmartPhoneTalkApp : PanelSmartPhoneBase
{
    const double TurnTime = 0.2;

    /// <summary>Template of a person's button.</summary>
    [Stored] public SceneObject TalkMenberButtonObject;

    [Stored] public RectTransform ScrollViewContentsRoot;

    /// <summary>Tells that nobody has written.</summary>
    [Stored] public SceneObject NobodyNote;

    /// <summary>The two pages, side by side.</summary>
    [Stored] public RectTransform TalkTop;

    [Stored] public RectTransform ChatTalk;
    [Stored] public PanelSmartPhoneChat PanelSmartPhoneChat;

    readonly List<TalkMenberButton> buttons = [];
    Routine? talk;
    bool isChat;

    /// <summary>The thread of this quest opens at once; −1 for none.</summary>
    public int RequestedOpenId { get; set; } = -1;

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        SetUpLocation();
        Run(Prepare());

        IEnumerator Prepare()
        {
            yield return UpdateTalkMemberButton();
            onComplete?.Invoke();
            if (!isChat && buttons.Find(button => button.LastLog!.QuestId == RequestedOpenId) is { } wanted)
                wanted.OnClick();
        }
    }

    /// <summary>The page's own button: from a history to the people, and from there home.</summary>
    public void BackButtonClick()
    {
        if (!isChat)
        {
            Close();
            return;
        }

        talk?.Stop();
        PanelSmartPhoneChat.StopForce();
        Turn(toChat: false);
    }

    public override void OnTouchClose() => BackButtonClick();

    /// <summary>A new message has to be heard.</summary>
    public override bool CheckBackKeyReact() => isChat ? PanelSmartPhoneChat.IsLogMode : base.CheckBackKeyReact();

    protected override void OnCreated()
    {
        base.OnCreated();
        TalkMenberButtonObject.Active = false;
        Turn(toChat: false, isForce: true);
    }

    protected override void OnStartClose(bool isAllClose)
    {
        if (Owner != null)
            Owner.UpdateUpdateQuestBadge(Quests.QuestContactGroupListResponse);
        base.OnStartClose(isAllClose);
    }

    protected override void OnDestroyed()
    {
        locationAsset.Release();
        EndCall();
        base.OnDestroyed();
    }

    /// <summary>Lists everybody, those with news first. One button a frame keeps a long list from stalling it.</summary>
    IEnumerator UpdateTalkMemberButton()
    {
        foreach (var button in buttons)
            Destroy(button.Object);
        buttons.Clear();
        var isFirst = Quests.HasFirstSmartphoneQuest();
        foreach (var thread in Quests.UserMessageGroups)
        {
            if (thread.MessageLogs is not [.., var last] || isFirst && last.QuestId == 0)
                continue;
            var button = Instantiate(TalkMenberButtonObject, ScrollViewContentsRoot).Get<TalkMenberButton>()!;
            buttons.Add(button);
            button.Object.Active = true;
            if (!last.IsRead)
                button.Transform.SiblingIndex = 0;
            button.OnClickFunc = OnClickThread;
            button.Setup(thread, FindCharacter(thread.NpcId), Quests.GetMasterOpenQuest(last.QuestId));
            yield return null;
        }

        NobodyNote.Active = buttons.Count == 0;
    }

    static MasterBaseCharacter? FindCharacter(int npcId) =>
        MasterDataManager.I.MasterNpcs.Get(npcId) is { } npc ? MasterDataManager.I.MasterDataBaseCharas.Get(npc.BaseCharacterId) : null;

    /// <summary>News is played; what the player knows is shown as it was.</summary>
    void OnClickThread(TalkMenberButton button)
    {
        if (isChat || button.LastLog is not { } last)
            return;
        PanelSmartPhoneChat.HeaderReset();
        if (last.IsRead)
            Show(PanelSmartPhoneChat.SetTalk(button.UserMessageGroup!.MessageLogs, true));
        else
            StartChatTalk(last);
    }

    void Show(IEnumerator chat, bool isForce = false)
    {
        talk?.Stop();
        Turn(toChat: true, isForce);
        talk = Run(chat);
    }

    void Turn(bool toChat, bool isForce = false)
    {
        isChat = toChat;
        var width = TalkTop.Size.X;
        var (top, chat) = toChat ? (-width, 0f) : (0f, width);
        if (isForce)
        {
            (TalkTop.AnchoredPosition, ChatTalk.AnchoredPosition) = (new(top, 0), new(chat, 0));
            return;
        }

        TalkTop.AnchorTo(Axis.X, top, TurnTime);
        ChatTalk.AnchorTo(Axis.X, chat, TurnTime);
    }
}
