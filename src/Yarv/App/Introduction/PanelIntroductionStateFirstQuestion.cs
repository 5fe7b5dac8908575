/*
 * Lets the answers slide in, waits for one to be chosen and slides them out before the
 * confirmation begins. The choice is left in the panel's Gender and TargetFirstQuestionButton,
 * where the next state finds it. Slide builds both movements, and startSequence keeps the first so
 * that an early tap can finish it.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The answers slide in, and out again when the player has chosen one.</summary>
public sealed class PanelIntroductionStateFirstQuestion : PanelIntroductionStateBase
{
    /// <summary>From the middle of the stage, where nobody sees them.</summary>
    const float Outside = 1024;

    TweenSequence? startSequence;

    /// <summary>The player comes back from the confirmation, so the answers come from the other side.</summary>
    public bool IsReturnBack { get; set; }

    public override void Initialize()
    {
        Panel.FirstQuestionRoot.Object.Active = true;
        for (var id = 0; id < Panel.FirstQuestionButtons.Length; id++)
        {
            Panel.ResetFirstQuestionButtonPosition(id);
            var button = Panel.FirstQuestionButtons[id];
            button.Object.Active = true;
            button.SetEnable(true);
            // The reset above restores the height; only X is replaced, with 1024 on the first
            // visit and -1024 on the way back.
            button.RectTransform.AnchoredPosition = button.RectTransform.AnchoredPosition with { X = IsReturnBack ? -Outside : Outside };
        }

        startSequence = Slide(0, Ease.OutQuad);
    }

    public override void OnClickChoice(int id)
    {
        if (Panel.InputLocker.IsLocked)
            return;
        // Finished at once, or both sequences would pull at the same buttons.
        startSequence?.Complete();
        Panel.Gender = (GenderType)id;
        Panel.TargetFirstQuestionButton = Panel.FirstQuestionButtons[id];
        foreach (var button in Panel.FirstQuestionButtons)
            button.SetEnable(false);
        var input = Panel.InputLocker.Hold(this);
        Slide(-Outside, Ease.InQuad).OnComplete(() =>
        {
            // Released before the change of state, since ShowCharacter takes a hold of its own.
            input.Dispose();
            Context.SetState<PanelIntroductionStateFinalConfirmQuestion>(static state => state.Initialize());
        });
    }

    public override void Exit(IState<PanelIntroduction>? next) => Panel.FirstQuestionRoot.Object.Active = false;

    TweenSequence Slide(float x, Ease ease)
    {
        var sequence = new TweenSequence().On(Panel);
        for (var id = 0; id < Panel.FirstQuestionButtons.Length; id++)
        {
            var rect = Panel.FirstQuestionButtons[id].RectTransform;
            // Start times are staggered: the second button sets off at 0.1 seconds and arrives at
            // 0.35.
            sequence.Insert(id * ButtonSlideSpaceTime, rect.AnchorTo(rect.AnchoredPosition with { X = x }, ButtonSlideTime).Ease(ease));
        }

        return sequence;
    }
}
