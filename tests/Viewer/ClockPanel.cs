/*
 * Redraws its labels once a second and after Move or Ask, with a server time kept at a set
 * difference from the machine's. Move changes that difference; the game's clock takes it over when
 * Ask syncs. TimeManager.I must exist by the first frame.
 */
using System;
using Dravik;
using Yarv;

namespace Viewer;

/// <summary>Three clocks: the machine's, that of a server whose time differs, and the game's, which follows the server when it asks.</summary>
sealed class ClockPanel : Component
{
    [Stored] public Label Machine = null!;
    [Stored] public Label Server = null!;
    [Stored] public Label Game = null!;
    [Stored] public Label Asked = null!;
    [Stored] public ClockWindow Dial = null!;
    [Stored] public LimitTimer Limit = null!;

    TimeSpan difference = TimeSpan.FromHours(3);

    DateTime ServerTime => DateTime.UtcNow + difference;

    public void Move(int minutes)
    {
        difference += TimeSpan.FromMinutes(minutes);
        Show();
    }

    public void Ask()
    {
        TimeManager.I.Sync();
        // Counted from the server's time, so each call starts the 90 minutes over.
        Limit.Setup(ServerTime.AddMinutes(90));
        Show();
    }

    protected override void OnFirstFrame()
    {
        // Answers with the difference as it stands when asked, and must be set before Ask syncs.
        TimeManager.RoomTime = answer => answer(ServerTime);
        TimeManager.I.AddUpdatePerSec(this, Show);
        Show();
    }

    void Show()
    {
        var game = TimeManager.I.Now();
        Machine.Text = Text(DateTime.UtcNow);
        Server.Text = Text(ServerTime);
        Game.Text = $"{game:M/d  HH:mm:ss}";
        Dial.SetTime(game.Hour, game.Minute);
        Asked.Text = TimeManager.I.IsSynchronized ? $"{(int)TimeManager.I.Elapsed.TotalSeconds} 秒前に合わせた" : "まだ合わせていない";
    }

    /// <summary>
    /// Needs a time in UTC: ConvertTimeFromUtc throws for one marked local.
    /// </summary>
    static string Text(DateTime time) => $"{TimeZoneInfo.ConvertTimeFromUtc(time, UnixTime.Zone):M/d  HH:mm:ss}";
}
