/*
 * Builds the dialog's texts in one extension; the other adds a five-line field to a copy of them,
 * opens the dialog and sends the confirmed text as a request, whose callback shows the thanks.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Where players write to the makers of the game.</summary>
public static class OpinionDialog
{
    extension(MessageManager)
    {
        public static CommonTextDialogBox.DialogParameter GetOpinionDialogParam() => new()
        {
            Title = "ご意見BOX",
            Content = "Ombrelynに関するご意見、ご要望を\nお気軽に投稿してください。",
            Note = ["ご意見BOXに頂いたご意見、ご要望は\nすべて確認しておりますが、返信は致しかねます。"],
        };
    }

    extension(UIManager ui)
    {
        // Limit and IsPermitEmpty keep their defaults, so any length passes, but an empty text is
        // refused before CallbackYes runs.
        public void OpenOpinionDialog() => CommonTextDialogBox.OpenTextDialog(MessageManager.GetOpinionDialogParam() with
        {
            InputFieldLine = 5,
            IsPermitNewLine = true,
            InputFieldAlignment = TextAlignment.UpperLeft,
            CallbackYes = text => ui.Run(NetworkManager.Request(
                new OpinionsSendApi { Param = { Opinions = text } },
                _ => ui.OpenDialog("ご意見ありがとうございました。", DialogType.Yes, title: "送信完了"))),
        });
    }
}
