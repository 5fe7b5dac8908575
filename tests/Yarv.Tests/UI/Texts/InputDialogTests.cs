/*
 * Tests the dialogs that take a text or a number from the player, and the question whether to skip
 * an event. Ask stores a template, opens the text dialog and returns it once it is open; the tests
 * then press its buttons as a player would. Callbacks write into answers, which is compared with
 * what was entered, while Shown gives the messages on view. The class is itself the skippable
 * event, so it can raise OnClickAction and record the skip.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Dravik;

namespace Yarv.Tests;

public sealed class InputDialogTests : DialogTest, ISkippableEvent
{
    readonly List<string> answers = [];

    public event Action? OnClickAction;

    [Theory]
    [InlineData("", false, 0, "入力値が空です")]
    [InlineData("", true, 0, "")]
    [InlineData("十二文字の名前はだめです", false, 10, "文字制限を超えています\n(12/10)文字")]
    [InlineData("十二文字の名前もいいです", false, 0, "")]
    public void A_text_is_taken_only_if_it_fits(string text, bool permitsEmpty, int limit, string complaint)
    {
        AddDialogs();
        // A Limit of 0 means none: both long texts have 12 characters, and only the one with a
        // limit of 10 is refused, as (12/10).
        var dialog = Ask(new() { DefaultInputField = text, IsPermitEmpty = permitsEmpty, Limit = limit, CallbackYes = answers.Add });
        dialog.OnClickYes();
        Pass(0.5);

        Assert.Equal(complaint, string.Join("", Shown));
        Assert.Equal(complaint == "" ? [text] : [], answers);
        // The variable is never set again, so it equals null only because the engine's comparison
        // treats a destroyed object as null. A text that is taken closes the dialog; a refused one
        // leaves it open and ready for input.
        Assert.Equal(complaint != "", dialog != null);
        if (dialog != null)
            Assert.False(dialog.InputLocker.IsLocked);
    }

    [Fact]
    public void A_text_with_a_fault_can_be_mended()
    {
        AddDialogs();
        // FindFault returns null for a good text and otherwise the complaint to show.
        var dialog = Ask(new() { DefaultInputField = "9", FindFault = static text => text == "3" ? null : "1から3まで", CallbackYes = answers.Add });
        dialog.OnClickYes();
        Pass(0.5);
        Assert.Equal(["1から3まで"], Shown);
        dialog.InputField.Text = "3";
        dialog.OnClickYes();
        Assert.Equal(["3"], answers);
    }

    [Fact]
    public void Only_the_question_asked_last_is_put_and_none_that_was_taken_back()
    {
        // Ask also stores the template, which the direct calls to OpenTextDialog below rely on.
        Ask(new()).OnTouchClose();
        Pass(0.5);
        CommonTextDialogBox.OpenTextDialog(new() { Title = "名前" });
        // Asked with no frame in between, so the first question is still on its way when this one
        // replaces it.
        CommonTextDialogBox.OpenTextDialog(new() { Title = "ひとこと" });
        Arrive();
        Assert.Equal("ひとこと", UI.FindPanel<CommonTextDialogBox>()!.TitleText.Text);
        CommonTextDialogBox.CloseDialog();
        Pass(0.5);

        CommonTextDialogBox.OpenTextDialog(new());
        CommonTextDialogBox.CloseDialog();
        Arrive();
        Assert.Null(UI.FindPanel<CommonTextDialogBox>());

        // A dialog that must not appear gives nothing to wait for. Loading the same template here
        // and waiting for it gives the dialog's own, earlier load time to arrive.
        void Arrive()
        {
            var template = new AssetHolder<SceneObject>();
            var load = template.LoadUITemplate("CommonTextDialogBox");
            Until(() => !load.Waiting);
            template.Release();
        }
    }

    [Fact]
    public void Emoji_are_refused_as_they_are_typed()
    {
        var dialog = Ask(new());
        // The check returns 0 for a refused character. The emoji is two chars, a surrogate pair,
        // and each half must be refused by itself.
        var typed = "a😀ー".Where((c, i) => CommonTextDialogBox.OnValidateInputEmoji("", i, c) != 0);

        Assert.Equal("aー", string.Concat(typed));
        // Shows that the dialog has given its field such a check; the char is the first half of
        // the emoji above.
        Assert.Equal('\0', dialog.InputField.Check!("", 0, '\ud83d'));
    }

    [Fact]
    public void The_back_key_ends_the_writing_before_it_closes_the_dialog()
    {
        var dialog = Ask(new() { DefaultInputField = "半分" });
        dialog.InputField.Begin();
        UI.OnBackKey();
        Assert.Equal((false, true), (dialog.InputField.Writing, dialog.IsOpened));
        UI.OnBackKey();
        Pass(0.5);
        Assert.True(dialog == null);
    }

    [Fact]
    public void Notes_have_a_mark_and_their_further_lines_stand_below_the_text()
    {
        var (full, rest) = (new string('あ', 23), new string('あ', 4));

        // The first note has 50 characters and breaks into 23, 23 and 4. Lines after a note's
        // first begin with a wide space in place of the mark, whether the break was made here or
        // stood in the note.
        Assert.Equal($"※{full}\n　{full}\n　{rest}\n※B\n　C", CommonTextDialogBox.GetAnalyzedNote([full + full + rest, "B\nC"]));
        Assert.False(Ask(new()).NoteArea.Active);
    }

    [Fact]
    public void Five_digits_make_a_number()
    {
        Store("Dungeon/PanelSelectNumberDialog", Template<PanelSelectNumberDialog>("numbers", panel =>
        {
            (panel.Background, panel.Title, panel.EnterButtonMask) = (Part<Image>(panel).RectTransform, Part<Label>(panel), Part<Image>(panel).Object);
            panel.Number = [Part<Label>(panel), Part<Label>(panel), Part<Label>(panel), Part<Label>(panel), Part<Label>(panel)];
        }));
        var visit = PanelSelectNumberDialog.OpenDialog("番号", answers.Add, () => answers.Add("closed"));
        // A second request while the first is under way returns the same visit, and the first
        // callbacks stay in force, as the answers show at the end.
        Assert.Same(visit, PanelSelectNumberDialog.OpenDialog("番号", null));
        Until(() => PanelSelectNumberDialog.IsOpen);
        var dialog = visit.Panel!;

        // Deleting with nothing entered must do no harm. The digits then go 9123, 912, 9124, where
        // the mask still covers the enter button, then 91245; a sixth digit replaces the last,
        // giving 91246.
        dialog.OnClickDeleteButton();
        foreach (var digit in new[] { 9, 1, 2, 3 })
            dialog.OnClickNumberButton(digit);
        dialog.OnClickDeleteButton();
        dialog.OnClickNumberButton(4);
        Assert.True(dialog.EnterButtonMask.Active);
        dialog.OnClickNumberButton(5);
        dialog.OnClickNumberButton(6);
        Assert.False(dialog.EnterButtonMask.Active);
        dialog.OnClickEntryButton();
        dialog.OnClickClearButton();
        Assert.Equal("", string.Concat(dialog.Number.Select(slot => slot.Text)));

        PanelSelectNumberDialog.ClosePanel();
        Frames(2);
        // The number was handed over on entry, before the slots were cleared, and closing adds its
        // own callback after it.
        Assert.Equal(["91246", "closed"], answers);
        Assert.False(visit.Waiting);
    }

    [Fact]
    public void A_tap_asks_whether_to_skip_as_long_as_the_component_is_there()
    {
        AddDialogs();
        ISkippableEvent.Current = this;
        var skip = new SceneObject("skip").Add<EnabledSkipDialog>();
        // Calling the event throws if it has no handler, so this also shows that the component
        // listens as soon as it is added. The second tap must not ask twice.
        OnClickAction!();
        OnClickAction!();
        Assert.Equal(["スキップしますか？"], Shown);
        Top.ClickYES();
        Assert.Equal(["skipped"], answers);

        Frame();
        OnClickAction!();
        // Destroying the component must leave no question on view and remove its handler; an event
        // without handlers is null.
        EngineObject.Destroy(skip);
        Frames(2);
        Assert.Empty(Shown);
        Assert.Null(OnClickAction);
    }

    void ISkippableEvent.OnClickSkipButton() => answers.Add("skipped");

    CommonTextDialogBox Ask(CommonTextDialogBox.DialogParameter param)
    {
        // The template's parts must be set before the dialog opens, and InputField before the
        // label and layout that hang on it.
        Store("CommonTextDialogBox", Template<CommonTextDialogBox>("write", panel =>
        {
            (panel.TitleText, panel.ContentText, panel.NoteText) = (Part<Label>(panel), Part<Label>(panel), Part<Label>(panel));
            (panel.NoteArea, panel.MyWindow) = (Part<Image>(panel).Object, Part<Image>(panel).RectTransform);
            panel.InputField = Part<InputField>(panel);
            panel.InputField.Label = Part<Label>(panel.InputField);
            panel.InputFieldLayout = panel.InputField.Add<LayoutElement>();
        }));
        CommonTextDialogBox.OpenTextDialog(param);
        Until(() => UI.FindPanel<CommonTextDialogBox>() is { IsOpened: true });
        return UI.FindPanel<CommonTextDialogBox>()!;
    }
}
