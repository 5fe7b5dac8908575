using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A small window about another player who is near.</summary>
public sealed class OtherUserProfile : PanelBase
{
    const double GrowTime = 0.3;

    [Stored] public RectTransform WindowTransform;
    [Stored] public CharacterIcon CharacterIcon;
    [Stored] public Label UserTitle;
    [Stored] public Label UserName;
    [Stored] public Label UserComment;
    [Stored] public Label EquipWeaponName;
    [Stored] public Label EquipHeadName;
    [Stored] public Label EquipBodyName;
    [Stored] public YarvButton FollowButton;
    [Stored] public YarvButton UnfollowButton;

    User? data;
    int baseCharaId;

    /// <summary>0 while it shows nobody.</summary>
    public int UserId => data?.Id ?? 0;

    public static PanelVisit<OtherUserProfile> Show(UserBase user) =>
        UIManager.I.ShowPanel<OtherUserProfile>("PanelOtherUserProfile", panel => panel.Setup(user));

    public void Setup(UserBase user)
    {
        if (user == null || user.UserModel is not { } model || user.MainChara == null || user.MainChara.DataSet.UserCharacter is not { } character)
        {
            CloseImmediate();
            return;
        }

        (data, baseCharaId) = (model, character.BaseCharaId);
        CharacterIcon.SetUp(character);
        (UserTitle.Text, UserName.Text, UserComment.Text) = (ProfileTexts.TitleOf(model.HonoraryTitleId), model.Name, model.AppealComment ?? "");
        EquipWeaponName.Text = ProfileTexts.NameOf(character.Weapon);
        EquipHeadName.Text = ProfileTexts.NameOf(character.Head);
        EquipBodyName.Text = ProfileTexts.NameOf(character.Body);
        var (isFollow, isOwn) = (UserManager.I.IsFollow(UserId), UserId == UserManager.I.MyUserModel?.Id);
        (FollowButton.Object.Active, UnfollowButton.Object.Active) = (!isFollow && !isOwn, isFollow && !isOwn);
    }

    public bool IsSameUser(UserBase user) => data is not null && user != null && user.UserModel?.Id == UserId
        && user.MainChara != null && user.MainChara.DataSet.UserCharacter?.BaseCharaId == baseCharaId;

    /// <summary>One change is enough for a visit.</summary>
    public void OnClickFollow()
    {
        var input = InputLocker.Hold(this);
        UserManager.I.FollowOrUnfollow(UserId, _ =>
        {
            input.Dispose();
            if (this == null)
                return;
            FollowButton.SetEnable(false);
            UnfollowButton.SetEnable(false);
        });
    }

    public void OnClickOpenProfile()
    {
        var user = new User
        {
            Id = UserId, Name = data!.Name, AppealComment = data.AppealComment, HonoraryTitleId = data.HonoraryTitleId, LastLogin = data.LastLogin,
        };
        PanelSmartPhoneProfile.OpenProfile(user, this).Hold(InputLocker.Hold(this)).Hold(InputManager.I.Lock(this));
    }

    public void OnTouchClose() => Close();

    protected override Tween CreateOpenTween() => WindowTransform.ScaleTo(1, GrowTime).From(new(0, 0, 1)).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => WindowTransform.ScaleTo(new System.Numerics.Vector3(0, 0, 1), GrowTime);
}
