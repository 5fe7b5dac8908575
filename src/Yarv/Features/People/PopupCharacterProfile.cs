/*
 * Fills a card from a field player's user model, and lets the viewer follow him, unfollow him or
 * open his profile. Setup has to store a model before a button is pressed, since the handlers read
 * the user kept there. Unfollowing asks first and following doesn't; both end in DoFollow, whose
 * answer rewrites the button's text.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A card about a player who is in the field. He can be followed from here.</summary>
public sealed class PopupCharacterProfile : Component
{
    [Stored] public CharacterIcon Icon;
    [Stored] public Label HonoraryTitleText;
    [Stored] public Label UserNameText;
    [Stored] public Label CommentText;

    /// <summary>On the button that changes it.</summary>
    [Stored] public Label FollowText;

    User data = null!;

    public void Setup(UserBase user)
    {
        // Without a model nothing changes, so the card keeps the user and the texts of an earlier
        // call.
        if (user.UserModel is not { } model)
            return;
        (data, Name) = (model, model.Name);
        (HonoraryTitleText.Text, UserNameText.Text, CommentText.Text) = (ProfileTexts.TitleOf(data.HonoraryTitleId), data.Name, data.AppealComment);
        SetFollowText(UserManager.I.IsFollow(data.Id));
        if (user.HasMainChara && user.MainChara.DataSet.UserCharacter is { } character)
            Icon.SetUp(character);
    }

    public void SetFollowText(bool isFollow) => FollowText.Text = isFollow ? "フォロー\n解除" : "フォロー";

    public void OnClickFollow()
    {
        if (UserManager.I.IsFollow(data.Id))
            UIManager.I.OpenDialog("フォロー解除しますか？", DialogType.YesCancel, DoFollow);
        else
            DoFollow();
    }

    public void OnClickOpenProfile() => PanelSmartPhoneProfile.OpenProfile(data.ToStranger(), this).HoldUntilOpened(InputManager.I.Lock(this));

    void DoFollow()
    {
        // Held until the answer arrives. The card may be destroyed by then, so the callback gives
        // the lock back first and checks the component before it touches the text.
        var input = InputManager.I.Lock(this);
        UserManager.I.FollowOrUnfollow(data.Id, isFollow =>
        {
            input.Dispose();
            if (this != null)
                SetFollowText(isFollow);
        });
    }
}
