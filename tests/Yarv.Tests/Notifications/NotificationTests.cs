/*
 * Checks when reminders to players who stay away are due and which of them are registered. The
 * test class is the notifier itself and keeps the registered ones in pending. The manager's
 * notifier and speaker choice are static, so Dispose puts them back.
 */
using System;
using System.Collections.Generic;
using Dravik;
using Yarv.Network;

namespace Yarv.Tests;

public sealed class NotificationTests : ServiceTest, INotifier
{
    /// <summary>
    /// Add throws on a type that is already there, so the second update passes only if the first
    /// reminders were cancelled.
    /// </summary>
    readonly SortedList<LocalNotificationType, string> pending = [];

    public override void Dispose()
    {
        base.Dispose();
        LocalNotificationManager.Notifier = null;
        LocalNotificationManager.PickPlayerChara = () => null;
        LocalNotificationManager.DestroyInstance();
    }

    /// <summary>
    /// The target lies between 12:00 and 12:09, at least 24 hours away, and the wait is a multiple
    /// of ten minutes. From 09:37, 26:30 leads to 12:07 the next day. At 12:10 the next noon is too
    /// near, so 47:50 leads to 12:00 two days later.
    /// </summary>
    [Theory]
    [InlineData("09:37", 26, 30)]
    [InlineData("11:59", 24, 10)]
    [InlineData("12:09", 24, 0)]
    [InlineData("12:10", 47, 50)]
    [InlineData("15:37", 44, 30)]
    public void The_first_reminder_comes_after_noon_and_a_day_at_the_earliest(string now, int hours, int minutes) =>
        Assert.Equal((hours * 60 + minutes) * 60, LocalNotificationManager.CalcLoginNotificationSeconds(DateTime.Parse(now)));

    [Fact]
    public void One_reminder_of_each_kind_waits_if_its_speaker_has_a_text()
    {
        UnixTime.Zone = TimeZoneInfo.Utc;
        TimeManager.CreateObject();
        MasterDataManager.CreateObject().MasterInnerPushMessages.Set(
        [
            new() { Id = 1, PlayerCharaId = 4, AreaId = -1, Message = @"おーい\nまだ？" },
            new() { Id = 2, PlayerCharaId = 4, AreaId = -3, Message = "さびしい" },
            new() { Id = 3, PlayerCharaId = 5, AreaId = -2, Message = "だれ？" },
        ]);
        LocalNotificationManager.Notifier = this;
        LocalNotificationManager.PickPlayerChara = () => 4;

        LocalNotificationManager.I.UpdateNoLoginNotification(1);
        LocalNotificationManager.I.UpdateNoLoginNotification(1);

        // Speaker 4 has no text for area -2, so that reminder is left out and speaker 5's text
        // isn't borrowed. The verbatim \n in the first message has become a real line break.
        Assert.Equal(["24 Ombrelyn おーい\nまだ？", "120 Ombrelyn さびしい"], pending.Values);
    }

    void INotifier.Register(LocalNotificationType type, string title, string text, int afterSeconds) =>
        pending.Add(type, $"{afterSeconds / 3600} {title} {text}");

    void INotifier.Cancel(LocalNotificationType type) => pending.Remove(type);
}
