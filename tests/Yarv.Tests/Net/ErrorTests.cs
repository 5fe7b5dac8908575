/*
 * Checks how failures become text: the dialog message of a server error, the code read out of a
 * failure text, and the report of an uncaught exception. The exception tests throw inside
 * callbacks that an ExceptionReporter runs, so nothing happens until Frames turns the frames. What
 * the player was told is then read from Player.Seen or, when there is no network UI, from the
 * reporter's own label.
 */
using System.Linq;
using System.Text;
using Dravik.Http;
using Sunderbow;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ErrorTests : NetworkTest
{
    [Theory]
    [InlineData(ExceptionType.Negative, "止\n\n【お問い合わせ番号】\n1000-01003")]
    [InlineData(ExceptionType.Positive, "止")]
    public void Only_serious_errors_show_their_number(ExceptionType type, string text)
    {
        // Id and message are the same in both cases, so the number block can come only from the
        // type.
        var error = new ErrorInfo { Id = (int)StatusCode.ErrMaintenance, Message = "止", Type = type };
        Assert.Equal(text, new HttpError(error, 0).GetErrorMessageForDialog());
    }

    /// <summary>
    /// A text with both numbers gives 3, so 503 wins although 404 stands first. A text with no
    /// known sign falls through to 5.
    /// </summary>
    [Theory]
    [InlineData("404 or 503", 3)]
    [InlineData("status 404", 2)]
    [InlineData("Could not resolve host", 1)]
    [InlineData("?", 5)]
    public void Codes_are_found_in_failure_texts(string text, int code) => Assert.Equal(code, HttpError.GetNetworkErrorCode(text));

    [Fact]
    public void An_uncaught_error_is_reported_each_time_but_told_once()
    {
        var broken = new SceneObject("Reporter");
        broken.Add<ExceptionReporter>();
        CrashReporter.SetScene("School");
        Player.Answers.Enqueue(true);
        // Thrown in a callback, the exception reaches the reporter while frames turn and not this
        // test method.
        for (var i = 0; i < 2; i++)
            broken.Get<ExceptionReporter>()!.After(0, () => throw new System.InvalidOperationException("broken"));
        Frames(3);

        var log = Encoding.UTF8.GetString(Files.Read(CrashLog.FileName));
        Assert.Equal(2, log.Split('\n').Count(line => line == "Scene: School"));
        Assert.Equal(["予期せぬエラーが発生しました。", "title"], Player.Seen.Take(2));
    }

    [Fact]
    public void Errors_before_the_first_dialog_are_read_one_by_one()
    {
        // With no UI to open a dialog, errors queue up in the label. Two equal ones in a row fold
        // into one entry with "message stack(1)", so three errors need two calls of
        // NextErrorMessage: the first shows "lost", the second hides the ground and runs Reboot.
        NetworkManager.UI = null;
        var reporter = new SceneObject("Reporter").Add<ExceptionReporter>();
        reporter.ErrorBG = new SceneObject("ground") { Active = false };
        reporter.ErrorText = reporter.ErrorBG.Add<Label>();
        reporter.Reboot.Add(() => Player.Seen.Add("title"));
        foreach (var error in (string[])["broken", "broken", "lost"])
            reporter.After(0, () => throw new System.InvalidOperationException(error));
        Frames(3);
        Assert.EndsWith("broken\nmessage stack(1)", reporter.ErrorText.Text);
        reporter.NextErrorMessage();
        Assert.EndsWith("lost", reporter.ErrorText.Text);
        Assert.Empty(Player.Seen);
        reporter.NextErrorMessage();
        Assert.Equal((false, "title"), (reporter.ErrorBG.Active, Player.Seen.Single()));
    }
}
