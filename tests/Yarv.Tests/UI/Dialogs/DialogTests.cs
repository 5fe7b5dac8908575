/*
 * Checks how dialogs are queued, opened, answered and closed. Tests install the template with
 * AddDialogs, open dialogs, let frames or time pass, and compare the visible messages or the
 * answers that the callbacks have noted in order. Two locks take part: DialogQueueLocker holds
 * back dialogs opened with isQueu, while DialogLocker holds back even one opened without it.
 */
using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;

namespace Yarv.Tests;

public sealed class DialogTests : DialogTest
{
    readonly List<string> answers = [];

    [Fact]
    public void Queued_dialogs_wait_for_lock_and_web_page_and_then_come_in_turn()
    {
        AddDialogs();
        UI.DialogQueueLocker.Lock();
        UI.OpenDialog("one", DialogType.Yes, isQueu: true);
        UI.OpenDialog("two", DialogType.Yes, isQueu: true);
        UI.OpenDialog("urgent", DialogType.Yes);
        UI.DialogLocker.Lock();
        UI.OpenDialog("during the page", DialogType.Yes);
        Frames(3);
        // "urgent" skips the queue and came before DialogLocker was locked, so neither lock stops
        // it. "one" and "two" wait in the queue, "during the page" for DialogLocker.
        Assert.Equal(["urgent"], Shown);

        UI.DialogLocker.Unlock();
        Frames(3);
        Assert.Equal(["urgent", "during the page"], Shown);

        UI.DialogQueueLocker.Unlock();
        // The queue gives out one dialog per frame, so "two" may only follow after the next one.
        Frame();
        Assert.Equal(["urgent", "during the page", "one"], Shown);
        Frame();
        Assert.Equal(["urgent", "during the page", "one", "two"], Shown);
    }

    [Fact]
    public void A_dialog_opens_once_and_before_it_closes_however_fast_the_answer_and_slow_the_game()
    {
        AddDialogs();
        // With game time standing still the dialogs must open and close all the same.
        Clock.Scale = 0;
        // Answered before its opening is over, yet "first open" has to be noted before "first
        // closed". The second dialog gets 0.3 seconds and is answered when it is fully open.
        Ask("first").ClickYES();
        Ask("second");
        Pass(0.3);
        Assert.Equal(1, Top.Body.LocalScale.X);
        Top.ClickYES();
        Clock.Scale = 1;
        Pass(0.3);
        Assert.Equal(["first open", "first closed", "second open", "second closed"], answers);

        // The result is not null here because the template is already installed; before that
        // OpenDialog returns null.
        DialogControl Ask(string name) => UI.OpenDialog(
            name, DialogType.Yes, onCompleteOpen: _ => answers.Add(name + " open"), onCompleteClose: _ => answers.Add(name + " closed"))!;
    }

    [Fact]
    public void A_dialog_that_is_closed_while_it_waits_never_shows()
    {
        AddDialogs();
        UI.DialogQueueLocker.Lock();
        // Closed while the queue is still locked, so it has to leave the queue and not come up
        // after the unlocking.
        UI.OpenDialog("old", DialogType.Yes, isQueu: true)!.Close();
        UI.OpenDialog("new", DialogType.Yes, isQueu: true);
        Frame();
        UI.DialogQueueLocker.Unlock();
        Frame();
        Assert.Equal(["new"], Shown);
        Top.ClickYES();
        Frames(3);
        Assert.Empty(Shown);
    }

    [Fact]
    public void What_is_asked_before_there_are_dialogs_shows_later()
    {
        // There is no dialog to return yet, but the question and its callback are kept until
        // AddDialogs. The verbatim string holds a backslash and an n, which must be shown as a
        // real line break.
        Assert.Null(UI.OpenDialog(@"too\nearly", DialogType.Yes, () => answers.Add("yes")));
        AddDialogs();
        Assert.Equal(["too\nearly"], Shown);
        Top.ClickYES();
        Assert.Equal(["yes"], answers);
    }

    [Theory]
    [InlineData(DialogType.Yes, "yes")]
    [InlineData(DialogType.YesNo, "no")]
    [InlineData(DialogType.YesWithTwitter, "yes")]
    [InlineData(DialogType.Close, "")]
    [InlineData(DialogType.Yes, "open", true)]
    public void The_back_key_gives_the_mildest_answer(DialogType type, string expected, bool isLocked = false)
    {
        AddDialogs();
        UI.OpenDialog(
            "?", type, () => answers.Add("yes"), type == DialogType.YesNo ? () => answers.Add("no") : null, isLockBackKey: isLocked);
        PressBack();
        // Adds "open" for each dialog the key has left standing. So a locked dialog yields "open",
        // while one that closes without calling anybody yields an empty string.
        answers.AddRange(Shown.ConvertAll(_ => "open"));
        Assert.Equal(expected, string.Join(' ', answers));
    }

    [Fact]
    public void An_answer_can_ask_the_next_question_in_the_same_dialog()
    {
        AddDialogs();
        // Assigned before the call because the callback uses the variable, and the compiler wants
        // it to have a value by then.
        DialogControl first = null!;
        first = UI.OpenDialog("first", DialogType.Yes, () =>
        {
            // Closing first frees the dialog for the question that follows within the same
            // callback. No frame passes before the check, so "second" must show at once.
            first.Close();
            UI.OpenDialog("second", DialogType.Yes);
        })!;
        first.ClickYES();
        Assert.Equal(["second"], Shown);
    }

    [Fact]
    public void Whoever_has_asked_is_free_to_go()
    {
        AddDialogs();
        var asker = AskAndAnswer();
        GC.Collect();
        Assert.False(asker.TryGetTarget(out _));
    }

    [Theory]
    [InlineData(1500, "1,200 short")]
    [InlineData(1200, "1,200")]
    [InlineData(0, "1,200")]
    public void A_price_shows_what_the_player_has(int price, string expected)
    {
        UI.GoldOwned = static () => 1200;
        AddDialogs();
        var dialog = UI.OpenDialog("buy?", DialogType.YesNoWithGold, useJewel: price)!;
        // A shortage is told by colour alone, so it is turned into a word here. With 1,200 owned,
        // a price of 1500 is short, while exactly 1200 can still be paid.
        Assert.Equal(expected, dialog.HaveGoldText.Text + (dialog.HaveGoldText.Colour == dialog.ShortageColour ? " short" : ""));
    }

    /// <summary>
    /// Must not be inlined: a reference left in the caller's frame could keep the list alive
    /// through the collection, and the test would fail although the UI has let go.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference<List<string>> AskAndAnswer()
    {
        // All five callbacks capture this list, so the UI would keep it alive by holding on to any
        // one of them.
        List<string> heard = [];
        UI.OpenDialog(
            "?", DialogType.YesNo, () => heard.Add("yes"), () => heard.Add("no"), _ => heard.Add("open"), _ => heard.Add("closed"),
            onClickInfoButton: () => heard.Add("info"))!.ClickYES();
        Frames(3);
        Assert.Equal(["yes", "open", "closed"], heard);
        return new(heard);
    }
}
