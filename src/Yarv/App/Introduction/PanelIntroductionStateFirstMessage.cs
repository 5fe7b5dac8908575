/*
 * Shows the opening and looks at its animator every frame until the state "End" is reached, which
 * leads to the question. A tap only moves the animation forward and skips the texts; the change of
 * state still comes from Update.
 */
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The opening tells what has happened. A tap shortens it.</summary>
public sealed class PanelIntroductionStateFirstMessage : PanelIntroductionStateBase
{
    /// <summary>Share of the opening from which a tap changes nothing any more.</summary>
    const float LastPart = 0.75f;

    const double SkipDelay = 0.05;
    const float ReadingTime = 1.5f;

    static readonly int End = Crc32.Of("End");

    public override void Initialize() => Panel.FirstMessageRoot.Object.Active = true;

    public override void Update()
    {
        if (Panel.MessageAnimator.State.Id == End)
            Context.SetState<PanelIntroductionStateFirstQuestion>(static state => state.Initialize());
    }

    public override void OnClickOK()
    {
        var animator = Panel.MessageAnimator;
        // Keeps a late tap from turning the animation back: one at 0.3 jumps to 0.75, one at 0.8
        // does nothing.
        if (animator.State.Time > LastPart)
            return;
        animator.Play(animator.State.Id, 0, LastPart);
        Tween.Call(SkipDelay, ShowAll).RealTime().On(animator);
    }

    public override void Exit(IState<PanelIntroduction>? next) =>
        Panel.MessageAnimator.Object.Active = Panel.FirstMessageRoot.Object.Active = false;

    void ShowAll()
    {
        // Gathered at the moment of the skip, from all that lies below the animator.
        List<TextAnimationHelper> texts = [];
        Panel.MessageAnimator.GetAll(Scope.Children, texts);
        foreach (var text in texts)
            text.Skip(ReadingTime);
    }
}
