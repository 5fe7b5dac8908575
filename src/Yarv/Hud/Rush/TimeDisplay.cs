/*
 * Writes the seconds left as minutes and seconds, 125 as 02:05, and leaves the label alone while
 * the number stays the same.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Minutes and seconds that are left.</summary>
public sealed class TimeDisplay : BehaviourBase
{
    [Stored] public Label TimeText;

    int shown = -1;

    public void UpdateTime(int secondTime)
    {
        if (secondTime == shown)
            return;
        shown = secondTime;
        TimeText.Text = $"{secondTime / 60:00}:{secondTime % 60:00}";
    }

    /// <summary>The time hasn't begun.</summary>
    public void UpdateDisableTime()
    {
        // Makes the next UpdateTime write again, even for the second shown before.
        shown = -1;
        TimeText.Text = "--:--";
    }
}
