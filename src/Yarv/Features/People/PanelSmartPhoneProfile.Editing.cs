/*
 * Lets players change their name, comment and title on their own profile. Name and comment are
 * sent as soon as their dialog is confirmed, while a tapped title is only marked and sent when the
 * list or the panel closes. All three ways meet in Send, which runs on the UI manager, replaces
 * the user model with the one in the answer and renames the characters in the field. The title
 * buttons are made when the list first opens, from titles that the set-up has loaded.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What players change about themselves. Each call carries the name, the comment and the title.
public sealed partial class PanelSmartPhoneProfile
{
    const int TitlesPerFrame = 5;
    const double ListTime = 0.25;

    /// <summary>Comes up from below.</summary>
    [Stored] public RectTransform AttachTitleListRoot;

    /// <summary>Template of a title, beside which the others stand.</summary>
    [Stored] public AttachTitleButton AttachTitleButton;

    /// <summary>How many titles are earned, out of all.</summary>
    [Stored] public Label AttachHonoraryTitleNum;

    /// <summary>
    /// Filled once, a few at a time, and kept for later openings.
    /// </summary>
    readonly List<AttachTitleButton> attachTitleButtons = [];
    List<HonoraryTitleData> honoraryTitleList = [];
    /// <summary>
    /// The title chosen on screen, 0 for none. Until it is sent it may differ from the one in
    /// userModel, and that difference is what SendChangedTitle looks for.
    /// </summary>
    int selectTitleId;
    /// <summary>
    /// Resting height of the closed list, read when the panel is created, before anything moves it.
    /// </summary>
    float hiddenTitleListY;

    /// <summary>
    /// A backslash followed by t in the message text becomes a real tab, at which the note is split
    /// into parts. Line breaks are removed from the typed name.
    /// </summary>
    public void OnClickChangeName() => CommonTextDialogBox.OpenTextDialog(new()
    {
        Title = MessageManager.I.Get(MessageKey.PROFILE_CHANGENAME_TITLE),
        Content = MessageManager.I.Get(MessageKey.PROFILE_CHANGENAME_MESSAGE),
        Note = string.Format(MessageManager.I.Get(MessageKey.PROFILE_CHANGENAME_NOTE), UserManager.LIMIT_USER_NAME).Replace("\\t", "\t").Split('\t'),
        DefaultInputField = userModel.Name,
        Limit = UserManager.LIMIT_USER_NAME,
        CallbackYes = text => SendUserData(text.Replace("\n", ""), userModel.AppealComment, userModel.HonoraryTitleId),
    });

    /// <summary>An empty comment leaves the old one.</summary>
    public void OnClickEditComment() => CommonTextDialogBox.OpenTextDialog(new()
    {
        Title = MessageManager.I.Get(MessageKey.PROFILE_CHANGECOMMENT_TITLE),
        Content = MessageManager.I.Get(MessageKey.PROFILE_CHANGECOMMENT_MESSAGE),
        Note = MessageManager.I.Get(MessageKey.PROFILE_CHANGECOMMENT_NOTE).Replace("\\t", "\n").Split('\t'),
        DefaultInputField = userModel.AppealComment,
        Limit = UserManager.LIMIT_COMMENT,
        IsPermitEmpty = true,
        InputFieldLine = 2,
        CallbackYes = text => SendUserData(
            userModel.Name, text.Replace("\n", "") is { Length: > 0 } comment ? comment : userModel.AppealComment, userModel.HonoraryTitleId),
    });

    /// <summary>Opens the list of titles, or closes it.</summary>
    public void OnClickOpenAttachTitle()
    {
        if (AttachTitleListRoot.Object.Active)
        {
            OnClickCloseAttachTitle();
            return;
        }

        AttachTitleListRoot.Object.Active = true;
        // The buttons come in over several frames while the list already slides up.
        if (attachTitleButtons.Count == 0)
            Run(CreateAttachTitleButton());
        AttachTitleListRoot.AnchorTo(Axis.Y, 0, ListTime).Ease(Ease.OutQuad);
    }

    public void OnClickCloseAttachTitle()
    {
        SendChangedTitle();
        // Keeps taps away while the list slides out. It stays active until then and is switched
        // off at the end, which also tells the next click to open it.
        var input = InputLocker.Hold(this);
        AttachTitleListRoot.AnchorTo(Axis.Y, hiddenTitleListY, ListTime).Ease(Ease.InQuad).OnComplete(() =>
        {
            AttachTitleListRoot.Object.Active = false;
            input.Dispose();
        });
    }

    public void OnClickCopyPlayerId()
    {
        Clipboard.Text = userModel.OpenId;
        UIManager.I.OpenDialog($" {userModel.OpenId} をコピーしました", DialogType.Yes);
    }

    IEnumerator CreateAttachTitleButton()
    {
        foreach (var (i, title) in honoraryTitleList.Index())
        {
            // Spreads the work: with 12 titles it waits a frame before the first, the sixth and
            // the eleventh.
            if (i % TitlesPerFrame == 0)
                yield return null;
            var button = Instantiate(AttachTitleButton, AttachTitleButton.Transform.Parent);
            button.Setup(title, OnClickAttachTitle);
            // Reads the choice anew for each button, as a tap may have changed it since the first
            // ones were made.
            button.SetSelect(title.HonoraryTitleId == selectTitleId);
            attachTitleButtons.Add(button);
        }

        AttachHonoraryTitleNum.Text = $"{honoraryTitleList.Count(static title => title.IsActivate)}/{honoraryTitleList.Count}";
    }

    /// <summary>A second tap on the chosen title takes it off.</summary>
    void OnClickAttachTitle(AttachTitleButton target)
    {
        // With 7 chosen, a tap on 7 gives 0 and a tap on 9 gives 9. The label follows at once, but
        // nothing is sent yet.
        Select(target.TitleId == selectTitleId ? 0 : target.TitleId);
        HonoraryTitle.Text = ProfileTexts.TitleOf(selectTitleId);
    }

    void Select(int titleId)
    {
        selectTitleId = titleId;
        foreach (var button in attachTitleButtons)
            button.SetSelect(button.TitleId == titleId);
    }

    void SendChangedTitle()
    {
        // Other players' profiles use the same panel, and an unchanged title needs no request.
        if (IsMyself && selectTitleId != userModel.HonoraryTitleId)
            SendUserData(userModel.Name, userModel.AppealComment, selectTitleId);
    }

    /// <summary>Characters bear their player's name.</summary>
    static void Rename(Character character)
    {
        character.DispName = "";
        if (character.LabelLevelAndName != null)
            character.LabelLevelAndName.UpdateText();
    }

    /// <summary>
    /// Runs on the UI manager because a coroutine of the panel would end with it.
    /// </summary>
    void SendUserData(string name, string comment, int titleId) => UIManager.I.Run(Send(name, comment, titleId));

    /// <summary>It arrives also when the app is closed meanwhile.</summary>
    IEnumerator Send(string name, string comment, int titleId)
    {
        using var input = InputLocker.Hold(this);
        var call = NetworkManager.Request(new UserChangeNameApi { Param = { Name = name, AppealComment = comment, HonoraryTitleId = titleId } });
        yield return call;
        if (call.Response is { User: { } changed })
        {
            // Stored before the check for a closed panel, so that the characters in the field get
            // the new name either way.
            userModel = changed;
            if (LocalPlayer.User() is { } player)
            {
                player.UpdateUserModel(changed);
                player.Charas.ForEach(Rename);
            }
        }

        if (this == null)
            yield break;
        // After a failed request userModel is still the old one, so this puts the former title
        // back on screen.
        Select(userModel.HonoraryTitleId);
        UpdateItems();
    }
}
