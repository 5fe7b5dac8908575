/*
 * Keeps a ticket row's remaining time up to date. A derived row calls Show, which writes the fixed
 * texts once and registers UpdateStatus for repetition; that derives the lapsed look from the
 * message of GetTimeLimitMessage.
 */
using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A ticket with the time that is left for using it.</summary>
public abstract class TicketRow : BehaviourBase
{
    /// <summary>
    /// Added for the displayed date only; the countdown compares the unshifted end with UtcNow.
    /// </summary>
    static readonly TimeSpan PlayersZone = TimeSpan.FromHours(9);

    [Stored] public Image Bg;
    [Stored] public Label Memo;
    [Stored] public Label LimitText;
    [Stored] public SceneObject RemainRootText;
    [Stored] public Label RemainText;
    [Stored] public SceneObject ExpiredText;

    DateTime expireAt;

    /// <summary>Empty for a ticket that has lapsed.</summary>
    public static string GetTimeLimitMessage(DateTime expireAt) => (expireAt - TimeManager.I.UtcNow()) switch
    {
        { TotalDays: >= 1 } left => $"{left.Days}<size=20> 日</size>",
        { TotalHours: >= 1 } left => $"{left.Hours}<size=20> 時間</size>",
        { TotalMinutes: >= 1 } left => $"{left.Minutes}<size=20> 分</size>",
        { TotalSeconds: >= 1 } left => $"{left.Seconds}<size=20> 秒</size>",
        _ => "",
    };

    protected void Show(string? memo, DateTime end)
    {
        // Has to be set before UpdateStatus, which reads it.
        expireAt = end;
        Memo.Text = (memo ?? "").Replace("\\n", "\n");
        LimitText.Text = $"{end + PlayersZone:yyyy/MM/dd HH:mm}まで";
        UpdateStatus();
        TimeManager.I.AddUpdatePerSec(Object, UpdateStatus);
    }

    void UpdateStatus()
    {
        // Only the largest unit is told, so 1 day and 5 hours read as 1 day. With less than a
        // second left the ticket already counts as lapsed.
        RemainText.Text = GetTimeLimitMessage(expireAt);
        var isExpired = RemainText.Text == "";
        (ExpiredText.Active, RemainRootText.Active) = (isExpired, !isExpired);
        Bg.Colour = isExpired ? new Color(0.5f, 0.5f, 0.5f) : Color.White;
    }
}
