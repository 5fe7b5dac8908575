/*
 * Shows a player's card: title, name, comment, a 3D figure of the selected character and a paged
 * list of all characters. The phone opens it through Setup, and OpenProfile opens it alone, giving
 * the user first and keeping it invisible until the set-up is done. DoSetup requests the profile,
 * copies it into userModel, and then fills the texts, the list and the figure. Whether the card is
 * the player's own decides on the edit buttons, the taps on the figure and the sending of a
 * changed title. On closing, the figure steps back first and an unsent title is sent.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A player's card, with the pupil who is played, and all whom the player has. The own one can be changed.</summary>
[Template("OmbrPhone/PanelSmartPhoneProfile")]
public sealed partial class PanelSmartPhoneProfile : PanelSmartPhoneBase
{
    /// <summary>
    /// Taps it takes to hear a voice.
    /// </summary>
    const int VoiceCount = 82;
    const double BlinkTime = 3;
    const float FigureScale = 0.13f;

    static readonly int[] VoiceIdList = [133, 134, 135];

    [Stored] public Label HonoraryTitle;
    [Stored] public Label UserName;
    [Stored] public Label UserId;

    /// <summary>Where the pupil stands.</summary>
    [Stored] public RectTransform ModelTargetPos;

    [Stored] public Label UserComment;

    /// <summary>The pupil from near.</summary>
    [Stored] public LoadAsyncImage FaceImage;

    [Stored] public UIScrollPagingGrid CharacterList;

    /// <summary>Is copied for each character in the list.</summary>
    [Stored] public CharacterParameterUI CharacterIcon;

    [Stored] public Label CharacterCount;
    [Stored] public Label PageNum;

    /// <summary>Only on the own profile.</summary>
    [Stored] public SceneObject[] ShowButton = [];

    /// <summary>
    /// Given by SetUserData, or else filled in by Setup. The profile request writes its answer into
    /// this same object.
    /// </summary>
    User userModel = null!;
    UserCharacter? selectCharacter;
    /// <summary>
    /// Null until the set-up builds it, and for good if there is no character to show.
    /// </summary>
    PreviewModel? figure;
    Routine? blinking;
    /// <summary>
    /// Taps since the last voice; whether it is odd or even decides on the eyes.
    /// </summary>
    int charaTapCounter;

    bool IsMyself => userModel.Id == UserManager.I.MyUserModel?.Id;

    /// <summary>Whose profile it is; without it, the player's own. To be called before the set-up.</summary>
    public void SetUserData(User user) => userModel = user;

    /// <summary>Opens somebody's profile on its own, without the phone.</summary>
    public static PanelVisit<PanelSmartPhoneProfile> OpenProfile(User user, Component host) =>
        UIManager.I.PreparePanel<PanelSmartPhoneProfile>(panel => Prepare(panel, user), host);

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        // Keeps a user who was given beforehand, and falls back to the player's own.
        userModel ??= UserManager.I.MyUserModel!;
        selectCharacter = userModel.SelectCharacter;
        Run(DoSetup(onComplete));
    }

    /// <summary>The handler of taps on the pupil: he closes his eyes, and opens them again. Who doesn't stop hears something.</summary>
    public void OnClickCharacter()
    {
        if (!IsMyself || figure?.Human is not { FacialController: { } face } human)
            return;
        // Ends the wait begun by the previous tap, which would otherwise set the eyes blinking in
        // the middle of a series.
        blinking?.Stop();
        // Tap 1 closes the eyes, tap 2 opens them, and so on up to 81; tap 82 plays one of the
        // voices at random and starts the count over.
        if (++charaTapCounter == VoiceCount)
        {
            charaTapCounter = 0;
            human.PlayVoice(VoiceIdList[Engine.Random.Int(0, VoiceIdList.Length)], checkVisible: false, checkEvent: false, checkPlaying: true);
            return;
        }

        face.EyeMode = charaTapCounter % 2 == 1 ? CharacterEyeMode.Close : CharacterEyeMode.Open;
        blinking = Run(BlinkAgain());

        IEnumerator BlinkAgain()
        {
            // Normal blinking returns three seconds after the last tap.
            yield return Wait.Seconds(BlinkTime);
            face.EyeMode = CharacterEyeMode.AutoBlink;
        }
    }

    public void OnClickPrevPage() => CharacterList.PrevPage();

    public void OnClickNextPage() => CharacterList.NextPage();

    public override void OnPressBackKey()
    {
        // The title list lies on top, so the back key closes it before the panel.
        if (AttachTitleListRoot.Object.Active)
            OnClickCloseAttachTitle();
        else
            base.OnPressBackKey();
    }

    public override void OnTouchClose() => Run(Leave());

    protected override void OnCreated()
    {
        base.OnCreated();
        CharacterIcon.Object.Active = AttachTitleButton.Object.Active = AttachTitleListRoot.Object.Active = false;
        CharacterList.OnChangePage += grid => PageNum.Text = grid.PageText;
        hiddenTitleListY = AttachTitleListRoot.AnchoredPosition.Y;
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        // Waits for the opening to finish; there is no figure if no character could be selected.
        figure?.StepForward();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        CommonTextDialogBox.CloseDialog();
        // A title may have been tapped while the list is still open. The request outlives this
        // panel.
        SendChangedTitle();
        figure?.SetVisible(false);
        base.OnStartClose(isAllClose);
    }

    protected override void OnDestroyed()
    {
        figure?.Release();
        base.OnDestroyed();
    }

    static IEnumerator Prepare(PanelSmartPhoneProfile panel, User user)
    {
        panel.SetUserData(user);
        panel.MyCanvasGroup.Alpha = 0;
        // The callback is invoked at the end of DoSetup, so the panel turns visible with its
        // texts, face and figure in place.
        yield return new WaitForCallback(done => panel.Setup(null, panel.Transform, done));
        panel.MyCanvasGroup.Alpha = 1;
    }

    /// <summary>A profile that can't be had shows what is known of the player.</summary>
    IEnumerator DoSetup(Action? onComplete)
    {
        foreach (var part in ShowButton)
            part.Active = IsMyself;
        // Stays empty if no answer comes, and the list is then drawn without entries.
        List<UserCharacter> characters = [];
        // The character selected on the server is taken only if it is activated; otherwise the one
        // known before remains.
        yield return NetworkManager.Request(new FollowGetUserProfileApi { Param = { UserId = userModel.Id } }, answer =>
        {
            (userModel.AppealComment, userModel.HonoraryTitleId) = (answer.AppealComment, answer.HonoraryTitleId);
            (userModel.LastLogin, userModel.Name, userModel.OpenId) = (answer.LastLogin, answer.Name, answer.OpenId);
            (characters, honoraryTitleList) = (answer.ProfileCharacters, answer.HonoraryTitles);
            selectCharacter = characters.Find(character => character.Id == answer.SelectUserCharaId && character.IsActivate != 0) ?? selectCharacter;
        });
        // Must follow the request, which may change the title. An older value would look like a
        // choice by the player and be sent on closing.
        selectTitleId = userModel.HonoraryTitleId;
        UserId.Text = userModel.OpenId ?? "";
        UpdateItems();
        List(characters);
        if (selectCharacter is not null)
        {
            // Starts loading the face before the figure is built and waits for it afterwards, so
            // both can load at the same time.
            var face = FaceImage.LoadAsync(AssetPath.Character.EventCutIn.SpriteOf(CharacterDataSet.GetTextureId(selectCharacter)));
            figure = new PreviewModel(ModelTargetPos, FigureScale);
            yield return figure.Build(selectCharacter, isAvatar: true);
            yield return face;
        }

        onComplete?.Invoke();
    }

    void UpdateItems()
    {
        HonoraryTitle.Text = ProfileTexts.TitleOf(userModel.HonoraryTitleId);
        (UserName.Text, UserComment.Text) = (userModel.Name, userModel.AppealComment);
    }

    void List(List<UserCharacter> characters)
    {
        CharacterList.SetupGrid(characters, CharacterIcon, (character, icon, _) => icon.SetUp(character, () => ShowStatus(character)));
        // The grid holds all characters, but the number counts just the activated ones.
        CharacterCount.Text = characters.Count(static character => character.IsActivate != 0).ToString();
    }

    void ShowStatus(UserCharacter character)
    {
        // Ignored while something else holds the input. The lock taken here is handed to the visit
        // of the status panel.
        if (!InputLocker.IsLocked)
            PanelCharacterStatus.Show(character, -1, null, IsMyself).Hold(InputLocker.Hold(this));
    }

    IEnumerator Leave()
    {
        using var input = InputLocker.Hold(this);
        // The figure steps back before the panel closes; without one it closes at once.
        if (figure is not null)
            yield return figure.StepBack();
        Close();
    }
}
