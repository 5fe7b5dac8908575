/*
 * Passes the taps on to the panel: Initialize builds the confirmation, Exit takes it down, and
 * both ways back lead through Return to the question.
 */
using Dravik;

namespace Yarv;

/// <summary>The character introduces himself, and the player takes him along or asks the other one.</summary>
public sealed class PanelIntroductionStateFinalConfirmQuestion : PanelIntroductionStateBase
{
    public override void Initialize() => Panel.SetupFinalConfirm();

    public override void OnClickOK() => Panel.DecideFinalConfirm();

    public override void OnClickBack() => Return(true);

    public override void OnClickRollBack()
    {
        Panel.TargetFirstQuestionButton = null;
        Return(false);
    }

    public override void Exit(IState<PanelIntroduction>? next) => Panel.CleanupFinalConfirm();

    void Return(bool isBack)
    {
        if (Panel.InputLocker.IsLocked)
            return;
        // Only the back button restores the earlier music; a rollback leaves the current request
        // in place.
        if (isBack)
            Panel.RestoreMusic();
        Context.SetState<PanelIntroductionStateFirstQuestion>(state =>
        {
            // Set before Initialize, which reads it to pick the side.
            state.IsReturnBack = isBack;
            state.Initialize();
        });
    }
}
