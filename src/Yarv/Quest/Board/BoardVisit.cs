/*
 * Runs a visit to a quest board as one chain of coroutines. Play opens the panel while the servers
 * are asked for its content, then looks each frame for a tap that OnClickScenario has left in
 * wanted, and Serve picks the routine for it. Whatever needs the field calls Leave first, which
 * closes the panel; Play's loop then ends once that routine is through. Quests started while the
 * board stays open are collected, and the way to them is shown after it has closed.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The player at a quest board, from the tap on it to the end of all that follows from it. Some of that goes on when the board has closed.
/// Whichever way it ends, the player gets everything back.
/// </summary>
/// <param name="npcId">Who stands beside the board and takes what is handed over there.</param>
public sealed class BoardVisit(BaseObject board, int boardId, int npcId, int areaId)
{
    const float TalkDistance = 1;
    const float CameraTime = 0.3f;

    /// <summary>Seconds before a call opens the phone.</summary>
    const double RingTime = 1;

    /// <summary>How long each letter of the thanks can be read, and the most of it.</summary>
    const float ReadingTimePerLetter = 0.2f;

    const float MaxReadingTime = 3;

    /// <summary>
    /// Filled by Start when a quest begins without a scene. Those that begin with a talk are not
    /// entered.
    /// </summary>
    readonly List<int> startedQuestIds = [];
    PanelVisit<PanelQuestBoard>? visit;
    (QuestBoardContent Content, bool IsDeliver)? wanted;

    /// <summary>What the player has tapped is being done.</summary>
    public bool IsBusy => wanted is not null;

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <param name="isDeliver">The entry's mark was tapped.</param>
    public void OnClickScenario(QuestBoardContent content, bool isDeliver) => wanted ??= (content, isDeliver);

    /// <summary>The way in, then whatever the player wants, one after the other.</summary>
    public IEnumerator Play()
    {
        // Lasts until Play is over, so it also spans the talks that follow when the board has
        // closed.
        using var playerEvent = LocalPlayer.User()!.HoldEvent(false);
        try
        {
            yield return Open();
            // If the servers gave no answer, Open has closed the panel already and the loop is
            // skipped.
            while (visit is { Waiting: true })
            {
                // The pattern matches only when something is wanted; null falls through.
                if (wanted is var (content, isDeliver))
                    yield return Serve(content, isDeliver);
                // Cleared after Serve has ended, so taps in the meantime are dropped by the ??=
                // and not queued. When nothing was wanted, the check and this line run in the same
                // step, and no tap gets lost between them.
                wanted = null;
                yield return null;
            }
        }
        finally
        {
            // Also reached when the loop is broken off. The visit is null if Open never got as far
            // as the panel.
            visit?.Cancel();
        }

        // Three quests get 0, 0.5 and 1, in the order in which they were started.
        foreach (var (index, questId) in startedQuestIds.Index())
            QuestManager.ShowWay(questId, index * 0.5f);
    }

    /// <summary>The quest begins with a scene in the field, and not on the board.</summary>
    public static bool IsStartTalk(MasterOpenQuest quest) =>
        quest.StartMessageId > 0 || quest.QuestCategory is QuestCategory.Main or QuestCategory.Chara or QuestCategory.Story;

    static bool BeginsByPhone(MasterOpenQuest quest) => quest.StartType is QuestStartType.BoardPhone or QuestStartType.Phone;

    /// <summary>The player holds already all that the quest asks for, and can hand it over here.</summary>
    public static bool IsStartClearQuest(MasterOpenQuest quest) =>
        quest.FinishType is QuestFinishType.BoardTalk or QuestFinishType.BoardPhone && quest.TargetParams.TrueForAll(static target =>
            target.TargetType == TargetType.DeliverItem && GlobalDataManager.I.ItemManager.GetDeliverable(target.TargetValue) >= target.TargetNum);

    IEnumerator Open()
    {
        using var input = FieldInput.Lock(this);
        var call = AskBoard();
        // Started before the panel is prepared, so the capture and the call run side by side and
        // the player waits for the longer of the two, not for their sum. The routine is there to
        // be waited for; the answer is read from the call.
        var answer = GlobalDataManager.I.Run(call);
        visit = UIManager.I.PreparePanel<PanelQuestBoard>(Prepare);
        yield return visit.AttendOpening();

        IEnumerator Prepare(PanelQuestBoard panel)
        {
            yield return panel.Backdrop.Capture(isUrgent: true);        // takes a while, and so does the answer
            yield return answer;
            // Without an answer the badges stay, and the closed panel ends the loop in Play.
            if (call.Response is not { } data)
            {
                panel.CloseImmediate();
                yield break;
            }

            ClearBadges();
            panel.SetupBoardData(this, areaId, data);
        }
    }

    /// <summary>What hangs on every board has been seen here, too.</summary>
    void ClearBadges()
    {
        List<BoardPopup> seen = [new() { BoardId = boardId }];
        PlacementObjectManager.I.ForEachCommonBoard(id => seen.Add(new() { BoardId = id }));
        PlacementObjectManager.I.UpdateQuestBoards(seen);
    }

    NetworkRequest<QuestBoardApiResponse> AskBoard() => NetworkManager.Request(new QuestBoardApi { Param = { BoardId = boardId } }, static data =>
    {
        Quests.UpdateMasterOpenQuest(data.MasterOpenQuests);
        Quests.UpdateMasterScenario(data.MasterScenarios);
    });

    IEnumerator ReLoad()
    {
        var call = AskBoard();
        yield return call;
        // Without an answer the old entries stay. The panel is looked up after the wait, because
        // the board may have closed during it.
        if (call.Response is { } data && visit?.Panel is { } panel)
            panel.CreateBoardContents(data);
    }

    /// <summary>
    /// No coroutine itself: it chooses one, and the caller runs it. The order counts. A locked
    /// story gives its reason and doesn't play, and a clearable quest that ends here is finished by
    /// a tap anywhere on its entry. A reportable one needs the tap on its mark; a tap beside it
    /// opens the information sheet.
    /// </summary>
    IEnumerator Serve(QuestBoardContent entry, bool isDeliver)
    {
        var (quest, master) = (entry.TargetUserOpenQuest, entry.Quest);
        var endsHere = master.FinishType is QuestFinishType.BoardTalk or QuestFinishType.BoardPhone;
        if (entry.IsLocked)
            return Tell(GetReason(entry.ScenarioInfo));
        if (entry.Scenario.Category == QuestCategory.Story)
            return PlayStory(quest, master);
        if (quest.QuestState == QuestState.Clearable && endsHere)
            return EndQuestAndTalk(master, null);
        return quest.QuestState == QuestState.Reportable && isDeliver && endsHere ? DeliverReport(quest, master) : Inform(entry);
    }

    static string GetReason(ScenarioInfo info)
    {
        if (info.ReqInfos is not [var first, ..])
            return "";
        // With 5 needed and 3 done, the text names 2. A need of 0 leaves the sentence out.
        var count = first.ReqNum > 0 ? $"解放まであと{first.ReqNum - first.CurrentNum}つのクエストクリアが必要です。" : "";
        // The text may hold a backslash and an n as two characters; they become a real line break.
        return (first.ReqTitle + count).Replace("\\n", "\n");
    }

    static IEnumerator Tell(string text)
    {
        yield return new WaitForCallback(done => UIManager.I.OpenDialog(text, DialogType.Close, onCompleteClose: _ => done()));
    }

    IEnumerator Inform(QuestBoardContent entry)
    {
        var (quest, master) = (entry.TargetUserOpenQuest, entry.Quest);
        var (answer, isAsked) = (QuestUpdateState.None, false);
        QuestInformationDialog? sheet = null;
        // The button's callback can't wait for another dialog, so it just raises isAsked, and the
        // loop below does the asking.
        var reading = QuestInformationDialog.OpenDialog(quest, entry.ScenarioInfo, onCreate: dialog =>
        {
            sheet = dialog;
            dialog.OnClickDeliverButtonAction = () => isAsked = true;
        }, onClose: state => answer = state);
        List<ConsumeItem>? given = null;
        try
        {
            while (reading.Waiting)
            {
                if (isAsked)
                {
                    // Keeps the sheet's buttons locked while the delivery dialog is open, and
                    // frees them at the end of this block.
                    using var buttons = sheet!.InputLocker.Hold(this);
                    yield return PanelQuestDeliverDialog.Ask(quest, master, things => given = things);
                }

                // Lowered after the dialog, so a refusal leaves the sheet open and the button can
                // be used again.
                isAsked = false;
                if (given is not null)
                    sheet!.CloseImmediate();
                yield return null;
            }
        }
        finally
        {
            reading.Cancel();
        }

        // Looked at before the answer, since the sheet was closed here by code and not by a choice
        // of the player.
        if (given is not null)
            yield return HandOver(master, given);
        else if (answer == QuestUpdateState.Start)
            yield return Start(quest, master);
        else if (answer != QuestUpdateState.None)
            yield return ReLoad();
    }

    IEnumerator Start(UserOpenQuest quest, MasterOpenQuest master)
    {
        // The scene needs the field, so the board closes first, and the quest is started after the
        // talk. Play's loop ends afterwards.
        if (IsStartTalk(master))
        {
            yield return Leave();
            using var curtain = FieldCurtain.Draw(this);
            yield return PlayTalk(master.StartMessageId, BeginsByPhone(master));
            yield return Quests.StartQuestAndEffect(master.Id, master.StartNpcId);
            yield break;
        }

        var start = Quests.StartQuest(master.Id, master.StartNpcId);
        yield return start;
        // Without an answer nothing has begun, and the board stays as it is.
        if (start.Response is not { } answer)
            yield break;
        startedQuestIds.Add(quest.QuestId);
        var willReport = false;
        // Asked after the start, since a report needs a quest that has begun. A quest without
        // targets passes the check too, as TrueForAll holds for an empty list.
        if (IsStartClearQuest(master))
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(
                "クエストをすでに完了できます。\n報告画面に行きますか？", DialogType.YesNo, () => willReport = true, onCompleteClose: _ => done()));
        // The delivery gets the record from the answer, because the one in quest dates from before
        // the start.
        if (willReport)
            yield return QuestManager.IsDeliver(master) ? DeliverReport(answer.UserOpenQuest, master) : EndQuestAndTalk(master, null);
        else
            yield return ShowStart(answer.ScenarioUpdateInfo.Title);
        // Still open after the logo or a refused delivery; then the entry must show its new state.
        // After a report the board is gone.
        if (visit is { Waiting: true })
            yield return ReLoad();
    }

    /// <summary>The logo of a quest that has begun, over the board.</summary>
    IEnumerator ShowStart(string title)
    {
        if (visit?.Panel is not { } panel)
            yield break;
        var shade = panel.LogobackGround;
        shade.Object.Active = true;
        // Made transparent first, so that the fade begins from nothing and doesn't flash.
        shade.Colour = shade.Colour.Faded(0);
        yield return shade.FadeTo(0.3f, 0.2);
        try
        {
            yield return new WaitForCallback(done => UIManager.I.PlayLogo(LogoType.Start, false, onComplete: done, title: title));
        }
        finally
        {
            // Released even if the wait for the logo is broken off.
            UIManager.I.ReleaseStartClearLogo();
        }

        // The board may have gone while the logo played.
        if (shade == null)
            yield break;
        yield return shade.FadeTo(0, 0.2);
        shade.Object.Active = false;
    }

    IEnumerator PlayStory(UserOpenQuest quest, MasterOpenQuest master)
    {
        yield return Leave();
        using var curtain = FieldCurtain.Draw(this);
        // A story not yet accepted is started without a logo, and without an answer there is no
        // talk. In any other state it goes straight to the talk. One tap thus starts, plays and
        // reports it.
        if (quest.QuestState == QuestState.Acceptable)
        {
            var start = Quests.StartQuest(master.Id, master.StartNpcId);
            yield return start;
            if (start.Response is null)
                yield break;
        }

        yield return PlayTalk(master.StartMessageId, BeginsByPhone(master));
        yield return Quests.Report(master, master.FinishNpcId);
    }

    IEnumerator DeliverReport(UserOpenQuest quest, MasterOpenQuest master)
    {
        List<ConsumeItem>? given = null;
        yield return PanelQuestDeliverDialog.Ask(quest, master, things => given = things);
        // Null means that the player gave nothing; the board then stays open.
        if (given is not null)
            yield return HandOver(master, given);
    }

    /// <summary>Whoever stands at the board takes the things and says thanks, if the quest is for him.</summary>
    IEnumerator HandOver(MasterOpenQuest master, List<ConsumeItem> given)
    {
        yield return Leave();
        // Held to the end of the method, so it also covers EndQuestAndTalk, which draws its own
        // inside it. The field doesn't show in between.
        using var curtain = FieldCurtain.Draw(this);
        // If the quest ends with somebody else, or nobody is found, the scene is skipped, and the
        // things still go on to the report.
        if (npcId == master.FinishNpcId && FindNpc() is { } taker)
        {
            yield return Wait.Seconds(0.5);
            if (LocalPlayer.MainChara() is { } giver)
                yield return WalkToTalk(giver);     // he may stand before who thanks him
            yield return CommonEventAction.PlayDeliverAction(given, UserManager.I.MyUser.MainChara, taker);
            yield return Thank(taker);
        }

        yield return EndQuestAndTalk(master, given);
    }

    static IEnumerator Thank(Character taker)
    {
        const string thanks = "ありがとうな";
        EventMessageBalloon? balloon = null;
        // Waits until the balloon exists, as it is handed over through the callback and is needed
        // below to be closed.
        yield return new WaitForCallback(done => UIManager.I.MessageBalloons.PopMessageEvent(
            taker, thanks, isNotNext: true, isPlayTypingSound: true, popped =>
            {
                balloon = popped;
                done();
            }));
        // Six letters give 6 * 0.2 = 1.2 seconds. The limit of 3 is reached at 15 letters.
        yield return Wait.Seconds(MathF.Min(thanks.Length * ReadingTimePerLetter, MaxReadingTime));
        if (balloon != null)
            balloon.CloseMessage();
    }

    IEnumerator EndQuestAndTalk(MasterOpenQuest master, List<ConsumeItem>? given)
    {
        // HandOver has left the board already; then this doesn't wait again.
        yield return Leave();
        using var curtain = FieldCurtain.Draw(this);
        // The talk comes before the report. Without a message it ends at once, and the report
        // follows all the same.
        yield return PlayTalk(master.FinishMessageId, master.FinishType == QuestFinishType.BoardPhone);
        yield return Quests.Report(master, master.FinishNpcId, given);
    }

    /// <summary>The board closes. What follows plays in the field.</summary>
    IEnumerator Leave()
    {
        if (visit?.Panel is { } panel)
            panel.Close();
        // Closing takes some frames, and the scene must not begin before it is done.
        while (visit is { Waiting: true })
            yield return null;
    }

    /// <summary>The player sees where the call comes from. Then the HUD makes way for it.</summary>
    IEnumerator Ring()
    {
        if (LocalPlayer.Hud() is not { } hud)
            yield break;
        // A movement of the HUD that is under way ends first. The HUD is checked again after each
        // wait, as it may have gone by then.
        while (hud != null && hud.IsOpeningOrClosing)
            yield return null;
        if (hud == null)
            yield break;
        using var buttons = hud.InputLocker.Hold(this);
        hud.Open();
        hud.SmartphoneButton.PlayCallingEffect();
        yield return Wait.Seconds(RingTime);
        if (hud != null)
            hud.Close();
    }

    /// <summary>He may have come only after the player.</summary>
    Character? FindNpc() => npcId == 0 ? null : CommonEventAction.GetCharacter(npcId, board.GetPosition2D());

    /// <summary>Where the player stands in a talk, on the right of the board.</summary>
    WaitForCallback WalkToTalk(Character player) => new(done => player.MoveController.PlayAutoMove(
        new Vector3(board.GetPosition2D().X + TalkDistance, player.Transform.Position.Y, 0),
        new MoveController.AutoMoveParam { CompleteDirectionLeft = true }, done));

    IEnumerator PlayTalk(int messageId, bool isPhone)
    {
        // No message, no board or no character means no talk. It ends quietly, and the callers
        // carry on with their start or report.
        if (messageId == 0 || board == null || LocalPlayer.MainChara() is not { } player)
            yield break;
        if (isPhone)
        {
            yield return Ring();
            yield return QuestManager.PlayPhoneTalk(new MessageLog { MessageId = messageId });
            yield break;
        }

        using var camera = new TalkCamera();
        var place = board.GetPosition2D();
        var middle = place with { Y = player.Transform.Position.Y - 2 };
        // Not waited for: the camera moves while the player walks.
        camera.MoveTo(middle, CameraTime, Ease.OutSine);
        yield return WalkToTalk(player);
        // Looked up after the walk, which gives a late character time to appear.
        var partner = FindNpc();
        // With the board at 5 the player stops at 6. A partner at 5 gets 6 < 5, so he doesn't face
        // left but towards the player.
        if (partner != null)
            partner!.IsLeft = player.Transform.Position.X < partner.Transform.Position.X;      // the player may have run past
        // Released before the camera, as using declarations are disposed in reverse order. The
        // partner may be null.
        using var stage = LocalPlayer.User()!.HoldEvent(true, partner);
        yield return camera.Tell(messageId, middle);
    }
}
