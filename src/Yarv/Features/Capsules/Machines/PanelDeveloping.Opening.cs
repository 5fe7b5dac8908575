/*
 * Opens finished capsules in two ways: a click on one runs OnCoreOpen, the button for many runs
 * OpenMultiResultRoutine, which asks first. Both flush the missions, send the request, hand the
 * results to Take and only then start a show; without results they stop there. After it the places
 * are refilled and redrawn, for a single capsule once the nodes behind it have moved up.
 * InputLocker and isPlayingMoveAnimation are checked before either way starts.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// Opening capsules, one or all. What was in them is the player's before the show begins.
public sealed partial class PanelDeveloping
{
    const double MoveTime = 0.25;

    /// <summary>Until then the lesson lets the player open a capsule.</summary>
    const int LessonOfOpening = 60;

    /// <summary>Opens all that are ready.</summary>
    public void OnClickMultiOpen()
    {
        if (!IsPlayingTutorial && !isPlayingMoveAnimation && !InputLocker.IsLocked)
            Run(OpenMultiResultRoutine());
    }

    void OnCompleteDeveloping(DevelopingNode node)
    {
        // The lesson's condition binds tighter than the rest: outside the lesson the state isn't
        // looked at, within it states up to 60 pass.
        if (isPlayingMoveAnimation || InputLocker.IsLocked || IsPlayingTutorial && EventManager.TutorialState > LessonOfOpening)
            return;
        InfoBalloon.Object.Active = false;
        Run(OnCoreOpen(node));
    }

    IEnumerator OnCoreOpen(DevelopingNode node)
    {
        using var input = InputLocker.Hold(this);
        using var dialogs = UIManager.I.DialogQueueLocker.Hold(this);
        var core = node.Machine.UserCore!;
        InputLockImage.FadeTo(1, 0.1);
        yield return FlushData.SendAndWait(FlushType.Mission);
        var request = NetworkManager.Request(new CoreOpenApi { Param = { UserCoreId = core.Id } });
        yield return request;
        if (request.Response is not { CoreResults: { Count: > 0 } results } response)
            yield break;

        UseOperationTicket.Send(response.Tickets);
        yield return Take([core], results, response.CoreResultsUserSuperSkill, response.CurrentDeck);
        yield return OpenCoreRoutine(node, results);
        yield return PlayMoveAnimation(node.SlotId);
        yield return OpenChangeSSkillIfNeed();
    }

    /// <summary>The show of one capsule.</summary>
    IEnumerator OpenCoreRoutine(DevelopingNode node, List<CoreResult> results)
    {
        SetEnableParticles(false);
        FactoryCanvasGroup.FadeTo(0, FadeTime);
        yield return UIManager.I.PreparePanel<PanelDevelopingOpen>(panel =>
        {
            // The show waits until the panel has opened, and runs on that panel rather than on
            // this one.
            panel.OnCompleteOpen = () => panel.Run(panel.Play());
            return panel.Setup(resourceLoader, MyCanvasGroup, node, results);
        }, this);
        resourceLoader.CleanupResources();
        MyCanvasGroup.Alpha = 1;
        SetEnableParticles(true);
        InputLockImage.FadeTo(0, FadeTime);     // the machines are seen while they move up
        FactoryCanvasGroup.FadeTo(1, FadeTime);
        UpdateEventItemNum();
        if (IsPlayingTutorial)
            EventManager.I.SetVariable("CompleteCheckResult", true);
    }

    /// <summary>The machines behind an opened capsule move up.</summary>
    IEnumerator PlayMoveAnimation(int startId)
    {
        // While the nodes move they don't stand where their places are, so new openings are
        // refused. The finally below clears this even when a step throws.
        isPlayingMoveAnimation = true;
        try
        {
            yield return null;
            IWaitable? last = null;
            foreach (var line in LinesFromTop())
            {
                // A row in which nobody moves returns null; the wait of the last row that did is
                // then kept.
                last = line.PlayMoveAnimation(startId, MoveTime) ?? last;
                yield return null;
                yield return null;
            }

            yield return last;
            // Comes after the move: the redraw puts the nodes back where they started, each now
            // with the capsule that has moved there, so nothing seems to jump.
            SetupDisplayCoreMachines();
            UpdateAllCores();
        }
        finally
        {
            isPlayingMoveAnimation = false;
        }
    }

    IEnumerator OpenMultiResultRoutine()
    {
        using var dialogs = UIManager.I.DialogQueueLocker.Hold(this);
        List<DevelopingNode> targets = [];
        // The lock ends with this block, because the questions that follow need the player's
        // clicks.
        using (InputLocker.Hold(this))
        {
            LeaveWindows();
            yield return ScrollToComplete();
            // Only rows active in the tree give nodes, so the scrolling has to come first. From
            // the top, no more than the limit is taken.
            targets.AddRange(LinesFromTop().SelectMany(static line => line.GetReleaseableNodes()).Take(Param(GeneralParamsGroupId.MaxCoreOpenLimit)));
        }

        if (targets.Count == 0)
            yield break;
        var answer = new Answer();
        yield return Ask(answer, targets.Count);
        // The second answer replaces the first, so a no here stops the opening as well.
        if (answer.IsYes && UserManager.I.IsMaxMoney && targets.Exists(IsIncludeMoney))
        {
            answer = new Answer();
            UIManager.I.OpenDialog(MessageManager.GetConfirmMaxMoney(), DialogType.YesCancel, answer.Yes, answer.No);
            yield return answer;
        }

        if (answer.IsYes)
            yield return OpenAll(targets);
    }

    /// <summary>To the first capsule that can be opened; the window may show none of them.</summary>
    IWaitable ScrollToComplete()
    {
        // FindIndex gives -1 if none is complete, which Max turns into the top row.
        var first = System.Math.Max(System.Array.FindIndex(displayCoreMachines, static place => place.IsCompleted), 0);
        var rows = displayCoreMachines.Length / DevelopingNodeLine.Places;
        var height = 1 - (float)(first / DevelopingNodeLine.Places) / (rows - 1);
        // The time grows with the way: with 8 rows and the first at place 21, row 4, the height is
        // about 0.43, and from the top that takes about 0.29 seconds.
        return ScrollTo(height, System.Math.Min(System.Math.Abs(height - FactoryScrollRect.Normalized.Y), 1) * 0.5);
    }

    IWaitable Ask(Answer answer, int count)
    {
        SetBusyWithWindow(true);
        (ConfirmMultiOpenWindow.OnYes, ConfirmMultiOpenWindow.OnNo) = (answer.Yes, answer.No);
        ConfirmMultiOpenWindow.OnStartClose = () => SetBusyWithWindow(false);
        ConfirmMultiOpenWindow.Open(Message(MessageKey.COREMACHINE_ALLOPEN, count), false, 0);
        return answer;
    }

    IEnumerator OpenAll(List<DevelopingNode> targets)
    {
        using var input = InputLocker.Hold(this);
        yield return FlushData.SendAndWait(FlushType.Mission);
        var cores = targets.ConvertAll(static node => node.Machine.UserCore!);
        var request = NetworkManager.Request(new CoreOpenAllApi { Param = { UserCoreIds = cores.ConvertAll(static core => core.Id) } });
        yield return request;
        if (request.Response is not { CoreResults: { Count: > 0 } results } response)
            yield break;
        UseOperationTicket.Send(response.Tickets);
        yield return Take(cores, results, response.CoreResultsUserSuperSkill, response.CurrentDeck);

        SetEnableParticles(false);
        yield return UIManager.I.ShowPanel<PanelDevelopingMultiResult>(
            panel => panel.Setup(MyCanvasGroup, resourceLoader, results, targets), this);
        MyCanvasGroup.Alpha = 1;
        if (resourceLoader.HasStage)
            resourceLoader.Stage.RequestIdle();
        // The places are refilled only after the result panel, which is given these nodes.
        SetupDisplayCoreMachines();
        UpdateAllCores();
        UpdateEventItemNum();
        SetEnableParticles(true);
        yield return OpenChangeSSkillIfNeed();
    }

    /// <summary>An answer to wait for.</summary>
    sealed class Answer : IWaitable
    {
        /// <summary>
        /// Doesn't go back to true, so a second question needs a new Answer.
        /// </summary>
        public bool Waiting { get; private set; } = true;

        public bool IsYes { get; private set; }

        public void Yes() => (Waiting, IsYes) = (false, true);

        public void No() => Waiting = false;
    }
}
