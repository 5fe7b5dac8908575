/*
 * Opens the exhibits for rich text, for values and for the two input windows, each after the
 * managers or assets that its screen needs. Texts waits for the emojis in a coroutine before it
 * builds its gallery. The two dialogs keep themselves going by callbacks, so neither exhibit comes
 * to an end by itself.
 */
using System.Collections;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Texts, values, and the windows in which the player writes.</summary>
static class TextExhibits
{
    public static void Texts(Stage stage)
    {
        var content = new SampleContent();
        var emojis = EmojiBook.Data;
        content.Add(
            AssetPath.Message.EmojiDataOf("EmojiData"), emojis,
            emojis.Emojis.Select(emoji => emoji.Tex));
        content.Open();
        var messages = MessageManager.CreateObject();
        messages.Run(Open());

        IEnumerator Open()
        {
            // The gallery is built only after this wait, since its texts contain emoji marks such
            // as [3].
            yield return messages.LoadEmojiAssetBundle();
            stage.Show(TextGallery.Texts(stage.Kit));
        }
    }

    public static void Values(Stage stage)
    {
        // ValuePanel asks TimeManager for the time in its first frame, so the manager has to be
        // there before the panel is shown.
        TimeManager.CreateObject();
        stage.Show(TextGallery.Values(stage.Kit));
    }

    /// <summary>A name, then an opinion, and again.</summary>
    public static void TextDialog(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage, content => content.Add("CommonTextDialogBox", InputScreens.TextDialog(stage.Kit)));
        Ask("ひなた");

        void Ask(string name) => CommonTextDialogBox.OpenTextDialog(new()
        {
            Title = "名前の変更",
            Content = "新しい名前を入力してください。",
            DefaultInputField = name,
            Note = ["名前は10文字までです。", "ほかの人がいやな気持ちになる名前は、つけないでください。"],
            Limit = 10,
            CallbackYes = AskOpinion,
        });

        // Keeps the ready opinion parameters except for these four. The opinion itself is dropped,
        // while the name is carried along and stands in the next name dialog.
        void AskOpinion(string name) => CommonTextDialogBox.OpenTextDialog(MessageManager.GetOpinionDialogParam() with
        {
            InputFieldLine = 5,
            IsPermitNewLine = true,
            InputFieldAlignment = TextAlignment.UpperLeft,
            CallbackYes = _ => Ask(name),
        });
    }

    public static void NumberDialog(Stage stage)
    {
        var ui = CommonExhibits.StartUI(
            stage, content => content.Add("Dungeon/PanelSelectNumberDialog", InputScreens.NumberDialog(stage.Kit)));
        Open();

        // Each number brings up a message. Its Yes closes the number panel, and when the message
        // has ended Open runs again.
        void Open() => PanelSelectNumberDialog.OpenDialog("パーティー番号入力", number => ui.OpenDialog(
            $"{number} をさがします", DialogType.Yes, PanelSelectNumberDialog.ClosePanel)).OnEnded(Open);
    }
}
