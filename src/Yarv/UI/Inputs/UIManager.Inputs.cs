using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Texts that the player writes.
public sealed partial class UIManager
{
    public void OpenInputTextDialog(CommonTextDialogBox.DialogParameter param) => CommonTextDialogBox.OpenTextDialog(param);

    /// <summary>Lets the player write to the makers of the game.</summary>
    public void OpenOpinionDialog() => OpenInputTextDialog(MessageManager.GetOpinionDialogParam() with
    {
        InputFieldLine = 5,
        IsPermitNewLine = true,
        InputFieldAlignment = TextAlignment.UpperLeft,
        CallbackYes = SendOpinion,
    });

    void SendOpinion(string text) => Run(NetworkManager.Request(
        new OpinionsSendApi { Param = { Opinions = text } },
        _ => OpenDialog("ご意見ありがとうございました。", DialogType.Yes, title: "送信完了")));
}
