/*
 * Stretches a ruler image towards the notch that SetProgress has chosen. OnFrame moves the shown
 * notch step by step, up or down, and Show turns it into the image's height.
 */
using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows on a ruler how far a talk has come. It grows and shrinks notch by notch.</summary>
public sealed class TalkProgressBar : BehaviourBase
{
    const float StartPos = 12.5f;
    const int ProgressMax = 26;
    const float ProgressInterval = 16;
    const double SecondsEach = 0.031;

    [Stored] public Image ProgressImage;

    int shown;
    int target;
    double time;

    /// <param name="progress">From 0 to 1.</param>
    public void SetProgress(float progress) => target = (int)MathF.Round(ProgressMax * progress);

    protected override void OnCreated()
    {
        base.OnCreated();
        Show();
    }

    protected override void OnFrame()
    {
        if (shown == target)
            return;
        // Time left over counts for the next frame: 0.1 seconds give three notches and leave
        // 0.007.
        for (time += Clock.Delta; time >= SecondsEach && shown != target; time -= SecondsEach)
            shown += System.Math.Sign(target - shown);
        // A remainder kept here would hasten the first notch of the next movement.
        if (shown == target)
            time = 0;
        Show();
    }

    void Show()
    {
        // All 26 notches make a height of 12.5 + 26 * 16 = 428.5; none leaves 12.5.
        var size = ProgressImage.RectTransform.SizeDelta;
        ProgressImage.RectTransform.SizeDelta = size with { Y = StartPos + shown * ProgressInterval };
    }
}
