/*
 * Checks the dialogs that tell of errors: which one shows when several come together, how they are
 * withdrawn, and which answers they offer. The constructor installs the dialog template, so tests
 * can raise errors right away. Callbacks write into answers, which shows whether they ran and in
 * what order.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ErrorDialogTests : DialogTest
{
    readonly List<string> answers = [];

    public ErrorDialogTests() => AddDialogs();

    [Fact]
    public void Of_many_errors_at_a_time_the_player_reads_one()
    {
        // A single brace is no valid format string, so a message without arguments has to be shown
        // just as it is.
        UI.OpenTqxErrorDialog("broken {", false);
        UI.OpenTqxErrorDialog("broken too", false);
        UI.OpenReloadDialog(null);
        Frames(3);
        Assert.Equal(["broken {"], Shown);

        Top.ClickYES();
        // Once the first error is answered a new one may open, even within the same frame. D4 pads
        // the arguments to four digits: 42 and 7 become 0042 and 0007.
        UI.OpenTqxErrorDialog("{0:D4}-{1:D4}", false, 42, 7);
        Assert.Equal(["0042-0007"], Shown);
    }

    [Fact]
    public void An_error_that_has_lost_its_meaning_goes_without_an_answer()
    {
        UI.DialogQueueLocker.Lock();
        UI.OpenConnectionTimeoutDialog(() => answers.Add("retry"), () => answers.Add("close"));
        UI.CloseErrorDialog();
        UI.DialogQueueLocker.Unlock();
        Frames(3);
        // Closing before the queue is unlocked withdraws the error for good: nothing shows,
        // neither callback has run, and the UI no longer reports an open error.
        Assert.Equal((0, 0, false), (Shown.Count, answers.Count, UI.IsOpenErrorDialog));
    }

    [Fact]
    public void Whoever_gives_up_a_connection_leaves_the_rooms_first()
    {
        UI.DisconnectFromRooms = () => answers.Add("leave");
        UI.OpenConnectionTimeoutDialog(() => answers.Add("retry"), () => answers.Add("close"));
        Frame();
        // The back key chooses to close, not to retry, and DisconnectFromRooms has to run before
        // the close callback.
        PressBack();
        Assert.Equal(["leave", "close"], answers);
    }

    /// <summary>A call that never hears of its answer holds up all later ones.</summary>
    [Fact]
    public void The_end_of_a_dungeon_takes_away_questions_but_no_errors()
    {
        UI.OpenDialog("give up?", DialogType.YesNo);
        UI.Part<NetworkUI>().ErrorOkDialog("failed", null, () => answers.Add("ok"));
        UI.OpenTqxErrorDialog("broken", false);
        UI.CloseAllDialogs();
        // Only the question is gone. Both errors stay, because the callback of "failed" is still
        // owed to its caller.
        Assert.Equal(["failed", "broken"], Shown);

        // The first click answers "broken", which lies on top, and the second "failed", the only
        // one that notes "ok".
        Top.ClickYES();
        Top.ClickYES();
        Assert.Equal(["ok"], answers);
        UI.OpenDialog("give up?", DialogType.YesNo);
        UI.CloseAllDialogs();
        Assert.Empty(Shown);
    }

    [Theory]
    [InlineData(ErrorOtherActionType.Browser, true)]
    [InlineData(ErrorOtherActionType.None, false)]
    public void A_failed_call_always_finds_its_way_on(ErrorOtherActionType type, bool hasInfo)
    {
        var calls = UI.Part<NetworkUI>();
        var other = new ErrorOtherAction { OtherActionType = type, Name = "help" };
        calls.ErrorOkDialog("failed", other, () => answers.Add("ok"));
        // The info button follows the type of the other action, but the button that leads on must
        // be there in both cases: the green one here, the right one in the retry dialog.
        Assert.Equal((hasInfo, true), (Top.InfoButton.Active, Top.CenterGreenButton.Active));
        PressBack();

        calls.ErrorRetryDialog("failed", other, () => answers.Add("retry"), () => answers.Add("cancel"));
        Assert.Equal((hasInfo, true), (Top.InfoButton.Active, Top.RightButton.Active));
        PressBack();
        // Back means "ok" where that is the only answer and "cancel" where there is a choice, so
        // "retry" must not appear.
        Assert.Equal(["ok", "cancel"], answers);
    }
}
