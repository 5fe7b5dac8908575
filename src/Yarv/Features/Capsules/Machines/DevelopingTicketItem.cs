using System;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A ticket for a machine, with the time that is left for using it.</summary>
public sealed class DevelopingTicketItem : BehaviourBase
{
    static readonly TimeSpan PlayersZone = TimeSpan.FromHours(9);

    [Stored] public Image Bg;
    [Stored] public Label Memo;
    [Stored] public Label LimitText;
    [Stored] public SceneObject RemainRootText;
    [Stored] public Label RemainText;
    [Stored] public SceneObject ExpiredText;

    CoreTicket? coreTicket;
    double updateIntervalCount;

    public void UpdateItem(CoreTicket ticket)
    {
        coreTicket = ticket;
        Memo.Text = (ticket.Memo ?? "").Replace("\\n", "\n");
        LimitText.Text = $"{ticket.ExpireAt + PlayersZone:yyyy/MM/dd HH:mm}まで";
        UpdateStatus();
    }

    /// <summary>Empty for a ticket that has lapsed.</summary>
    public static string GetTimeLimitMessage(DateTime expireAt) => (expireAt - TimeManager.I.UtcNow()) switch
    {
        { TotalDays: >= 1 } left => $"{left.Days}<size=20> 日</size>",
        { TotalHours: >= 1 } left => $"{left.Hours}<size=20> 時間</size>",
        { TotalMinutes: >= 1 } left => $"{left.Minutes}<size=20> 分</size>",
        { TotalSeconds: >= 1 } left => $"{left.Seconds}<size=20> 秒</size>",
        _ => "",
    };

    protected override void OnFrame()
    {
        updateIntervalCount += Clock.Delta;
        if (updateIntervalCount >= 1)
            UpdateStatus();
    }

    void UpdateStatus()
    {
        updateIntervalCount = 0;
        if (coreTicket is null)
            return;
        RemainText.Text = GetTimeLimitMessage(coreTicket.ExpireAt);
        var isExpired = RemainText.Text == "";
        (ExpiredText.Active, RemainRootText.Active) = (isExpired, !isExpired);
        Bg.Colour = isExpired ? new Color(0.5f, 0.5f, 0.5f) : Color.White;
    }
}
