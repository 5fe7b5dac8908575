using System.Collections;
using Engine;
using Vistrel;

namespace Yarv;

// The player doesn't want to see the event: behind a black screen its script runs on at full speed.
public sealed partial class EventManager
{
    const double SkipFadeTime = 0.25;

    /// <summary>A script that goes round in circles doesn't stop the game.</summary>
    const int MostStepsInFrame = 200;

    /// <summary>Seconds after which a script that waits for something gets the screen back.</summary>
    const double LongestStandstill = 10;

    Routine? skipping;

    /// <summary>The script runs on behind a black screen; whoever shows something leaves that out.</summary>
    public bool IsSkip { get; private set; }

    bool CanSkip => enabledSkip && FindRunner() != null;

    public void OnClickSkipButton() => SkipEvent();

    public void SkipEvent()
    {
        if (!isPlayingVistrelStory && skipping is null && playing is { } skipped && FindRunner() is { } runner)
            skipping = Run(Skip(skipped, runner));
    }

    /// <summary>The script has covered the screen, and somebody else brings the light back.</summary>
    public void LeaveBlack()
    {
        if (playing is not null)
            playing.LeavesBlack = true;
    }

    /// <summary>The script has come to something that the player has to see or to decide.</summary>
    public void StopSkip()
    {
        IsSkip = false;
        if (FindRunner() is { } runner)
            runner.Enable();
    }

    IEnumerator Skip(PlayingEventData skipped, VistrelBehaviour runner)
    {
        runner.Disable();
        yield return new Dravik.WaitForCallback(done =>
            ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, SkipFadeTime, done, isLoad: true));
        IsSkip = playing == skipped;
        var changedAt = Clock.RealTime;
        while (IsSkip && playing == skipped && !StopsSkip(runner) && Clock.RealTime - changedAt < LongestStandstill)
        {
            if (StepThrough(runner))
                changedAt = Clock.RealTime;
            yield return null;
        }

        if (playing == skipped)
            StopSkip();
        IsSkip = false;
        skipping = null;
        if (!skipped.LeavesBlack && IsStageReady())
            ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, SkipFadeTime);
    }

    static bool StopsSkip(VistrelBehaviour runner) => runner.ActiveNode is State { IsStopSkip: true };

    /// <summary>Goes from node to node until one has to wait. False if it was the first.</summary>
    bool StepThrough(VistrelBehaviour runner)
    {
        for (var i = 0; i < MostStepsInFrame; i++)
        {
            var before = runner.ActiveNode;
            runner.Step();
            if (!IsSkip || runner == null || runner.ActiveNode == before)
                return i > 0;
            if (StopsSkip(runner))
                return true;
        }

        return true;
    }
}
