using System;
using Engine;

namespace Yarv;

/// <summary>How long a group of dungeons is still open. It is hidden for one that never closes.</summary>
public sealed class DungeonScheduleLabel : Component
{
    const double StepTime = 0.1;

    static readonly Color Ended = new(1, 0, 0);

    [Stored] public Label RemainLabel;
    [Stored] public Label TimeLabel;

    int dungeonGroupId;
    DateTime utcEndTime;
    int shownSeconds = -1;

    public void StartUpdateScheduleText(int groupId)
    {
        dungeonGroupId = groupId;
        if (FindEnd())
            Every(0, StepTime, UpdateScheduleText);
    }

    void UpdateScheduleText()
    {
        var remain = utcEndTime - TimeManager.I.UtcNow();
        if (remain < TimeSpan.Zero && (!FindEnd() || (remain = utcEndTime - TimeManager.I.UtcNow()) < TimeSpan.Zero))
            return;
        var seconds = (int)remain.TotalSeconds;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        TimeLabel.Text = DungeonHelper.GetRemainTimeText(remain);
    }

    /// <summary>The group may be open on another day, too, so its rows are asked again at the end of each.</summary>
    bool FindEnd()
    {
        var schedules = DungeonScheduler.I;
        if (schedules.GetCurrentSchedule(dungeonGroupId) is { } schedule)
        {
            utcEndTime = schedules.GetEnd(schedule);
            Object.Active = utcEndTime != default;
            return Object.Active;
        }

        Object.Active = !schedules.IsAlwaysOpen(dungeonGroupId);
        TimeLabel.Object.Active = false;
        (RemainLabel.Text, RemainLabel.Colour) = ("終了", Ended);
        return false;
    }
}
